import { VariantText } from '@/components/text/VariantText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ConfirmSummary } from '../ConfirmSummary';
import {
  getOrderToRefund,
  getRefundDetailsOrder,
  getRefundRequestSummary,
} from '../refundSelectors';
import { ItsoRefundMultiSmartcardDetails, useSeasonOrder } from './ItsoRefundMultiSmartcardDetails';
import { ItsoRefundSummary } from './ItsoRefundSummary';
import { ItsoRefundTicketBrief } from './ItsoTicketDetails';
import { OutcomePage, SuccessWrapper } from './OutcomePage';

/** Confirms the refund of a season ticket. */
export const ItsoRefundsSuccess = () => {
  const formatMessage = useFormatMessage();
  const order = useSelector(getRefundDetailsOrder);
  const color = useTheme().colors.textSubtitle;
  return (
    order && (
      <OutcomePage buttonText="menuScreen.refund.success.qorb.button.title">
        <SuccessWrapper title={formatMessage('menuScreen.refund.success.qorb.title')}>
          <Message variant="bodyMedium" color={color}>
            {formatMessage('menuScreen.refund.success.qorb.message')}
          </Message>
        </SuccessWrapper>
        <RefundedTickets order={order} />
      </OutcomePage>
    )
  );
};

const RefundedTickets = ({ order }: { order: Order }) => {
  const figures = useSelector(getRefundRequestSummary);
  const kind = useSeasonOrder(order);
  const orderToRefund = useSelector(getOrderToRefund) ?? order;
  return kind.isMultiSmartcardOrder ? (
    <ItsoRefundMultiSmartcardDetails order={order} showSelectedOnlyTickets />
  ) : (
    <ItsoRefundTicketBrief order={order}>
      <ItsoRefundSummary {...figures} {...kind} useSubTotalLabel>
        <ConfirmSummary order={orderToRefund} {...figures} />
      </ItsoRefundSummary>
    </ItsoRefundTicketBrief>
  );
};

const Message = styled(VariantText)({ maxWidth: 360, textAlign: 'center' });
