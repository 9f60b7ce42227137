import { Pressable } from 'react-native';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { FoundJourney } from './getPassengerAssistServices';
import { getClock, getDeparture } from './journeyTimes';

/** The departures of an alert's trains. */
export const TimeChips = ({ times }: { times: readonly string[] }) => (
  <Chips>
    {times.map((time, index) => (
      // Two ways to travel may begin at the same time.
      // biome-ignore lint/suspicious/noArrayIndexKey: the list is only shown.
      <Chip key={index}>
        <BodyText>{time}</BodyText>
      </Chip>
    ))}
  </Chips>
);

interface SelectedTrainsProps {
  journeys: readonly FoundJourney[];
  onRemove: (journey: FoundJourney) => void;
}

/** The same for trains that a press removes. */
export const SelectedTrains = ({ journeys, onRemove }: SelectedTrainsProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <Chips>
      {journeys.map((journey) => {
        const time = getClock(getDeparture(journey));
        return (
          <Pressable
            key={journey.id}
            role="button"
            aria-label={formatMessage('createAlert.journeyScreen.removeTrain.sr', { time })}
            hitSlop={5}
            onPress={() => onRemove(journey)}
          >
            <Chip>
              <BodyText>{time}</BodyText>
              <Cross width={16} height={16} color={icon.secondary} />
            </Chip>
          </Pressable>
        );
      })}
    </Chips>
  );
};

const Chips = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.xs3,
}));

const Chip = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.radius.xl,
  backgroundColor: theme.semantic.background.picker.primary,
}));
