import { CheckboxBox } from '@/components/forms/CheckboxBox';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { FoundJourney } from './getPassengerAssistServices';
import { getArrival, getClock, getDeparture, getMinutes } from './journeyTimes';

interface JourneyRowProps {
  service: FoundJourney;
  selected: boolean;
  toggleSelected: () => void;
}

/** A train that can be chosen for an alert. */
export const JourneyRow = ({ service, selected, toggleSelected }: JourneyRowProps) => {
  const formatMessage = useFormatMessage();
  const { origin, destination, changes } = service;
  const departureTime = getClock(getDeparture(service));
  const total = getMinutes(service);
  const [hours, minutes] = [Math.trunc(total / 60), total % 60];

  const stations = `${origin.station?.crs} → ${destination.station?.crs}`;
  const label = formatMessage('createAlert.journeyScreen.service.sr', {
    departureTime,
    originStation: origin.station?.name,
    destinationStation: destination.station?.name,
    arrivalTime: getClock(getArrival(service)),
    journeyLengthHours: hours || '',
    journeyLengthHoursEnabled: hours > 0,
    journeyLengthMinutes: minutes,
    numberOfChanges: changes,
    isSelected: selected,
  });
  return (
    <Row
      role="checkbox"
      aria-checked={selected}
      aria-label={label}
      onPress={toggleSelected}
      {...pressOnSpace(toggleSelected)}
    >
      <CheckboxBox isChecked={selected} />
      <Texts>
        <Text $isTime $isSelected={selected}>
          {departureTime}
        </Text>
        <Text $isWide $isSelected={selected}>
          {stations}
        </Text>
        <Ride>
          <Text $isSelected={selected}>{hours > 0 ? `${hours}h ${minutes}m` : `${minutes}m`}</Text>
          <Text $isSelected={selected}>
            {formatMessage('createAlert.journeyScreen.changes', { changes })}
          </Text>
        </Ride>
      </Texts>
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Texts = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: theme.margins.sm,
}));

const Ride = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Text = styled(BaseText)<{ $isSelected: boolean; $isTime?: boolean; $isWide?: boolean }>(
  ({ theme: { semantic, fontSizes }, $isSelected, $isTime, $isWide }) => ({
    flexGrow: $isWide ? 1 : 0,
    color: $isSelected ? semantic.text.primary : semantic.text.secondary,
    fontSize: fontSizes.md,
    fontWeight: $isTime ? 700 : 400,
  }),
);
