import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { PASSENGER_ASSIST_MIN_HOURS_AHEAD } from '@/config/assistedTravel';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Journey } from '@/model/journeyPlan/Journey';
import { ServiceTime } from '@/model/ServiceTime';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { EarlyJourneyError } from './EarlyJourneyError';
import { JourneyLegType } from './JourneyLegType';

interface JourneyItemProps {
  journey: Journey;
  isReturn: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/** A journey for which assistance can be chosen. */
export const JourneyItem = ({ journey, isReturn, isSelected, onPress }: JourneyItemProps) => {
  const formatMessage = useFormatMessage();
  useRedrawAfterAMinute();
  const { icon } = useTheme().semantic;
  const departure = journey.getDepartureDateTime();
  const soon = ServiceTime.now().plus({ hours: PASSENGER_ASSIST_MIN_HOURS_AHEAD });
  const isEarly = departure !== undefined && departure < soon;
  const isMultileg = journey.isMultileg();
  const direction = formatMessage(`passengerAssist.journeys.${isReturn ? 'return' : 'outbound'}`);
  const details = {
    direction,
    origin: journey.origin?.station?.name,
    destination: journey.destination?.station?.name,
    departureDate: departure?.formatLongDate(),
    departureTime: departure?.formatTime(),
    arrivalTime: journey.getArrivalDateTime()?.formatTime(),
  };
  const label = formatMessage(`passengerAssist.journeys.journey${isEarly ? '.early' : ''}.sr`, {
    ...details,
    journeyType: formatMessage(`assistedTravel.journeys.${isMultileg ? 'multileg' : 'direct'}`),
    isSelected,
  });

  return (
    <>
      <Row
        role="checkbox"
        aria-checked={isSelected}
        aria-label={label}
        onPress={onPress}
        {...pressOnSpace(onPress)}
      >
        <Box $isSelected={isSelected}>
          {isSelected && <Tick width={16} height={16} color={icon.white} />}
        </Box>
        <Texts>
          <Heading>{[direction, details.departureDate].join(': ')}</Heading>
          <SecondaryText>
            {`${details.departureTime} ${details.origin} → ${details.arrivalTime} ${details.destination}`}
          </SecondaryText>
          <JourneyLegType isMultileg={isMultileg} />
        </Texts>
      </Row>
      <EarlyJourneyError showEarlyJourneyError={isEarly} />
    </>
  );
};

const Row = styled.Pressable(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Box = styled.View<{ $isSelected: boolean }>(({ theme: { semantic }, $isSelected }) => ({
  width: 24,
  height: 24,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: semantic.radius.xs,
  borderColor: $isSelected ? semantic.icon.primary : semantic.border.secondary,
  backgroundColor: $isSelected ? semantic.icon.primary : semantic.background.textField.primary,
}));

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));
