import { assign, cancel, fromPromise, raise, setup } from 'xstate';
import type { PaymentValidation } from '@/config/payments';
import type {
  CardSuccess,
  PaymentContext,
  PaymentErrorDetails,
} from '@/features/payment/machine/paymentMachineEvents';
import type { StoredPaymentCard } from '@/features/payment/saved/StoredPaymentCard';
import {
  noCards,
  selectSavedCard,
  toggleSavedCards,
} from '@/features/payment/saved/savedCardChoice';
import type { wallets } from '@/features/payment/wallets/walletPayments';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import type { CustomerDRC } from '../railcardRecords';

export interface DrcPaymentContext
  extends Pick<
    PaymentContext,
    | 'cardToSave'
    | 'cvv'
    | 'fulfilRetryCount'
    | 'errorDetails'
    | 'savedCards'
    | 'savedCardsEnabled'
    | 'selectedSavedCardId'
  > {
  readonly means: 'card' | keyof typeof wallets;
  readonly isRenewing: boolean;
  /** Null until it has been made. */
  readonly railcard: CustomerDRC | null;
  /** How often the back end was asked to make it. */
  readonly retryCount: number;
  /** Why it could not be made. */
  readonly creationFailure?: unknown;
}

export const createContext = (isRenewing: boolean): DrcPaymentContext => ({
  ...noCards,
  means: 'card',
  fulfilRetryCount: 0,
  isRenewing,
  railcard: null,
  retryCount: 0,
  errorDetails: null,
});

export type DrcPaymentEvent =
  | { readonly type: 'payWithPayPal' }
  | { readonly type: 'payWithApplePay' }
  | { readonly type: 'payWithGooglePay' }
  | { readonly type: 'payWithCard'; readonly data: Pick<DrcPaymentContext, 'cardToSave'> }
  | { readonly type: 'selectedCardError' }
  | CardSuccess
  | { readonly type: 'cardFailure' }
  | { readonly type: 'errorDismiss' }
  | { readonly type: 'fulfilmentOverdue' }
  /** The railcard was made on an earlier day, whose end date it would have. */
  | { readonly type: 'dayPassed' }
  | { readonly type: 'changeSavedCard'; readonly savedCardId: string }
  | { readonly type: 'updateCVV'; readonly cvv: string }
  | { readonly type: 'toggleSavedCards' }
  | { readonly type: 'userLoggedOut' };

export interface DrcServiceInput {
  readonly context: DrcPaymentContext;
  /** The event that has led to the service. */
  readonly event: DrcPaymentEvent;
}

/** What is known before anything is charged. */
export interface DrcPaymentCheck {
  readonly status?: PaymentValidation;
  /** The railcard has been issued, or never will be: nothing is to be paid. */
  readonly isOver?: boolean;
}

const meansOf: Readonly<Record<string, DrcPaymentContext['means'] | undefined>> = {
  payWithPayPal: 'payPal',
  payWithApplePay: 'applePay',
  payWithGooglePay: 'googlePay',
};

/** The payment screen provides the services. */
const service = <Result>() =>
  fromPromise<Result, DrcServiceInput>(() => Promise.reject(new Error('The service is missing.')));

/** The machine's types, services and actions. Its states are in `drcPaymentMachine.ts`. */
export const drcPayment = setup({
  types: {
    context: {} as DrcPaymentContext,
    events: {} as DrcPaymentEvent,
    input: {} as { readonly isRenewing: boolean },
    tags: {} as
      | 'creating'
      | 'loading'
      | 'loadingPay360'
      | 'fulfilling'
      | 'error'
      | 'loadingPaymentOptions',
  },
  actors: {
    createDrc: service<{ readonly isBought: boolean }>(),
    validateDrc: service<{ readonly railcard: CustomerDRC }>(),
    loadSavedCards: service<{ savedCards: StoredPaymentCard[] }>(),
    validatePayment: service<DrcPaymentCheck>(),
    validateFailedPayment: service<PaymentErrorDetails>(),
    payByCard: service<void>(),
    findCardPayment: service<void>(),
    fulfilCardPayment: service<void>(),
    checkRailcardStatus: service<void>(),
    payByPayPal: service<void>(),
    payByApplePay: service<void>(),
    payByGooglePay: service<void>(),
  },
  delays: {
    VALIDATE_DRC_DELAY: 1000,
    FULFILLMENT_DELAY: () => paymentTimes.orderRead,
    FULFILMENT_SERVICE_RETRY_DELAY: () => paymentTimes.fulfilmentRetry,
    FULFILMENT_OVERDUE_DELAY: () => paymentTimes.overdue,
  },
  actions: {
    assignMeans: assign(({ event }) => ({ means: meansOf[event.type] ?? 'card' })),
    assignCardToSave: assign(({ event }) =>
      event.type === 'payWithCard' ? { cardToSave: event.data.cardToSave } : {},
    ),
    resetFulfilRetryCount: assign({ fulfilRetryCount: 0 }),
    /** From here on the customer is told after a while that it takes too long. */
    startWaiting: raise(
      { type: 'fulfilmentOverdue' },
      { id: 'overdue', delay: 'FULFILMENT_OVERDUE_DELAY' },
    ),
    stopWaiting: cancel('overdue'),
    /** `event` is the failed service's, which has no type of its own here. */
    assignErrorDetails: assign(({ event }) => ({
      errorDetails: 'error' in event ? (event.error as PaymentErrorDetails) : null,
    })),
    /** The customer may have been charged: the dialog says so instead of "not charged". */
    assignUnknownOutcome: assign(() => ({ errorDetails: new UnknownPaymentOutcome() })),
    leavePaymentAttempt: () => {},
    assignSelectedSavedCard: assign(({ context, event }) =>
      event.type === 'changeSavedCard'
        ? selectSavedCard(context.selectedSavedCardId, event.savedCardId)
        : {},
    ),
    assignCVV: assign(({ event }) => (event.type === 'updateCVV' ? { cvv: event.cvv } : {})),
    toggleSavedCardsEnabled: assign(({ context }) => toggleSavedCards(context.savedCardsEnabled)),
    forgetCards: assign(noCards),
  },
});
