import type { ReactNode, Ref } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSelector } from '@/store/hooks';
import { FareInfo } from '../FareInfo';
import { RefundFailed, RefundInProgress, RefundSucceeded, RefundUnknown } from '../RefundOutcome';
import { ConfirmationCard, RefundSheet, type RefundSheetHandle } from '../RefundSheet';
import { AmountRow, RefundCard, ViewItemBorder } from '../refundElements';
import { getRefundRequestSelectedFaresWithTickets } from '../refundSelectors';
import type { SelectedFare } from '../refundsSlice';
import { groupTicketsByOwner } from '../refundTickets';

interface RefundRequestSummaryProps {
  ref?: Ref<RefundSheetHandle>;
  isLoading: boolean;
  isRefunded: boolean | null;
  isUnsettled: boolean;
  onSubmit: () => void;
  onCheck: () => void;
  onErrorPress: () => void;
  onSuccessPress: () => void;
  /** The amounts, below the tickets. */
  children: ReactNode;
}

/** Asks the customer to confirm the refund of day tickets, and tells how it ended. */
export const RefundRequestSummary = ({
  ref,
  isLoading,
  isRefunded,
  isUnsettled,
  onSubmit,
  onCheck,
  onErrorPress,
  onSuccessPress,
  children,
}: RefundRequestSummaryProps) => {
  const formatMessage = useFormatMessage();
  const selection = useSelector(getRefundRequestSelectedFaresWithTickets);

  const renderContent = (close: () => void) => {
    if (isLoading) {
      return <RefundInProgress />;
    }
    if (isUnsettled) {
      return <RefundUnknown onCheck={onCheck} onClose={onErrorPress} />;
    }
    if (isRefunded !== null) {
      return isRefunded ? (
        <RefundSucceeded onClose={onSuccessPress} />
      ) : (
        <RefundFailed onClose={onErrorPress} />
      );
    }
    return (
      <>
        <ConfirmationCard
          testId="DAY_CONFIRMATION_MODAL_INFO"
          button={
            <PrimaryButton onPress={onSubmit}>
              {formatMessage('menuScreen.refund.submitButton.label')}
            </PrimaryButton>
          }
        >
          {selection
            .filter(({ tickets }) => tickets.length > 0)
            .map((selected) => (
              <SelectedTickets key={selected.fare.fareId} {...selected} />
            ))}
          {children}
        </ConfirmationCard>
        <SecondaryButton onPress={close} style={{ marginTop: 12 }}>
          {formatMessage('menuScreen.refund.cancelButton.label')}
        </SecondaryButton>
      </>
    );
  };

  return (
    <RefundSheet ref={ref} testId="refund_summary_modal">
      {renderContent}
    </RefundSheet>
  );
};

const SelectedTickets = ({ fare, tickets }: SelectedFare) => {
  const formatMessage = useFormatMessage();
  return (
    <RefundCard>
      <FareInfo fare={fare} noCardView />
      <ViewItemBorder />
      {groupTicketsByOwner(tickets).map(([owner, { count, price }]) => (
        <AmountRow
          key={owner}
          label={formatMessage(`menuScreen.refunds.ticket.summary.${owner}`, { count })}
          amount={price}
        />
      ))}
    </RefundCard>
  );
};
