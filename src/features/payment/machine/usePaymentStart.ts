import { type RefObject, useEffect, useRef, useState } from 'react';
import { FulfilmentType } from '@/config/orders';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useOrder } from '@/features/order/useOrder';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';
import type { usePerfTracing } from '@/services/telemetry/usePerfTracing';
import type { CardFormHandle } from '../card/cardFormValues';
import { getCardToSave } from '../card/chosenCard';
import { isDuplicatePurchase } from '../confirmation/duplicatePurchase';
import { getDeliveryName } from './deliveryName';
import type { CardPaymentStart } from './paymentMachineEvents';
import { isProduction } from './paymentValidation';
import type { PaymentActor } from './usePaymentMachine';

export type PaymentAction =
  'payWithPayPal' | 'payWithApplePay' | 'payWithGooglePay' | 'payWithBankCard' | 'payWithVouchers';

/** The names of the means of payment in reports. */
const methods: Readonly<Record<PaymentAction, { trace: string; event: string }>> = {
  payWithPayPal: { trace: 'paypal', event: 'paypal' },
  payWithApplePay: { trace: 'applepay', event: 'applePay' },
  payWithGooglePay: { trace: 'googlepay', event: 'googlePay' },
  payWithBankCard: { trace: 'card', event: 'card' },
  payWithVouchers: { trace: 'vouchers', event: 'vouchers' },
};

const DIALOG_CLOSING_MS = 700;

interface Start {
  readonly actor: PaymentActor;
  readonly cardForm: RefObject<CardFormHandle | null>;
  readonly tracer: ReturnType<typeof usePerfTracing>;
}

/** What the pay buttons do; a purchase that looks like a repeat is asked about first. */
export const usePaymentStart = ({ actor, cardForm, tracer }: Start) => {
  const { orderId, deviceToken, totalPrice, trips, delivery } = useOrder();
  const [isDuplicateShown, setIsDuplicateShown] = useState(false);
  const action = useRef<PaymentAction>(undefined);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  const payWithCard = () => {
    const order = {
      deviceToken: deviceToken ?? '',
      id: orderId ?? '0',
      isProduction,
      fulfilmentMethod: delivery?.fulfilmentMethod ?? FulfilmentType.E_TICKET,
    };
    const send = (card: Pick<CardPaymentStart['data'], 'cardToSave'>) =>
      actor.send({ type: 'payWithCard', data: { amountCard: totalPrice, order, ...card } });
    if (actor.getSnapshot().context.savedCardsEnabled) {
      send({});
      return;
    }
    cardForm.current?.handleSubmit();
    if (cardForm.current?.isValid) {
      send({ cardToSave: getCardToSave(cardForm.current.values) });
    }
  };

  const send: Readonly<Record<PaymentAction, () => void>> = {
    payWithPayPal: () => actor.send({ type: 'payWithPayPal', amountPayPal: totalPrice }),
    payWithApplePay: () => actor.send({ type: 'payWithApplePay', amountApplePay: totalPrice }),
    payWithGooglePay: () => actor.send({ type: 'payWithGooglePay', amountGooglePay: totalPrice }),
    payWithBankCard: payWithCard,
    payWithVouchers: () => actor.send({ type: 'payWithVouchers' }),
  };

  const start = (chosen: PaymentAction) => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.PAYMENT_PROCESSING, {
      payment_method: methods[chosen].event,
      eVouchers: actor.getSnapshot().context.vouchersEnabled,
      order_id: orderId,
    });
    action.current = chosen;
    tracer.start({
      TotalPrice: totalPrice / 100,
      delivery: getDeliveryName(delivery),
      method: methods[chosen].trace,
    });
    send[chosen]();
  };

  return {
    isDuplicateShown,
    pay: (chosen: PaymentAction) => {
      if (!actor.getSnapshot().matches({ payment: 'idle' })) {
        return;
      }
      clearTimeout(closing.current);
      action.current = chosen;
      if (isDuplicatePurchase(trips)) {
        setIsDuplicateShown(true);
      } else {
        start(chosen);
      }
    },
    closeDuplicate: () => setIsDuplicateShown(false),
    payDuplicate: () => {
      setIsDuplicateShown(false);
      // The next dialog must not open while this one closes.
      closing.current = setTimeout(
        () => action.current && start(action.current),
        DIALOG_CLOSING_MS,
      );
    },
    getMethod: () => (action.current ? methods[action.current].event : ''),
  };
};
