import { useSelector as useMachine } from '@xstate/react';
import { useEffect, useRef } from 'react';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { useOrder } from '@/features/order/useOrder';
import { usePerfTracing } from '@/services/telemetry/usePerfTracing';
import type { CardFormHandle } from './card/cardFormValues';
import { usePaymentCustomer } from './machine/usePaymentCustomer';
import { usePaymentEnd } from './machine/usePaymentEnd';
import { usePaymentMachine } from './machine/usePaymentMachine';
import { usePaymentStart } from './machine/usePaymentStart';
import type { PaymentModalMode } from './PaymentModal';

/** Everything that the payment screen does, from its buttons to the paid order. */
export const usePlanPayment = (extras: OrderExtras) => {
  const cardForm = useRef<CardFormHandle>(null);
  const tracer = usePerfTracing('payment');
  const { actor, walletTokens } = usePaymentMachine(cardForm, extras);
  const state = useMachine(actor, (latest) => latest);
  const { isDuplicateShown, getMethod, ...start } = usePaymentStart({ actor, cardForm, tracer });
  usePaymentEnd({ actor, tracer, getMethod });
  usePaymentCustomer(actor);

  const { totalPrice } = useOrder();
  const { vouchers } = state.context;
  useEffect(() => {
    if (vouchers.length > 0) {
      const balance = vouchers.reduce((sum, { amount }) => sum + amount, 0);
      actor.send({ type: 'updateVoucherAmount', data: Math.min(totalPrice, balance) });
    }
  }, [actor, vouchers, totalPrice]);

  const getMode = (): PaymentModalMode | undefined => {
    if (isDuplicateShown) {
      return 'duplicate';
    }
    const isLoading = state.hasTag('loading') || state.hasTag('loadingPay360');
    return (
      (['error', 'fulfilling'] as const).find((tag) => state.hasTag(tag)) ??
      (isLoading ? 'loading' : undefined)
    );
  };

  return {
    ...start,
    cardForm,
    walletTokens,
    state,
    send: actor.send,
    /** What the dialog shows; undefined while it is closed. */
    mode: getMode(),
    /** The order is looked at before anything is sent. */
    isPreparing: state.matches({ payment: 'validatingPayment' }),
  };
};

export type PlanPaymentState = ReturnType<typeof usePlanPayment>;
