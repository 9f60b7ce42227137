import { BannerPanel } from '@/components/status/BannerPanel';
import { VariantText } from '@/components/text/VariantText';
import { BannerState } from '@/config/home';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { FareInfo } from '../FareInfo';
import { getFareWarnings } from '../railcardRules';
import { ClassBadge } from '../refundElements';
import type { RefundReason, UtnDetails } from '../refundRecords';
import { getRefundRequestSelectedTicketsByFares } from '../refundSelectors';
import { sortTickets } from '../refundTickets';
import { RefundTicket, type SelectTicket } from './RefundTicket';
import { RefundTicketNotRefundable } from './RefundTicketNotRefundable';

export interface RefundRules {
  refundValidityDays: number;
  utnDetails?: UtnDetails | null;
  selectedReason: RefundReason | null;
}

interface RefundFareCardProps extends RefundRules {
  fare: FareOrder;
  selectTicket: SelectTicket;
}

/** A fare with its tickets to choose from, and until when they can be refunded. */
export const RefundFareCard = ({
  fare,
  selectTicket,
  refundValidityDays,
  utnDetails,
  selectedReason,
}: RefundFareCardProps) => {
  const formatMessage = useFormatMessage();
  const { semantic, refunds } = useTheme();
  const selection = useSelector(getRefundRequestSelectedTicketsByFares);
  const selected = selection[Number(fare.fareId)]?.tickets ?? [];
  const { outwardJourney, ticketTypeCode } = fare;
  const deadline = outwardJourney?.validTo?.plus({ days: refundValidityDays });
  const isUsed = (id?: number) => utnDetails?.isTicketUsed(id) ?? false;

  return (
    <Column>
      <Row testID="DAY_FARE_CARD">
        <VariantText variant="titleMedium" color={refunds.infoFontColor}>
          {formatMessage('menuScreen.refunds.ticket.journeyDate')}
          <VariantText variant="titleMedium">
            {outwardJourney?.validFrom?.formatLongDate()}
          </VariantText>
        </VariantText>
        {fare.isFirstClass() && <ClassBadge isFirstClass />}
      </Row>
      <FareInfo fare={fare} />
      {sortTickets(fare.tickets).map((ticket) => (
        <RefundTicket
          key={ticket.id}
          ticket={ticket}
          isSelected={selected.some(({ id }) => id === ticket.id)}
          isUsed={isUsed(ticket.id)}
          disabled={selectedReason?.isApplicable(ticketTypeCode?.code) === false}
          isAdvanced={fare.isAdvance()}
          selectTicket={selectTicket}
        />
      ))}
      <VariantText variant="titleMedium" color={semantic.text.title}>
        {ticketTypeCode?.name}
      </VariantText>
      {fare.hasRefundableTickets() ? (
        <BannerPanel
          withoutIcon
          bannerState={BannerState.INFO_TRANSPARENT}
          title={formatMessage('menuScreen.refunds.validTo', { date: deadline?.formatLongDate() })}
        />
      ) : (
        <RefundTicketNotRefundable
          isAdvanced={fare.isAdvance()}
          isUsed={fare.tickets.some(({ id }) => isUsed(id))}
          isExpired={deadline !== undefined && deadline.getTimestamp() < Date.now()}
        />
      )}
      <InvalidTicketSelection
        warnings={getFareWarnings(selected, fare)}
        ticketsCount={selected.length}
      />
    </Column>
  );
};

interface InvalidTicketSelectionProps {
  warnings: readonly MessageId[];
  ticketsCount: number;
}

/** Tells that the tickets left would no longer meet the terms of their railcard. */
const InvalidTicketSelection = ({
  warnings: [warning],
  ticketsCount,
}: InvalidTicketSelectionProps) => {
  const formatMessage = useFormatMessage();
  return warning ? (
    <BannerPanel
      withoutIcon
      bannerState={BannerState.ATTENTION}
      title={formatMessage(
        warning,
        { count: ticketsCount },
        formatMessage('menuScreen.refunds.error.fallback'),
      )}
      testId={`REFUNDS_DAY_INVALID_TICKET_SELECTION_${warning}`}
    />
  ) : null;
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.sm2 }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));
