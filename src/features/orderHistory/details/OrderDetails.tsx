import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { Card, CardPart, CardText } from '@/components/tickets/cardElements';
import { TicketTear } from '@/components/tickets/TicketTear';
import { MyAccountSections } from '@/config/account';
import { ORDER_REFUND_STATUS } from '@/config/refunds';
import { Routes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { replaceUrl } from '@/services/links';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { OrderHeading } from '../OrderHeading';
import { createGetOrderHistoryByIdSelector } from '../orderHistorySelectors';
import { PaymentDetails } from '../payments/PaymentDetails';
import { useJourneyPress } from '../useJourneyPress';
import { useOrderById } from '../useOrderById';
import { TripDetailsItem } from './TripDetailsItem';

/** One past order: its trips with what can still be done, and its payments. */
export const OrderDetails = ({ route }: { route: { params: { orderId: string } } }) => {
  const { orderId } = route.params;
  const listed = useSelector(createGetOrderHistoryByIdSelector(orderId));
  const { orderById, isLoading, isError, fetchOrders } = useOrderById(orderId, !listed);
  const order = listed ?? orderById;
  if (order) {
    return <Details order={order} />;
  }
  return (
    <Space>
      {isError && !isLoading ? (
        <ScreenError errorMsg="general.badInternet" onRetry={fetchOrders} />
      ) : (
        <ScreenLoading />
      )}
    </Space>
  );
};

const Details = ({ order }: { order: Order }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<MenuParameters>>();
  const onJourneyPress = useJourneyPress();
  const openRefundOptions = () =>
    navigation.navigate(Routes.MY_ACCOUNT, {
      section: replaceUrl(MyAccountSections.REFUND, { orderId: order.id }),
    });
  return (
    <Scroll>
      <Card>
        <CardPart>
          <OrderHeading order={order} />
          <RefundStatus order={order} />
        </CardPart>
        <TicketTear />
        {order.trips.map((trip) => (
          <Fragment key={trip.id}>
            <TripDetailsItem
              order={order}
              trip={trip}
              amendedTrip={findAmendedTrip(order, trip)}
              onJourneyPress={onJourneyPress}
            />
            <TicketTear />
          </Fragment>
        ))}
        <CardPart>
          <PaymentDetails order={order} />
          {order.getIsOrderHasRefundableTicket() && (
            <PrimaryButton onPress={openRefundOptions}>
              {formatMessage('menuScreen.orderDetails.viewRefundOptions.title')}
            </PrimaryButton>
          )}
        </CardPart>
      </Card>
    </Scroll>
  );
};

/** The trip as it was before its last amendment. */
const findAmendedTrip = ({ amendedTickets = [] }: Order, trip: TripOrder) => {
  const ticketIds = trip.getTickets().map(({ id }) => id);
  return amendedTickets.findLast(({ newTicket }) => ticketIds.includes(newTicket))?.amendedTrip;
};

const RefundStatus = ({ order }: { order: Order }) => {
  const formatMessage = useFormatMessage();
  const status = order.getOrderRefundStatus();
  if (status === ORDER_REFUND_STATUS.NOT_REFUNDED) {
    return null;
  }
  const isFull = status === ORDER_REFUND_STATUS.FULLY_REFUNDED;
  return (
    <StatusBox $isFull={isFull}>
      <StatusText $isFull={isFull}>
        {formatMessage(
          isFull
            ? 'menuScreen.orderDetails.refundStatus.fully'
            : 'menuScreen.orderDetails.refundStatus.partially',
        )}
      </StatusText>
    </StatusBox>
  );
};

const Space = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

const Scroll = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md },
}))(({ theme }) => ({ flex: 1, backgroundColor: theme.semantic.background.app }));

const StatusBox = styled.View<{ $isFull: boolean }>(({ theme, $isFull }) => ({
  alignSelf: 'flex-start',
  paddingVertical: theme.paddings.xs3,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.badge[$isFull ? 'positive' : 'info'],
}));

const StatusText = styled(CardText)<{ $isFull: boolean }>(({ theme, $isFull }) => ({
  color: theme.semantic.text[$isFull ? 'positiveBold' : 'infoBold'],
  fontWeight: 700,
}));
