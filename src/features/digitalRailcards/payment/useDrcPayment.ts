/*
 * Runs the payment for a digital railcard as a state machine, and hands the screen its state, the
 * mode of the dialog and the functions that pay. The machine decides the order of the steps; the
 * asynchronous work is provided to it as services that draw on the store, the card form and the
 * wallet tokens. Sign-out, a new day, the chosen means and the verdict of Pay360 reach it as
 * events. A payment starts only while the machine is idle and the railcard is created, and the
 * reminder choice is sent just before.
 */
import { useActorRef, useSelector as useMachine } from '@xstate/react';
import { useCallback, useEffect, useRef } from 'react';
import { type ActorRefFrom, fromPromise } from 'xstate';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import type { CardFormHandle } from '@/features/payment/card/cardFormValues';
import { takeCardVerdict } from '@/features/payment/card/cardVerdict';
import { getCardToSave } from '@/features/payment/card/chosenCard';
import { usePay360 } from '@/features/payment/card/usePay360';
import { usePay360Tokens } from '@/features/payment/card/usePay360Tokens';
import type { PaymentModalMode } from '@/features/payment/PaymentModal';
import { getSavedCards } from '@/features/payment/saved/savedMeans';
import { usePaymentMerchant } from '@/features/payment/wallets/usePaymentMerchant';
import { useWalletTokens } from '@/features/payment/wallets/useWalletTokens';
import type { wallets } from '@/features/payment/wallets/walletPayments';
import { leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { shouldLogPay360Error } from '@/model/order/pay360Errors';
import type { Pay360Event } from '@/platform/payments/pay360';
import { holdScreen } from '@/services/openForms';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { devMessages } from '@/services/settings/useDevMessages';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { store } from '@/store/handle';
import { getDRC } from '../digitalRailcardsSlice';
import { createDrc } from './createDrc';
import { drcPaymentMachine } from './drcPaymentMachine';
import type { DrcServiceInput } from './drcPaymentMachineSetup';
import * as services from './paymentServices';
import { isMadeToday } from './purchaseOutcome';
import { putDRCRenewal } from './requests';

/**
 * Turns a plain function into a promise actor. XState aborts the signal when the actor is stopped,
 * for instance because the machine leaves the state that invoked it, so a service can give up
 * waiting.
 */
const service = <Result>(run: (input: DrcServiceInput, signal: AbortSignal) => Promise<Result>) =>
  fromPromise<Result, DrcServiceInput>(({ input, signal }) => run(input, signal));

/**
 * Errors that `shouldLogPay360Error` turns down are dropped. The others are captured with the
 * amount that the slice holds at that moment.
 */
const reportFailure = ({ error, isCardTokenPayment }: Pay360Event) => {
  if (shouldLogPay360Error(error)) {
    captureMessage(`Pay360 Mobile SDK Error DRC: "${error}".`, {
      level: 'error',
      extra: { amount: getDRC(store.getState()).railcardAmount, isCardTokenPayment },
    });
  }
};

/**
 * The keys are the wallet names that the screen passes to `payByWallet`. `as const` keeps the
 * literal types that the machine's events need.
 */
const walletEvents = {
  payPal: 'payWithPayPal',
  applePay: 'payWithApplePay',
  googlePay: 'payWithGooglePay',
} as const;

/** By now the store may have forgotten which railcard it was, as another customer has signed in. */
const leave = () => leavePaymentAttempt({ kind: 'railcard' });

/**
 * Reads the store when the service runs, not the session of the last render. After a sign-out
 * `createDrc` is therefore not called, and the service rejects.
 */
const getOwnCustomerId = () => {
  const customerId = getCustomerId(store.getState());
  if (!customerId) {
    throw new Error('Only customers can buy a railcard.');
  }
  return customerId;
};

/** Everything that the payment screen does, from making the railcard to its confirmation. */
export const useDrcPayment = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const cardForm = useRef<CardFormHandle>(null);
  const cardTokens = usePay360Tokens(customerId);
  const walletTokens = useWalletTokens(services.railcardWallets);
  const summaryItemWithLabel =
    usePaymentMerchant() ?? formatMessage('drc.payment.nativePayment.summary');

  // `usePay360` wants its callback before the actor exists, while the actor's services need
  // `pay360`. The ref breaks this circle: an effect fills it after the first render, and a verdict
  // that comes earlier is ignored.
  const actorRef = useRef<ActorRefFrom<typeof drcPaymentMachine>>(null);
  const onPaymentSuccess = useCallback((event: Pay360Event) => {
    if (actorRef.current) {
      takeCardVerdict(event, actorRef.current, reportFailure);
    }
  }, []);
  const pay360 = usePay360({ onPaymentSuccess });

  // One service for all wallets, differing only by name. It ignores the machine's input, as the
  // tokens and the label come from the render.
  const wallet = (name: keyof typeof wallets) =>
    service((_input, signal) =>
      services.payByWallet(name, signal, { tokens: walletTokens, summaryItemWithLabel }),
    );

  // The machine's services are those of the latest render.
  const actor = useActorRef(
    drcPaymentMachine.provide({
      actions: { leavePaymentAttempt: leave },
      actors: {
        createDrc: service(async (_input, signal) => createDrc(getOwnCustomerId(), signal)),
        validateDrc: service(services.validateDrc),
        loadSavedCards: service(async () => ({
          savedCards: await getSavedCards(getCustomerId(store.getState())),
        })),
        validatePayment: service(services.validatePayment),
        validateFailedPayment: service(services.validateFailedPayment),
        payByCard: service((input, signal) =>
          services.payByCard(input, signal, {
            ...cardTokens,
            pay360,
            // A function, so that the values are those at the time of the call; they are undefined
            // while no card form is mounted.
            getCardForm: () => cardForm.current?.values,
            // Lets a running service send the machine an event of its own, apart from its result.
            onCardMissing: () => actorRef.current?.send({ type: 'selectedCardError' }),
          }),
        ),
        findCardPayment: service(services.findCardPayment),
        fulfilCardPayment: service(services.fulfilCardPayment),
        checkRailcardStatus: service(services.checkRailcardStatus),
        payByPayPal: wallet('payPal'),
        payByApplePay: wallet('applePay'),
        payByGooglePay: wallet('googlePay'),
      },
    }),
    { input: { isRenewing: getDRC(store.getState()).orderDRCDetails.isRenewing } },
  );
  // Selects the whole snapshot, so the hook renders on every change of it; `matches` and `hasTag`
  // below depend on that.
  const state = useMachine(actor, (latest) => latest);

  // The cleanup leaves the attempt when the screen goes away, with the same function that the
  // machine calls as its action.
  useEffect(() => {
    actorRef.current = actor;
    return leave;
  }, [actor]);

  // The event is sent in whatever state the machine is, even during a payment; what follows is up
  // to the machine.
  useEffect(() => {
    if (!customerId) {
      actor.send({ type: 'userLoggedOut' });
    }
  }, [actor, customerId]);

  // Without a redraw of its own the screen could stand open past midnight and still offer the
  // railcard of the day before.
  useRedrawAfterAMinute();
  // Only a railcard that nobody is paying yet goes out of date. One made at 23:59 does so at the
  // first render after midnight, whereas a payment begun before then is not disturbed.
  const isOutdated = state.matches({ payment: 'idle', drc: 'created' }) && !isMadeToday();
  useEffect(() => {
    if (isOutdated) {
      actor.send({ type: 'dayPassed' });
    }
  }, [actor, isOutdated]);

  // Asks the actor itself, because `state` is only as new as the last render. A second quick press
  // thus sees where the first has taken the machine.
  const isReady = () => actor.getSnapshot().matches({ payment: 'idle', drc: 'created' });

  // Nothing waits for the answer, so a failed request leaves only a developer message. Without a
  // customer or a railcard nothing is sent.
  const sendReminderChoice = (isReminded: boolean) => {
    const { railcardId } = getDRC(store.getState());
    if (customerId && railcardId !== undefined) {
      // The purchase counts, not the reminder.
      putDRCRenewal(customerId, railcardId, isReminded).catch(() =>
        devMessages.sendDevMessage('*ERROR* putDRCRenewal Reminder'),
      );
    }
  };

  // The order is the precedence: a state tagged both 'error' and 'loading' gives 'error'. The two
  // loading tags share one mode.
  const getMode = (): PaymentModalMode | undefined =>
    (['error', 'fulfilling'] as const).find((tag) => state.hasTag(tag)) ??
    (state.hasTag('loading') || state.hasTag('loadingPay360') ? 'loading' : undefined);

  const mode = getMode();
  const isBusy = mode !== undefined;
  // Left now, the payment would end without a word.
  useEffect(() => (isBusy ? holdScreen() : undefined), [isBusy]);

  return {
    state,
    send: actor.send,
    cardForm,
    walletTokens,
    /** What the dialog shows; undefined while it is closed. */
    mode,
    payByWallet: (name: keyof typeof wallets, isReminded: boolean) => {
      if (isReady()) {
        // Goes before the event, as it needs the railcard id, which is cleared from the slice once
        // a purchase is forgotten.
        sendReminderChoice(isReminded);
        actor.send({ type: walletEvents[name] });
      }
    },
    payByCard: (isReminded: boolean) => {
      const form = cardForm.current;
      // Without saved cards in use, the customer is entering a new card in the form.
      const isNew = !actor.getSnapshot().context.savedCardsEnabled;
      if (isNew) {
        // Happens even if no payment can start. The check below asks the form for its validity and
        // does not wait for this call.
        form?.handleSubmit();
      }
      // A saved card needs no form. For a new card a missing form counts as invalid, since
      // `form?.isValid` is then undefined.
      if (isReady() && (!isNew || form?.isValid)) {
        sendReminderChoice(isReminded);
        // Stays undefined when a saved card pays, as there is nothing new to save.
        const cardToSave = isNew && form ? getCardToSave(form.values) : undefined;
        const event = { type: 'payWithCard', data: { cardToSave } } as const;
        devMessages.sendDevMessage(
          `pay DRC with ${isNew ? 'card' : 'saved card'}\n${JSON.stringify(event)}`,
        );
        actor.send(event);
      }
    },
  };
};
