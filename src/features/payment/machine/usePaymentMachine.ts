import { useActorRef } from '@xstate/react';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { type ActorRefFrom, fromPromise } from 'xstate';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { useCheckoutAlert } from '@/features/delivery/useCheckoutAlert';
import { leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Pay360Event } from '@/platform/payments/pay360';
import { showSystemAlert } from '@/platform/systemAlert';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import type { CardFormHandle } from '../card/cardFormValues';
import { findCardPayment, fulfilCardPayment, payByCard } from '../card/cardPayment';
import { takeCardVerdict } from '../card/cardVerdict';
import { usePay360 } from '../card/usePay360';
import { usePay360Tokens } from '../card/usePay360Tokens';
import { getSavedCards, getVouchers } from '../saved/savedMeans';
import { releaseHeldVouchers } from '../vouchers/heldVouchers';
import { usePaymentMerchant } from '../wallets/usePaymentMerchant';
import { useWalletTokens } from '../wallets/useWalletTokens';
import { payByVouchers, payByWallet, wallets } from '../wallets/walletPayments';
import { paymentMachine } from './paymentMachine';
import type { ServiceInput } from './paymentMachineSetup';
import { checkOrderFulfilment, validateFailedPayment, validatePayment } from './paymentValidation';

export type PaymentActor = ActorRefFrom<typeof paymentMachine>;

const service = <Result>(run: (input: ServiceInput, signal: AbortSignal) => Promise<Result>) =>
  fromPromise<Result, ServiceInput>(({ input, signal }) => run(input, signal));

/** Runs the payment machine for as long as the screen is open. */
export const usePaymentMachine = (
  cardForm: RefObject<CardFormHandle | null>,
  extras: OrderExtras,
) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const cardTokens = usePay360Tokens(customerId);
  const walletTokens = useWalletTokens();
  const summaryItemWithLabel =
    usePaymentMerchant() ?? formatMessage('planScreen.payment.nativePayment.summary');

  const showCheckoutFailure = useCheckoutAlert();

  const actorRef = useRef<PaymentActor>(null);
  const onPaymentSuccess = useCallback((event: Pay360Event) => {
    if (actorRef.current) {
      takeCardVerdict(event, actorRef.current);
    }
  }, []);
  const pay360 = usePay360({ onPaymentSuccess });

  const wallet = (name: keyof typeof wallets) =>
    service((input, signal) =>
      payByWallet(input, signal, wallets[name], {
        clientToken: walletTokens[name],
        summaryItemWithLabel,
      }),
    );

  // The machine's services are those of the latest render.
  const actor = useActorRef(
    paymentMachine.provide({
      actors: {
        releasePreAuthVouchers: service(() => releaseHeldVouchers().catch(() => {})),
        validatePayment: service((input, signal) =>
          validatePayment(input, signal, {
            extras,
            onPriceChanged: () => showSystemAlert(formatMessage('payment.priceChanged')),
            onTripLost: showCheckoutFailure,
            onExpired: () => showSystemAlert(formatMessage('actionModal.basketExpiryModal.text')),
          }),
        ),
        payByCard: service((input, signal) =>
          payByCard(input, signal, {
            ...cardTokens,
            pay360,
            getCardForm: () => cardForm.current?.values,
            onCardMissing: () => actorRef.current?.send({ type: 'selectedCardError' }),
          }),
        ),
        findCardPayment: service(findCardPayment),
        validateFailedPayment: service(validateFailedPayment),
        fulfilCardPayment: service(fulfilCardPayment),
        payByPayPal: wallet('payPal'),
        payByApplePay: wallet('applePay'),
        payByGooglePay: wallet('googlePay'),
        payByVouchers: service(payByVouchers),
        checkOrderFulfilment: service(checkOrderFulfilment),
        loadSavedCards: service(() => getSavedCards(getCustomerId(store.getState()))),
        loadVouchers: service(() => getVouchers(getCustomerId(store.getState()))),
      },
    }),
  );

  useEffect(() => {
    actorRef.current = actor;
    return () => leavePaymentAttempt();
  }, [actor]);

  return { actor, walletTokens };
};
