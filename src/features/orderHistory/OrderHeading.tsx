/*
 * Shows the number of an order, its delivery with icon and name, and the day of purchase. The date
 * passes through `formatPurchaseDate`, which reads the clock time as it is written and ignores the
 * offset.
 */
import { View } from 'react-native';
import { CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import { DeliveryIcon } from './DeliveryIcon';
import { StrongText } from './journey/journeyElements';

/** The back end marks London time with an offset that does not belong to it. */
export const formatPurchaseDate = ({ purchaseDate }: Pick<Order, 'purchaseDate'>) => {
  // Both '2026-07-01T10:00:00Z' and '2026-07-01T10:00:00+01:00' become '2026-07-01T10:00:00'.
  // Converting by the offset instead could move a purchase near midnight to another day.
  const [londonTime] = (purchaseDate ?? '').replace('Z', '').split('+');
  const time = londonTime ? new ServiceTime(londonTime) : undefined;
  // A missing or unreadable date gives an empty text, so the heading still appears with nothing
  // after its title.
  return time?.isValid ? time.formatLongDate() : '';
};

/** Which order it is, how it was delivered and when it was placed. */
export const OrderHeading = ({ order }: { order: Order }) => {
  const formatMessage = useFormatMessage();
  return (
    <View>
      <Line>
        <StrongText>
          {formatMessage('menuScreen.orderDetails.orderId', { orderId: order.id })}
        </StrongText>
        <Delivery>
          <DeliveryIcon order={order} />
          <CardText>{order.delivery?.displayName}</CardText>
        </Delivery>
      </Line>
      <CardText>
        {formatMessage('menuScreen.orderDetails.placed.title')}
        {formatPurchaseDate(order)}
      </CardText>
    </View>
  );
};

/**
 * If number and delivery do not fit side by side, the delivery wraps onto a line of its own.
 */
const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
}));

/**
 * May shrink, so that a long delivery name breaks within the line instead of running over its
 * edge.
 */
const Delivery = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));
