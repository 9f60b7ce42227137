import { useSelector } from '@xstate/react';
import { useContext } from 'react';
import { Screen } from '@/components/layout/Screen';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { findJourney } from './findJourney';
import { JourneyDetails } from './JourneyDetails';
import type { JourneyDetailsParameters } from './journeyDetailsParameters';

interface JourneyInfoFutureDetailsProps {
  route: { params: JourneyDetailsParameters };
}

/** The details of a journey, which update when the results are refreshed. */
export const JourneyInfoFutureDetails = ({ route: { params } }: JourneyInfoFutureDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { pointToPointService } = useContext(PointToPointContext);
  const isLoading = useSelector(pointToPointService, (state) => state?.hasTag('loading') ?? false);
  const journey = useSelector(pointToPointService, (state) =>
    findJourney(state?.context, params.service),
  );

  if (isLoading) {
    return <ScreenLoading />;
  }
  if (!journey) {
    return <ScreenError />;
  }
  const from = params.realtimeJourney.from?.name;
  const to = params.realtimeJourney.to?.name;
  const destination = `\n${formatMessage('commonJourneyDetails.to')}${to}`;
  return (
    <Screen
      title={
        <>
          <Origin>{from}</Origin>
          <Destination>{destination}</Destination>
        </>
      }
      titleSRLabel={formatMessage('commonJourneyDetails.sr.navigationHeader', { from, to })}
      hasOwnScroll
    >
      <JourneyDetails journey={journey} {...params} />
    </Screen>
  );
};

const Destination = styled(BaseText)({ fontSize: 16 });

const Origin = styled(BaseText)(({ theme }) => ({
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));
