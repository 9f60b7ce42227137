import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { getLowestStepFree, hasTsaData } from '@/model/live/facilities';
import type { LiveCallingPoint, LiveLegStation, TimeText } from '@/model/live/records';
import { styled } from '@/theme/styled';
import { CallingPointsHeader } from './CallingPointsHeader';
import { CallingPointsList } from './CallingPointsList';
import { CallingPointsTsaAndStepFree } from './CallingPointsTsaAndStepFree';
import { useCallingPointsTrain } from './useCallingPointsTrain';

interface CallingPointsPageProps {
  stops: readonly LiveCallingPoint[];
  /** When the stops were read; missing for planned ones. */
  readAt?: TimeText;
  origin?: LiveLegStation;
  destination?: LiveLegStation;
  duration: string;
  operator?: { readonly name?: string; readonly code?: string };
  legMode?: string;
  isLegCancelled: boolean;
  onGoBackPressed: () => void;
}

/** The stops of a leg's train, with the train moving along them. */
export const CallingPointsPage = ({
  stops,
  readAt,
  origin,
  destination,
  duration,
  operator,
  legMode,
  isLegCancelled,
  onGoBackPressed,
}: CallingPointsPageProps) => {
  const ride = { originCrs: origin?.crs, destinationCrs: destination?.crs };
  const { isTrainVisible, trainNode, ...train } = useCallingPointsTrain(stops, ride);
  return (
    <DefaultSafeAreaView edges={['top']}>
      <CallingPointsHeader
        duration={duration}
        operatorName={operator?.name}
        operatorCode={operator?.code}
        legMode={legMode}
        train={train.train}
        isTrainVisible={isTrainVisible && !isLegCancelled}
        onGoBackPressed={onGoBackPressed}
      />
      <Age>
        <LiveDataAge readAt={readAt} />
      </Age>
      <Stops
        {...ride}
        {...train}
        callingPoints={stops}
        trainNode={isLegCancelled ? null : trainNode}
        footerNode={
          <CallingPointsTsaAndStepFree
            isTsaVisible={hasTsaData(stops)}
            accessCoverage={getLowestStepFree([destination, origin])}
          />
        }
      />
    </DefaultSafeAreaView>
  );
};

const Age = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));

const Stops = styled(CallingPointsList).attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md },
}))({ flex: 1 });
