import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { Card, CardPart } from '@/components/tickets/cardElements';
import { SeatsSection } from '@/features/payment/summary/SeatsSection';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TripOrder } from '@/model/order/TripOrder';
import { styled } from '@/theme/styled';
import { describeJourney } from './describeJourney';
import { JourneyDetailsLeg } from './JourneyDetailsLeg';
import {
  Facts,
  getSpokenJourney,
  JourneyBadges,
  JourneyEnds,
  JourneyOperators,
} from './journeyElements';

/** The trains and seats of a past trip. */
export const JourneyDetails = ({ route }: { route: { params: { trip: TripOrder } } }) => {
  const { trip } = route.params;
  const formatMessage = useFormatMessage();
  const journey = describeJourney(trip, trip.getJourneyFares()[0]);
  const { origin: from, destination: to } = journey;
  const firstLine = `${from}\n`;
  const legs = trip.getOutwardJourney()?.legs ?? [];
  return (
    <Screen
      title={
        <>
          {firstLine}
          <To>{formatMessage('menuScreen.orderDetails.to').trimStart()}</To>
          {to}
        </>
      }
      titleSRLabel={formatMessage('commonJourneyDetails.sr.navigationHeader', { from, to })}
    >
      <Card>
        <Summary accessible role="group" aria-label={getSpokenJourney(formatMessage, journey)}>
          <JourneyEnds journey={journey} />
          <Facts>
            <JourneyOperators journey={journey} />
            <JourneyBadges journey={journey} />
          </Facts>
        </Summary>
        <CardPart>
          <SeatsSection trip={trip} />
          {legs.map((leg, index) => (
            <JourneyDetailsLeg
              key={leg.id ?? leg.tuid}
              leg={leg}
              isChangeAvailable={index < legs.length - 1}
            />
          ))}
        </CardPart>
      </Card>
    </Screen>
  );
};

const To = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.secondary }));

const Summary = styled(CardPart)(({ theme }) => ({
  borderBottomWidth: 1,
  borderColor: theme.semantic.line.primary,
}));
