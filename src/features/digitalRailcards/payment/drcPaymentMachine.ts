import { assign } from 'xstate';
import { PaymentValidation } from '@/config/payments';
import { takeOverSavedCards } from '@/features/payment/saved/savedCardChoice';
import { isCancellation } from '@/features/payment/wallets/walletCharge';
import { isFinalFailure } from './createDrc';
import { createContext, type DrcPaymentContext, drcPayment } from './drcPaymentMachineSetup';

const MAX_CREATIONS = 3;
const MAX_FULFILMENT_RETRIES = 5;
const { NO_PAYMENT, PAYMENT_EXISTS } = PaymentValidation;

type Context = { readonly context: DrcPaymentContext };

const failWithUnknownOutcome = { target: 'error', actions: 'assignUnknownOutcome' } as const;
const fulfil = {
  target: 'fulfilingCardPayment',
  actions: ['resetFulfilRetryCount', 'startWaiting'],
} as const;
const awaitRailcard = { target: 'awaitingActiveRailcard', actions: 'startWaiting' } as const;
const tooLate = { fulfilmentOverdue: failWithUnknownOutcome };

/** Makes the railcard, or goes on with the one that was made for the same order. */
const drc = drcPayment.createStateConfig({
  initial: 'creatingDrc',
  states: {
    creatingDrc: {
      tags: 'creating',
      invoke: {
        src: 'createDrc',
        input: ({ context, event }) => ({ context, event }),
        onDone: [
          { guard: ({ event }) => event.output.isBought, target: 'bought' },
          { target: 'awaitingValidation' },
        ],
        onError: [
          {
            guard: ({ event }) => isFinalFailure(event.error),
            target: 'error',
            actions: assign(({ event }) => ({ creationFailure: event.error })),
          },
          { target: 'awaitingValidation' },
        ],
      },
    },
    awaitingValidation: {
      tags: 'creating',
      entry: assign(({ context }) => ({ retryCount: context.retryCount + 1 })),
      after: { VALIDATE_DRC_DELAY: 'validating' },
    },
    validating: {
      tags: 'creating',
      invoke: {
        src: 'validateDrc',
        input: ({ context, event }) => ({ context, event }),
        onDone: {
          target: 'created',
          actions: assign(({ event }) => ({ railcard: event.output.railcard })),
        },
        onError: [
          { guard: ({ context }) => context.retryCount < MAX_CREATIONS, target: 'creatingDrc' },
          { target: 'error' },
        ],
      },
    },
    created: {
      on: { dayPassed: { target: 'creatingDrc', actions: assign({ retryCount: 0 }) } },
    },
    /** Nothing is to be paid, and another screen opens: an earlier payment has turned up, for example. */
    bought: { tags: 'creating' },
    error: {},
  },
});

const savedCards = drcPayment.createStateConfig({
  initial: 'loading',
  states: {
    loading: {
      tags: 'loadingPaymentOptions',
      invoke: {
        src: 'loadSavedCards',
        input: ({ context, event }) => ({ context, event }),
        onDone: {
          target: 'ready',
          actions: assign(({ event }) => takeOverSavedCards(event.output.savedCards)),
        },
        onError: 'error',
      },
    },
    ready: {
      on: {
        changeSavedCard: { actions: 'assignSelectedSavedCard' },
        updateCVV: { actions: 'assignCVV' },
        toggleSavedCards: { actions: 'toggleSavedCardsEnabled' },
      },
    },
    error: {},
  },
  on: { userLoggedOut: { target: '.error', actions: 'forgetCards' } },
});

const start = { target: 'validatingPayment', actions: 'assignMeans' } as const;

const idle = drcPayment.createStateConfig({
  on: {
    payWithPayPal: start,
    payWithApplePay: start,
    payWithGooglePay: start,
    payWithCard: { ...start, actions: ['assignMeans', 'assignCardToSave'] },
  },
});

const payWith = (means: DrcPaymentContext['means'], target: string) => ({
  guard: ({ context }: Context) => context.means === means,
  target,
});

/** Looks for an earlier payment, by whatever means, before anything is charged. */
const validatingPayment = drcPayment.createStateConfig({
  tags: 'loadingPay360',
  invoke: {
    src: 'validatePayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: [
      { guard: ({ event }) => event.output.isOver === true, ...awaitRailcard },
      { guard: ({ event }) => event.output.status === PAYMENT_EXISTS, ...fulfil },
      { guard: ({ event }) => event.output.status === NO_PAYMENT, target: 'choosingMeans' },
      { target: 'error', actions: assign(({ event }) => ({ errorDetails: event.output })) },
    ],
    onError: { target: 'error', actions: 'assignErrorDetails' },
  },
});

const choosingMeans = drcPayment.createStateConfig({
  always: [
    payWith('payPal', 'payingWithPayPal'),
    payWith('applePay', 'payingWithApplePay'),
    payWith('googlePay', 'payingWithGooglePay'),
    { target: 'payingWithCard' },
  ],
});

const payingWith = (src: 'payByPayPal' | 'payByApplePay' | 'payByGooglePay') =>
  drcPayment.createStateConfig({
    tags: 'loading',
    invoke: {
      src,
      input: ({ context, event }) => ({ context, event }),
      onDone: awaitRailcard,
      onError: [
        { guard: ({ event }) => isCancellation(event.error), target: 'idle' },
        { target: 'error', actions: 'assignErrorDetails' },
      ],
    },
  });

const payingWithCard = drcPayment.createStateConfig({
  tags: 'loadingPay360',
  invoke: {
    src: 'payByCard',
    input: ({ context, event }) => ({ context, event }),
    onDone: 'awaitingCardResult',
    onError: 'validatingCardPaymentError',
  },
  on: { selectedCardError: { target: 'error', actions: assign({ errorDetails: null }) } },
});

/** The provider's verdict is an event. If it gets lost, the back end knows of the charge. */
const awaitingCardResult = drcPayment.createStateConfig({
  tags: 'loadingPay360',
  invoke: {
    src: 'findCardPayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: fulfil,
    onError: failWithUnknownOutcome,
  },
  on: { cardSuccess: fulfil, cardFailure: 'validatingCardPaymentError' },
});

const validatingCardPaymentError = drcPayment.createStateConfig({
  tags: 'loadingPay360',
  invoke: {
    src: 'validateFailedPayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: [
      { guard: ({ event }) => event.output.status === PAYMENT_EXISTS, ...fulfil },
      { target: 'error', actions: assign(({ event }) => ({ errorDetails: event.output })) },
    ],
    onError: failWithUnknownOutcome,
  },
});

const fulfilingCardPayment = drcPayment.createStateConfig({
  tags: 'fulfilling',
  invoke: {
    src: 'fulfilCardPayment',
    input: ({ context, event }) => ({ context, event }),
    onDone: 'awaitingActiveRailcard',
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

const retryingFulfilingCardPayment = drcPayment.createStateConfig({
  tags: 'fulfilling',
  entry: assign(({ context }) => ({ fulfilRetryCount: context.fulfilRetryCount + 1 })),
  after: { FULFILMENT_SERVICE_RETRY_DELAY: 'fulfilingCardPayment' },
  on: tooLate,
});

const awaitingActiveRailcard = drcPayment.createStateConfig({
  tags: 'fulfilling',
  invoke: {
    src: 'checkRailcardStatus',
    input: ({ context, event }) => ({ context, event }),
    onDone: 'done',
    onError: 'pendingRailcard',
  },
  on: tooLate,
});

const pendingRailcard = drcPayment.createStateConfig({
  tags: 'fulfilling',
  after: { FULFILLMENT_DELAY: 'awaitingActiveRailcard' },
  on: tooLate,
});

/** Whatever has not been settled by now is found out behind the screens. */
const error = drcPayment.createStateConfig({
  tags: 'error',
  entry: ['stopWaiting', 'leavePaymentAttempt'],
  on: { errorDismiss: 'idle' },
});

/** Buys or renews one railcard. */
export const drcPaymentMachine = drcPayment.createMachine({
  id: 'drcPaymentMachine',
  context: ({ input }) => createContext(input.isRenewing),
  type: 'parallel',
  states: {
    drc,
    savedCards,
    payment: {
      initial: 'idle',
      states: {
        idle,
        validatingPayment,
        choosingMeans,
        payingWithPayPal: payingWith('payByPayPal'),
        payingWithApplePay: payingWith('payByApplePay'),
        payingWithGooglePay: payingWith('payByGooglePay'),
        payingWithCard,
        awaitingCardResult,
        validatingCardPaymentError,
        fulfilingCardPayment,
        retryingFulfilingCardPayment,
        awaitingActiveRailcard,
        pendingRailcard,
        done: { entry: 'stopWaiting' },
        error,
      },
    },
  },
});
