import { assign } from 'xstate';
import { PaymentValidation } from '@/config/payments';
import type { PaymentMeans } from '@/features/paymentAttempt/storedAttempts';
import { takeOverSavedCards } from '../saved/savedCardChoice';
import { isCancellation } from '../wallets/walletCharge';
import { initialContext, payment } from './paymentMachineSetup';

const MAX_FULFILMENT_RETRIES = 5;
const { NO_PAYMENT, PAYMENT_EXISTS } = PaymentValidation;

const fail = { target: 'error', actions: 'assignFailure' } as const;
const failWithUnknownOutcome = { target: 'error', actions: 'assignUnknownOutcome' } as const;

const fulfil = {
  target: 'fulfilingCardPayment',
  actions: ['resetFulfilRetryCount', 'startWaiting'],
} as const;

/** The provider may tell of a charge after the app has given up waiting for it. */
const lateCharge = { cardSuccess: fulfil };
const tooLate = { fulfilmentOverdue: failWithUnknownOutcome };

const start = { target: 'validatingPayment', actions: 'assignPayment' } as const;

const idle = payment.createStateConfig({
  invoke: { src: 'releasePreAuthVouchers', input: ({ context, event }) => ({ context, event }) },
  on: {
    ...lateCharge,
    payWithGooglePay: start,
    payWithApplePay: start,
    payWithPayPal: start,
    payWithVouchers: start,
    payWithCard: {
      target: 'validatingPayment',
      actions: ['assignPayment', 'assignCardToSave', 'assignOrder'],
    },
  },
});

/** Looks at the order, and at an earlier payment for it, before anything is sent. */
const validatingPayment = payment.createStateConfig({
  invoke: {
    src: 'validatePayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: [
      {
        guard: ({ event }) => event.output.paidOrder !== undefined,
        target: 'done',
        actions: assign(({ event }) => ({ paidOrder: event.output.paidOrder })),
      },
      { guard: ({ event }) => event.output.isCalledOff === true, target: 'idle' },
      { guard: ({ event }) => event.output.status === PAYMENT_EXISTS, ...fulfil },
      { guard: ({ event }) => event.output.status === NO_PAYMENT, target: 'choosingMeans' },
      { target: 'error', actions: assign(({ event }) => ({ errorDetails: event.output })) },
    ],
    onError: fail,
  },
});

const payWith = (means: PaymentMeans, target: string) => ({
  guard: ({ context }: { context: typeof initialContext }) => context.payment.means === means,
  target,
});

const choosingMeans = payment.createStateConfig({
  always: [
    payWith('payPal', 'payingWithPayPal'),
    payWith('applePay', 'payingWithApplePay'),
    payWith('googlePay', 'payingWithGooglePay'),
    payWith('vouchers', 'payingWithVouchers'),
    { target: 'payingWithCard' },
  ],
});

const payingWith = (src: 'payByPayPal' | 'payByApplePay' | 'payByGooglePay' | 'payByVouchers') =>
  payment.createStateConfig({
    tags: 'loading',
    invoke: {
      src,
      input: ({ context, event }) => ({ context, event }),
      onDone: { target: 'loadingOrder', actions: 'startWaiting' },
      onError: [{ guard: ({ event }) => isCancellation(event.error), target: 'idle' }, fail],
    },
  });

const payingWithCard = payment.createStateConfig({
  tags: 'loading',
  invoke: {
    src: 'payByCard',
    input: ({ context, event }) => ({ context, event }),
    onDone: 'awaitingCardResult',
    onError: 'validatingCardPaymentError',
  },
  on: {
    selectedCardError: { target: 'error', actions: assign({ errorDetails: null }) },
  },
});

/** The provider's verdict is an event. If it gets lost, the back end knows of the charge. */
const awaitingCardResult = payment.createStateConfig({
  tags: 'loadingPay360',
  invoke: {
    src: 'findCardPayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: fulfil,
    onError: failWithUnknownOutcome,
  },
  on: { cardSuccess: fulfil, cardFailure: 'validatingCardPaymentError' },
});

const validatingCardPaymentError = payment.createStateConfig({
  tags: 'loadingPay360',
  invoke: {
    src: 'validateFailedPayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: [
      { guard: ({ event }) => event.output.status === PAYMENT_EXISTS, ...fulfil },
      { target: 'error', actions: assign(({ event }) => ({ errorDetails: event.output })) },
    ],
    onError: fail,
  },
});

const fulfilingCardPayment = payment.createStateConfig({
  tags: 'fulfilling',
  invoke: {
    src: 'fulfilCardPayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: 'loadingOrder',
    onError: [
      {
        guard: ({ context }) => context.fulfilRetryCount < MAX_FULFILMENT_RETRIES,
        target: 'retryingFulfilingCardPayment',
      },
      failWithUnknownOutcome,
    ],
  },
  on: tooLate,
});

const retryingFulfilingCardPayment = payment.createStateConfig({
  tags: 'fulfilling',
  entry: 'countFulfilRetry',
  after: { FULFILMENT_SERVICE_RETRY_DELAY: 'fulfilingCardPayment' },
  on: tooLate,
});

const loadingOrder = payment.createStateConfig({
  tags: 'fulfilling',
  invoke: {
    src: 'checkOrderFulfilment',
    input: ({ context, event }) => ({ context, event }),
    onDone: { target: 'done', actions: assign(({ event }) => ({ paidOrder: event.output })) },
    onError: 'fulfilingError',
  },
  on: tooLate,
});

const fulfilingError = payment.createStateConfig({
  tags: 'fulfilling',
  after: { FULFILMENT_DELAY: 'loadingOrder' },
  on: tooLate,
});

/** Whatever has not been settled by now is found out behind the screens. */
const error = payment.createStateConfig({
  tags: 'error',
  entry: ['stopWaiting', 'leavePaymentAttempt'],
  invoke: { src: 'releasePreAuthVouchers', input: ({ context, event }) => ({ context, event }) },
  on: { ...lateCharge, errorDismiss: 'idle' },
});

const savedCards = payment.createStateConfig({
  initial: 'loading',
  states: {
    loading: {
      tags: 'loadingPaymentOptions',
      invoke: {
        src: 'loadSavedCards',
        input: ({ context, event }) => ({ context, event }),
        onDone: {
          target: 'ready',
          actions: assign(({ context, event }) =>
            takeOverSavedCards(event.output, !context.vouchersEnabled),
          ),
        },
        onError: 'error',
      },
    },
    ready: {
      on: {
        changeSavedCard: { actions: 'assignSelectedSavedCard' },
        updateCVV: { actions: 'assignCVV' },
        toggleSavedCards: { actions: 'toggleSavedCardsEnabled' },
        userLoggedOut: { actions: 'resetSavedCardsAndVouchers' },
        userLoggedIn: 'loading',
      },
    },
    error: { on: { userLoggedIn: 'loading' } },
  },
});

const vouchers = payment.createStateConfig({
  initial: 'loading',
  states: {
    loading: {
      tags: 'loadingPaymentOptions',
      invoke: {
        src: 'loadVouchers',
        input: ({ context, event }) => ({ context, event }),
        onDone: { target: 'ready', actions: assign(({ event }) => ({ vouchers: event.output })) },
        onError: 'error',
      },
    },
    ready: {
      on: {
        updateVoucherAmount: { actions: 'assignVoucherAmount' },
        toggleVouchers: { actions: 'toggleVoucherEnabled' },
        vouchersChanged: { actions: 'assignVouchers' },
        editVoucherAmount: { guard: 'hasVoucherEnabled', target: 'editing' },
        userLoggedOut: { actions: 'resetSavedCardsAndVouchers' },
        userLoggedIn: 'loading',
      },
    },
    editing: {
      on: {
        submitVoucherAmount: { target: 'ready', actions: 'assignVoucherAmount' },
        toggleVouchers: { target: 'ready', actions: 'toggleVoucherEnabled' },
        vouchersChanged: { target: 'ready', actions: 'assignVouchers' },
        userLoggedOut: { actions: 'resetSavedCardsAndVouchers' },
        userLoggedIn: 'loading',
      },
    },
    error: { on: { userLoggedIn: 'loading' } },
  },
});

/** Pays for the open order, one payment at a time, until the back end reports it paid. */
export const paymentMachine = payment.createMachine({
  id: 'paymentMachine',
  context: initialContext,
  type: 'parallel',
  states: {
    payment: {
      initial: 'idle',
      states: {
        idle,
        validatingPayment,
        choosingMeans,
        payingWithGooglePay: payingWith('payByGooglePay'),
        payingWithApplePay: payingWith('payByApplePay'),
        payingWithPayPal: payingWith('payByPayPal'),
        payingWithVouchers: payingWith('payByVouchers'),
        payingWithCard,
        awaitingCardResult,
        validatingCardPaymentError,
        fulfilingCardPayment,
        retryingFulfilingCardPayment,
        loadingOrder,
        fulfilingError,
        done: { tags: 'done', entry: 'stopWaiting' },
        error,
      },
    },
    savedCards,
    vouchers,
  },
});
