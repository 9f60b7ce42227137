import { Screen } from '@/components/layout/Screen';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getLowestStepFree, hasTsaData } from '@/model/live/facilities';
import type { LiveCallingPoint, LiveLegStation, TimeText } from '@/model/live/records';
import { styled } from '@/theme/styled';
import { CallingPointsChips } from './CallingPointsChips';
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
  const formatMessage = useFormatMessage();
  const ride = { originCrs: origin?.crs, destinationCrs: destination?.crs };
  const { isTrainVisible, trainNode, ...train } = useCallingPointsTrain(stops, ride);
  return (
    <Screen
      titleSRLabel={formatMessage('commonJourneysCallingPoints.screen.sr.header', {
        duration,
        operator: operator?.name ?? '',
        showTrain: isTrainVisible && !isLegCancelled,
        isAtStation: train.train.isAtStation,
        location: train.train.location,
      })}
      onGoBack={onGoBackPressed}
      rightSection={
        <CallingPointsChips
          duration={duration}
          operatorName={operator?.name}
          operatorCode={operator?.code}
          legMode={legMode}
        />
      }
      hasOwnScroll
    >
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
    </Screen>
  );
};

const Age = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));

const Stops = styled(CallingPointsList).attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md },
}))({ flex: 1 });
