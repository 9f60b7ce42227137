import { useSelector as useMachine } from '@xstate/react';
import { useEffect, useEffectEvent } from 'react';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { getOrderState } from '@/features/order/orderSlice';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';
import { usePerfTracing } from '@/services/telemetry/usePerfTracing';
import { store } from '@/store/handle';
import { finishPayment } from '../confirmation/finishPayment';
import { getDeliveryName } from './deliveryName';
import type { PaymentErrorDetails } from './paymentMachineEvents';
import type { PaymentActor } from './usePaymentMachine';

const getPaidMethod = (order: Order) => {
  if (order.getGooglePayPayment()?.amount) {
    return 'googlePay';
  }
  if (order.getApplePayPayment()?.amount) {
    return 'applePay';
  }
  if (order.getPayPalPayment()?.amount) {
    return 'paypal';
  }
  if (order.payments?.hostedCards?.[0]?.amount) {
    return 'card';
  }
  return order.hasVoucherPayment() ? 'vouchers' : 'unknown';
};

/** The failure itself may hold secrets and addresses. */
const getShortError = (details: PaymentErrorDetails | null) =>
  details?.code ?? details?.status ?? details?.message ?? null;

interface End {
  readonly actor: PaymentActor;
  readonly tracer: ReturnType<typeof usePerfTracing>;
  /** The means of payment that was pressed last. */
  readonly getMethod: () => string;
}

/** Finishes the purchase once the order is paid, and reports how payments end. */
export const usePaymentEnd = ({ actor, tracer, getMethod }: End) => {
  const { isAuthenticated } = useSession();
  const fulfilmentTracer = usePerfTracing('fulfilment');
  const isDone = useMachine(actor, (state) => state.hasTag('done'));
  const hasFailed = useMachine(actor, (state) => state.hasTag('error'));
  const isFulfilling = useMachine(actor, (state) => state.hasTag('fulfilling'));
  const by = isAuthenticated ? 'user' : 'guest';

  const finish = useEffectEvent(() => {
    if (getOrderState(store.getState()).orderId) {
      finishPayment(actor.getSnapshot().context.paidOrder);
      tracer.stop(`success,${by}`);
    }
  });
  useEffect(() => {
    if (isDone) {
      finish();
    }
  }, [isDone]);

  const reportFailure = useEffectEvent(() => {
    tracer.stop(`error,${by}`);
    mixpanelTrackEvent(MIXPANEL_PROPERTY.PAYMENT_ERROR, {
      payment_method: getMethod(),
      error_msg: getShortError(actor.getSnapshot().context.errorDetails),
      order_id: getOrderState(store.getState()).orderId,
    });
  });
  useEffect(() => {
    if (hasFailed) {
      reportFailure();
    }
  }, [hasFailed]);

  const startFulfilment = useEffectEvent(() =>
    fulfilmentTracer.start({
      delivery: getDeliveryName(getOrderState(store.getState()).delivery),
    }),
  );
  const stopFulfilment = useEffectEvent(() => {
    fulfilmentTracer.put('payment', getPaidMethod(actor.getSnapshot().context.paidOrder));
    fulfilmentTracer.stop(`success,${by}`);
  });
  useEffect(() => {
    if (!isFulfilling) {
      return;
    }
    startFulfilment();
    return () => stopFulfilment();
  }, [isFulfilling]);
};
