import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { InfoCircle } from '@/theme/icons/alerts';
import { Edit } from '@/theme/icons/controls';
import { Refund, Reorder } from '@/theme/icons/payment';
import type { TicketWallet } from '../TicketWallet';
import { type CardOption, CardOptions } from './CardOptions';
import { openAmendment, openOrderDetails, openRefund } from './openFromCard';
import { getWalletOptions, type WalletOption, type WalletTicketDetails } from './walletTicket';

interface WalletOptionsProps {
  ticket: TicketWallet;
  details: WalletTicketDetails;
  reorderText: string;
  onReorder: () => void;
  onViewETicket: () => void;
  onRefresh?: (isToTop: boolean) => void;
  isConfirmationPage: boolean;
}

export const WalletOptions = ({
  ticket,
  details,
  reorderText,
  onReorder,
  onViewETicket,
  onRefresh,
  isConfirmationPage,
}: WalletOptionsProps) => {
  const formatMessage = useFormatMessage();
  const { enableDelayRepay, enableDelayRepayInfo } = useFeatureFlags();
  const { orderId } = ticket;

  const rows: Readonly<Record<WalletOption, CardOption>> = {
    orderDetails: {
      text: formatMessage('qorbs.orderDetails'),
      Icon: InfoCircle,
      onPress: () => openOrderDetails(orderId),
    },
    viewETicket: {
      text: formatMessage('tickets.viewETicket'),
      Icon: InfoCircle,
      onPress: onViewETicket,
    },
    refund: {
      text: formatMessage('tickets.refund'),
      Icon: Refund,
      onPress: () => {
        openRefund(orderId);
        onRefresh?.(true);
      },
    },
    delayRepay: {
      text: formatMessage('tickets.delayRepay'),
      Icon: Refund,
      onPress: navigateToDRClaim,
    },
    reorder: {
      text: reorderText,
      Icon: Reorder,
      hasCaret: !details.fare.ticketTypeCode?.isRoversAndRangers(),
      onPress: onReorder,
    },
    amend: {
      text: formatMessage('tickets.amendOptions'),
      Icon: Edit,
      onPress: () => {
        openAmendment(orderId);
        onRefresh?.(true);
      },
    },
  };
  const options = getWalletOptions(ticket, details, enableDelayRepay || enableDelayRepayInfo);
  return (
    <CardOptions
      options={options.map((option) => rows[option])}
      isConfirmationPage={isConfirmationPage}
    />
  );
};
