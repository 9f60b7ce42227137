import type { ReactNode, Ref } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useSelector } from '@/store/hooks';
import { useTheme } from '@/theme/ThemeProvider';
import { RefundUnknown } from '../RefundOutcome';
import { ConfirmationCard, RefundSheet, type RefundSheetHandle } from '../RefundSheet';
import { getIsRefundUnsettled } from '../refundSelectors';
import { ItsoRefundMultiSmartcardDetails } from './ItsoRefundMultiSmartcardDetails';
import { ItsoRefundTicketBrief } from './ItsoTicketDetails';

interface ItsoRefundRequestSummaryProps {
  ref?: Ref<RefundSheetHandle>;
  order: Order;
  isLoading: boolean;
  isMultiSmartcardOrder: boolean;
  onSubmit: () => void;
  onCheck: () => void;
  /** The figures of a single ticket. */
  children: ReactNode;
}

/** Asks the customer to confirm the refund of season tickets. How it ends shows on another screen. */
export const ItsoRefundRequestSummary = ({
  ref,
  order,
  isLoading,
  isMultiSmartcardOrder,
  onSubmit,
  onCheck,
  children,
}: ItsoRefundRequestSummaryProps) => {
  const formatMessage = useFormatMessage();
  const isUnsettled = useSelector(getIsRefundUnsettled);
  const { component } = useTheme().semantic.background;
  return (
    <RefundSheet ref={ref}>
      {(close) =>
        isUnsettled && !isLoading ? (
          <RefundUnknown onCheck={onCheck} onClose={close} />
        ) : (
          <>
            <ConfirmationCard
              button={
                <PrimaryButton loading={isLoading} disabled={isLoading} onPress={onSubmit}>
                  {formatMessage('menuScreen.refund.submitButton.label')}
                </PrimaryButton>
              }
            >
              {isMultiSmartcardOrder ? (
                <ItsoRefundMultiSmartcardDetails
                  order={order}
                  showSelectedOnlyTickets
                  withConfirmSummary
                />
              ) : (
                <ItsoRefundTicketBrief order={order} circlesBackground={component}>
                  {children}
                </ItsoRefundTicketBrief>
              )}
            </ConfirmationCard>
            <SecondaryButton onPress={close} style={{ marginTop: 12 }}>
              {formatMessage('menuScreen.refund.cancelButton.label')}
            </SecondaryButton>
          </>
        )
      }
    </RefundSheet>
  );
};
