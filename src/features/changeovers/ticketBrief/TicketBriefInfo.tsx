import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { useIsCramped } from '@/components/text/useIsCramped';
import { getQorbType } from '@/features/tickets/getQorbType';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import { TicketClassBadge } from './TicketClassBadge';

export interface TicketBriefInfoProps {
  qorb: QorbRecord;
  /** In place of the ticket's own stations, in any case. */
  customOriginName?: string;
  customDestinationName?: string;
  /** In place of the ticket's own class. */
  customClassType?: string;
  withTicketClass?: boolean;
  /** Shows the first and the last day one below the other. */
  withDetailedValidity?: boolean;
  /** The position in a list, from 1. */
  accessibleIndex?: number;
  style?: StyleProp<ViewStyle>;
}

const formatDay = (time: QorbRecord['validToDate']) =>
  time ? new ServiceTime(time).formatLongDate() : '';

/** A season ticket in short. */
export const TicketBriefInfo = ({
  qorb,
  customOriginName,
  customDestinationName,
  customClassType,
  withTicketClass = false,
  withDetailedValidity = false,
  accessibleIndex,
  style,
}: TicketBriefInfoProps) => {
  const formatMessage = useFormatMessage();
  const ticketType = getQorbType(qorb);
  const origin = customOriginName ?? qorb.origin?.name;
  const destination = customDestinationName ?? qorb.destination?.name;
  const validFrom = formatDay(qorb.validFromDate);
  const validUntil = formatDay(qorb.validToDate);
  const to = formatMessage('changeover.shared.text.to');
  const description = { ticketType, origin, destination, validFrom, validUntil };
  return (
    <Column
      accessible
      role="group"
      aria-label={
        accessibleIndex === undefined
          ? formatMessage('changeover.shared.ticketBriefInfo.sr', description)
          : formatMessage('changeover.options.results.ticketBriefInfo.sr', {
              ...description,
              accessibleIndex,
            })
      }
      style={style}
    >
      <Top aria-hidden>
        <Type>{ticketType}</Type>
        {withTicketClass && <TicketClassBadge classType={customClassType ?? qorb.ticketClass} />}
      </Top>
      <SecondaryText aria-hidden>
        <StationName>{origin}</StationName>
        {to}
        <StationName>{destination}</StationName>
      </SecondaryText>
      {withDetailedValidity ? (
        <>
          <Day label={formatMessage('changeover.shared.ticket.validFrom')} day={validFrom} />
          <Day label={formatMessage('changeover.shared.ticket.validTo')} day={validUntil} />
        </>
      ) : (
        <SecondaryText aria-hidden>
          <Strong>{validFrom}</Strong>
          {to}
          <Strong>{validUntil}</Strong>
        </SecondaryText>
      )}
    </Column>
  );
};

const Day = ({ label, day }: { label: string; day: string }) => (
  <DayRow aria-hidden $isStacked={useIsCramped()}>
    <Label>{label}</Label>
    <Value>{day}</Value>
  </DayRow>
);

const Column = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Top = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.md,
}));

const Type = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));

const Strong = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.primary }));

const StationName = styled(Strong)({ fontWeight: 500, textTransform: 'capitalize' });

const DayRow = styled.View<{ $isStacked: boolean }>(({ $isStacked }) => ({
  flexDirection: $isStacked ? 'column' : 'row',
}));

const Label = styled(BaseText)(({ theme }) => ({
  minWidth: '30%',
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));

const Value = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 500,
}));
