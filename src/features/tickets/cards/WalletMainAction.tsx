import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import type { WalletAction } from './walletTicket';

interface WalletMainActionProps {
  action?: WalletAction;
  /** Which e-ticket is opened; undefined for a single. */
  direction?: 'outbound' | 'return';
  areETicketsMissing: boolean;
  isReordering: boolean;
  reorderText: string;
  onReorder: () => void;
  onViewETicket: () => void;
}

const loadFromSmartcard = () =>
  navigate(Routes.TICKETS, { screen: Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS });

export const WalletMainAction = ({
  action,
  direction,
  areETicketsMissing,
  isReordering,
  reorderText,
  onReorder,
  onViewETicket,
}: WalletMainActionProps) => {
  const formatMessage = useFormatMessage();
  switch (action) {
    case 'reorder':
      return (
        <PrimaryButton loading={isReordering} disabled={isReordering} onPress={onReorder}>
          {reorderText}
        </PrimaryButton>
      );
    case 'loadAndView':
      return (
        <PrimaryButton loading={isReordering} onPress={loadFromSmartcard}>
          {formatMessage('tickets.loadAndView')}
        </PrimaryButton>
      );
    case 'viewETicket':
      return (
        <PrimaryButton
          aria-label={formatMessage(
            direction ? `tickets.viewETicket.${direction}.sr` : 'tickets.viewETicket',
          )}
          loading={areETicketsMissing || isReordering}
          disabled={areETicketsMissing || isReordering}
          onPress={onViewETicket}
        >
          {formatMessage('tickets.viewETicket')}
        </PrimaryButton>
      );
    default:
      return null;
  }
};
