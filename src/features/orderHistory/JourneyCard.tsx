/*
 * Draws one past trip as a bordered row with its ends, badges and operators. `describeJourney`
 * derives everything shown from the trip, and the same description supplies the spoken label.
 * Whether the ticket was for any train decides if the row acts as a button.
 */
import { useMemo } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TripOrder } from '@/model/order/TripOrder';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { describeJourney } from './journey/describeJourney';
import {
  Facts,
  getSpokenJourney,
  JourneyBadges,
  JourneyEnds,
  JourneyOperators,
} from './journey/journeyElements';

export interface JourneyCardProps {
  trip: TripOrder;
  onJourneyPress: (trip: TripOrder) => void;
}

/** Sums up the journey of a past trip and leads to its details, if the ticket was for certain trains. */
export const JourneyCard = ({ trip, onJourneyPress }: JourneyCardProps) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  // Worked out again only when a different trip object comes in, not on each render of the list
  // around it.
  const journey = useMemo(() => describeJourney(trip), [trip]);
  // One flag governs the role, the disabled state and the caret, so that what is seen, spoken and
  // pressable agree. The content is hidden from screen readers because the frame's label already
  // speaks for it.
  const hasDetails = !journey.isForAnyTrain;
  return (
    <Frame
      role={hasDetails ? 'button' : 'group'}
      aria-label={getSpokenJourney(formatMessage, journey)}
      disabled={!hasDetails}
      onPress={() => onJourneyPress(trip)}
    >
      <Content aria-hidden>
        <JourneyEnds journey={journey} />
        {journey.legs.length > 0 && (
          <Facts>
            <JourneyBadges journey={journey} />
            <JourneyOperators journey={journey} />
          </Facts>
        )}
      </Content>
      {hasDetails && <Caret width={24} height={24} color={secondary} />}
    </Frame>
  );
};

const Frame = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

/**
 * Takes all the width that the caret leaves, which keeps the caret at the right edge.
 */
const Content = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.sm }));
