import { getItemsFromOrder } from '@/features/order/ecommerce/ecommerceTickets';
import { getOrderState } from '@/features/order/orderSlice';
import { createMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { shouldLogPay360Error } from '@/model/order/pay360Errors';
import type { Pay360Event } from '@/platform/payments/pay360';
import { getCustomerId } from '@/services/session/sessionSlice';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { store } from '@/store/handle';
import type { CardSuccess, PaymentContext } from '../machine/paymentMachineEvents';
import { postSavedCard } from '../saved/savedMeans';
import { getPay360CardType } from './cardTypes';

type Saving = Pick<PaymentContext, 'cardToSave'>;

/** The machine of a payment by card. */
interface PaymentActor {
  readonly getSnapshot: () => { readonly context: Saving };
  readonly send: (event: CardSuccess | { readonly type: 'cardFailure' }) => void;
}

const saveCard = async (
  { cardToSave }: Saving,
  { cardScheme, cardType, cardToken, lastFour }: Pay360Event,
) => {
  const customerId = getCustomerId(store.getState());
  if (customerId && cardToSave) {
    const card = cardToSave.updateCardDetails({
      cardToken,
      lastFour,
      cardType: getPay360CardType(cardScheme, cardType),
      customerReference: createMerchantRef(customerId),
    });
    await postSavedCard(customerId, card);
  }
};

const reportOrder = ({ error, isCardTokenPayment }: Pay360Event) => {
  if (!shouldLogPay360Error(error)) {
    return;
  }
  const { orderId, totalPrice, trips } = getOrderState(store.getState());
  captureMessage(`Pay360 Mobile SDK Error: "${error}".`, {
    level: 'error',
    extra: { totalPrice, items: getItemsFromOrder({ trips }), orderId, isCardTokenPayment },
    tags: { orderId: `${orderId}` },
  });
};

/** Tells the payment machine what the card provider has said. */
export const takeCardVerdict = async (
  event: Pay360Event,
  actor: PaymentActor,
  report = reportOrder,
) => {
  if (!event.success) {
    setTimeout(() => actor.send({ type: 'cardFailure' }), 1);
    report(event);
    return;
  }
  if (event.saveCard) {
    // The purchase counts, not the card.
    await saveCard(actor.getSnapshot().context, event).catch(() => {});
  }
  const {
    amount,
    cardScheme,
    cardToken,
    cardType,
    isCardTokenPayment,
    merchantRef,
    transactionId,
    transactionDateTime,
  } = event;
  const data = {
    amount,
    cardScheme,
    cardToken,
    cardType,
    isCardTokenPayment,
    merchantRef,
    transactionId,
    transactionDateTime,
  };
  setTimeout(() => actor.send({ type: 'cardSuccess', data }), 1);
};
