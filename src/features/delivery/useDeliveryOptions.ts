import { useIsFocused } from '@react-navigation/native';
import { useSelector as useMachine } from '@xstate/react';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkOrder } from '@/features/order/checkOrder';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { forgetOrder } from '@/features/order/openOrder';
import { useOrder } from '@/features/order/useOrder';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import type { MessageId } from '@/i18n/dictionary';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { getAnalyticsPurchaseTicketsWithTriggers } from '@/services/telemetry/analyticsSlice';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { store } from '@/store/handle';
import { DeliveryContext } from './DeliveryContext';
import type { DeliveryOption } from './DeliveryOption';
import { useCheckoutAlert } from './useCheckoutAlert';
import { useFinishReplacement } from './useFinishReplacement';

const noOptions: readonly DeliveryOption[] = [];

/**
 * The open order and how it can be delivered. Both are read again when the order's price or the customer
 * changes, but only while the screen is in front and no checkout runs, which changes the order itself.
 */
export const useDeliveryOptions = (isCheckingOut: boolean) => {
  const { deliveryService } = useContext(DeliveryContext);
  const snapshot = useMachine(deliveryService, (latest) => latest);
  const { orderId, deviceToken, totalPrice } = useOrder();
  const { customerId } = useSession();
  const { sendBeginCheckout } = useAnalytics();
  const showFailure = useCheckoutAlert();
  const finishReplacement = useFinishReplacement();
  const isInFront = useIsFocused();

  const describe = (id: string | null, price: number) => JSON.stringify([id, price, customerId]);
  const wanted = describe(orderId, totalPrice);
  /** What the machine was asked for last. A list that an earlier visit asked for is ignored. */
  const [asked, setAsked] = useState<string>();
  const [order, setOrder] = useState<Order>();
  const [isOrderLoading, setIsOrderLoading] = useState(false);
  const [isUnsettled, setIsUnsettled] = useState(false);
  const reading = useRef(0);

  const isPending = snapshot?.hasTag('loading') ?? false;
  const isCurrent = asked === wanted || isCheckingOut;

  const readOrder = async () => {
    reading.current += 1;
    const own = reading.current;
    setIsOrderLoading(true);
    const settlement = await settlePayment();
    await finishReplacement();
    const found = await checkOrder();
    if (own !== reading.current) {
      return;
    }
    setIsOrderLoading(false);
    setIsUnsettled(settlement === 'unsettled');
    if (found.state === 'over') {
      forgetOrder();
      showFailure({ reason: 'orderOver' });
    }
    if (found.state === 'open') {
      setOrder(found.order);
      // What has just been read is what the machine was asked for.
      setAsked(describe(found.order.id, found.order.totalPrice));
      const triggers = getAnalyticsPurchaseTicketsWithTriggers(store.getState());
      sendBeginCheckout(ecommerceAnalytics.beginCheckout(found.order, triggers));
    }
  };

  const ask = useEffectEvent(() => {
    deliveryService?.send({ type: 'ORDER_DETAILS_SET', orderId, deviceToken });
    setAsked(wanted);
    readOrder();
  });
  const isDue = Boolean(orderId && deviceToken) && isInFront && !isCurrent && !isPending;
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);

  const isReady = !isPending && isCurrent && asked !== undefined;
  const isUnknown = isReady && !isOrderLoading && (!order || snapshot?.context.hasFailed);
  const failure: MessageId =
    isUnsettled && !order ? 'delivery.paymentUnsettled' : 'api.error.network-fail';
  return {
    order,
    isOrderLoading,
    isReady,
    /** Why the order cannot be shown. */
    failure: isUnknown ? failure : undefined,
    options: isReady && snapshot ? snapshot.context.deliveryOptions : noOptions,
    askAgain: () => {
      deliveryService?.send({ type: 'FETCH_DELIVERY_OPTIONS', orderId, deviceToken });
      readOrder();
    },
    /** Keeps the options for an order that the checkout itself has changed. */
    keepFor: (changed: Order) => {
      setOrder(changed);
      setAsked(describe(changed.id, changed.totalPrice));
    },
  };
};
