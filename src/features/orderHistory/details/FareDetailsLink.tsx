import { ActionModal } from '@/components/modals/ActionModal';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { openUrl } from '@/services/links';
import { ExternalLink } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';
import { getFareDetailsUrl } from './fareDetailsUrl';

/** Leads to what the national web site says about the fare. */
export const FareDetailsLink = ({ fare, ticket }: { fare: FareOrder; ticket: TicketOrder }) => {
  const { ticketLinkNRE } = useConfig();
  const { primary } = useTheme().semantic.icon;
  return (
    <ActionModal
      accessibilityLabel={useFormatMessage()('tickets.ticketType.sr', {
        ticketType: fare.ticketTypeCode?.name,
      })}
      onAgree={() => openUrl(getFareDetailsUrl(ticketLinkNRE, fare, ticket))}
    >
      <ExternalLink width={18} height={18} color={primary} />
    </ActionModal>
  );
};
