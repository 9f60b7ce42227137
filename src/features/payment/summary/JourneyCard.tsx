import { View } from 'react-native';
import { ServiceType } from '@/components/journeys/ServiceType';
import { ServiceMode } from '@/config/journeys';
import { OperatorCode } from '@/config/operators';
import { formatClockTime } from '@/features/results/cards/ServiceTimeText';
import { JourneyInfo } from '@/features/tickets/JourneyInfo';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { JourneyOrder } from '@/model/order/JourneyOrder';
import { AccessibilityCircle } from '@/theme/icons/accessibility';
import { Fast } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { formatValidDate } from './accessibilityLabels';
import { SpokenBlock, SummaryLine, SummaryText } from './summaryElements';

interface JourneyCardProps {
  fare: FareOrder;
  /** Shows the journey back. */
  isReturn?: boolean;
  showLabels?: boolean;
  /** Leaves room for the badge in the card's corner. */
  isCheapest?: boolean;
}

/** One direction of a fare: its trains or, if it is for no particular train, its validity. */
export const JourneyCard = ({ fare, isReturn = false, ...props }: JourneyCardProps) => {
  const journey = isReturn ? fare.returnJourney : fare.outwardJourney;
  return (
    <>
      {isReturn && <SummaryLine />}
      {journey?.hasLegs() ? (
        <Trains {...props} fare={fare} journey={journey} isReturn={isReturn} />
      ) : (
        <Validity fare={fare} journey={journey} isReturn={isReturn} />
      )}
    </>
  );
};

const Trains = ({
  fare,
  journey,
  isReturn,
  showLabels = false,
  isCheapest = false,
}: JourneyCardProps & { journey: JourneyOrder }) => {
  const formatMessage = useFormatMessage();
  const { primary, secondary } = useTheme().semantic.icon;
  const [firstLeg] = journey.legs;
  const date = formatValidDate(journey.getDepartureTime());
  const origin = journey.getOrigin()?.name;
  const destination = journey.getDestination()?.name;
  const departureTime = formatClockTime(journey.getDepartureTime());
  const arrivalTime = formatClockTime(journey.getArrivalTime());
  const { hours, minutes } = journey.getDuration() ?? { hours: 0, minutes: 0 };
  const duration = `${hours > 0 ? `${hours}h ` : ''}${minutes}m`;
  const changes = journey.getChanges();
  const direction = formatMessage(isReturn ? 'ticket.return' : 'ticket.outbound');

  return (
    <SpokenBlock
      label={formatMessage('planScreen.basket.journeyCard.legsEnabled.sr', {
        date,
        departureTime,
        originStation: origin,
        destinationStation: destination,
        arrivalTime,
        journeyLengthHours: hours > 0 ? `${hours} ` : '',
        journeyLengthHoursEnabled: hours > 0,
        journeyLengthMinutes: minutes,
        numberOfChanges: changes,
      })}
    >
      <Heading $isBesideBadge={isCheapest}>
        <SummaryText>
          {showLabels && `${direction}: `}
          <SummaryText $isStrong>{date}</SummaryText>
        </SummaryText>
      </Heading>
      {fare.assistedTrip && (
        <Assisted testID="ASSISTED_TRIP_ICON">
          <AccessibilityCircle width={20} height={20} color={primary} />
        </Assisted>
      )}
      <JourneyInfo {...{ origin, destination, departureTime, arrivalTime }} />
      <Facts>
        <Duration>
          <Fast width={16} height={16} color={secondary} />
          <SummaryText>{duration}</SummaryText>
        </Duration>
        <Changes>{formatMessage('planScreen.booking.journey.duration', { changes })}</Changes>
        <ServiceType
          small
          legMode={firstLeg?.mode ?? ServiceMode.TRAIN}
          operatorCode={firstLeg?.toc?.code ?? OperatorCode.KV}
          numberOfLegs={changes}
        />
      </Facts>
    </SpokenBlock>
  );
};

interface ValidityProps extends Pick<JourneyCardProps, 'fare' | 'isReturn'> {
  journey?: JourneyOrder;
}

const Validity = ({ fare, journey, isReturn }: ValidityProps) => {
  const formatMessage = useFormatMessage();
  const stations = [fare.origin?.name, fare.destination?.name];
  const [originStation, destinationStation] = isReturn ? stations.reverse() : stations;
  const validFrom = formatValidDate(journey?.validFrom);
  const validTo = formatValidDate(journey?.validTo);
  const values = { originStation, destinationStation, validFrom, validTo };
  return (
    <SpokenBlock label={formatMessage('planScreen.basket.journeyCard.legsDisabled.sr', values)}>
      {isReturn && <SummaryText $isStrong>{formatMessage('ticket.return')}</SummaryText>}
      <View>
        <SummaryText>{formatMessage('orderSummary.origin', values)}</SummaryText>
        <SummaryText>{formatMessage('orderSummary.destination', values)}</SummaryText>
        <SummaryText>{formatMessage('orderSummary.validFrom', values)}</SummaryText>
        <SummaryText>{formatMessage('orderSummary.validTo', values)}</SummaryText>
      </View>
    </SpokenBlock>
  );
};

const Heading = styled.View<{ $isBesideBadge: boolean }>(({ $isBesideBadge }) => ({
  maxWidth: $isBesideBadge ? '70%' : '100%',
}));

const Assisted = styled.View({ position: 'absolute', top: 0, right: 0 });

const Facts = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Duration = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.xs3,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.badge.info,
}));

const Changes = styled(SummaryText)({ textTransform: 'capitalize' });
