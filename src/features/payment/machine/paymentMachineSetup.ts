import { assign, cancel, fromPromise, raise, setup } from 'xstate';
import { FulfilmentType } from '@/config/orders';
import type { PaymentValidation } from '@/config/payments';
import { getOrderState } from '@/features/order/orderSlice';
import { leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { Order } from '@/model/order/Order';
import { store } from '@/store/handle';
import type { StoredPaymentCard } from '../saved/StoredPaymentCard';
import { noCards, selectSavedCard, toggleSavedCards } from '../saved/savedCardChoice';
import type { Voucher } from '../vouchers/Voucher';
import { getVoucherShare } from '../vouchers/voucherShare';
import type {
  PaymentContext,
  PaymentErrorDetails,
  PaymentEvent,
  PaymentStart,
  StartedPayment,
} from './paymentMachineEvents';

const noVouchers = { vouchers: [], voucherAmount: 0, vouchersEnabled: false } as const;

const noMeans = { ...noCards, ...noVouchers } as const;

export const initialContext: PaymentContext = {
  ...noMeans,
  payment: { means: 'card', totalPrice: 0, voucherAmount: 0 },
  order: {
    deviceToken: '',
    id: '0',
    isProduction: false,
    fulfilmentMethod: FulfilmentType.E_TICKET,
  },
  fulfilRetryCount: 0,
  errorDetails: null,
  paidOrder: new Order(),
};

export interface ServiceInput {
  readonly context: PaymentContext;
  /** The event that has led to the service. */
  readonly event: PaymentEvent;
}

/** What a look at the order says before anything is sent. */
export interface PaymentCheck {
  /** How a payment for it stands. */
  readonly status?: PaymentValidation;
  /** Set if it is paid already. */
  readonly paidOrder?: Order;
  /** The customer has been told why, and decides anew. */
  readonly isCalledOff?: boolean;
}

/** The payment screen provides the services. */
const service = <Result>() =>
  fromPromise<Result, ServiceInput>(() => Promise.reject(new Error('The service is missing.')));

const getAmount = (event: PaymentStart, { voucherAmount }: PaymentContext): StartedPayment => {
  switch (event.type) {
    case 'payWithCard':
      return { means: 'card', totalPrice: event.data.amountCard, voucherAmount };
    case 'payWithPayPal':
      return { means: 'payPal', totalPrice: event.amountPayPal, voucherAmount };
    case 'payWithApplePay':
      return { means: 'applePay', totalPrice: event.amountApplePay, voucherAmount };
    case 'payWithGooglePay':
      return { means: 'googlePay', totalPrice: event.amountGooglePay, voucherAmount };
    case 'payWithVouchers':
      // The amount may be out of date while the customer edits it.
      return {
        means: 'vouchers',
        totalPrice: getOrderState(store.getState()).totalPrice,
        voucherAmount,
      };
  }
};

const isPaymentStart = (event: PaymentEvent): event is PaymentStart =>
  event.type.startsWith('payWith');

/** The machine's types, actors and actions. Its states are in `paymentMachine.ts`. */
export const payment = setup({
  types: {
    context: {} as PaymentContext,
    events: {} as PaymentEvent,
    tags: {} as
      | 'loading'
      | 'loadingPay360'
      | 'fulfilling'
      | 'done'
      | 'error'
      | 'loadingPaymentOptions',
  },
  actors: {
    releasePreAuthVouchers: service<void>(),
    validatePayment: service<PaymentCheck>(),
    payByCard: service<void>(),
    findCardPayment: service<void>(),
    validateFailedPayment: service<PaymentErrorDetails>(),
    fulfilCardPayment: service<void>(),
    payByPayPal: service<void>(),
    payByApplePay: service<void>(),
    payByGooglePay: service<void>(),
    payByVouchers: service<void>(),
    checkOrderFulfilment: service<Order>(),
    loadSavedCards: service<StoredPaymentCard[]>(),
    loadVouchers: service<Voucher[]>(),
  },
  delays: {
    FULFILMENT_DELAY: () => paymentTimes.orderRead,
    FULFILMENT_SERVICE_RETRY_DELAY: () => paymentTimes.fulfilmentRetry,
    FULFILMENT_OVERDUE_DELAY: () => paymentTimes.overdue,
  },
  guards: {
    hasVoucherEnabled: ({ context }) => context.vouchersEnabled,
  },
  actions: {
    assignPayment: assign(({ context, event }) => {
      if (!isPaymentStart(event)) {
        return {};
      }
      const started = getAmount(event, context);
      return {
        payment: { ...started, voucherAmount: getVoucherShare(context, started.totalPrice) },
      };
    }),
    assignCardToSave: assign(({ event }) =>
      event.type === 'payWithCard' ? { cardToSave: event.data.cardToSave } : {},
    ),
    assignOrder: assign(({ event }) =>
      event.type === 'payWithCard' ? { order: event.data.order } : {},
    ),
    resetFulfilRetryCount: assign({ fulfilRetryCount: 0 }),
    countFulfilRetry: assign(({ context }) => ({
      fulfilRetryCount: context.fulfilRetryCount + 1,
    })),
    /** From here on the customer is told after a while that it takes too long. */
    startWaiting: raise(
      { type: 'fulfilmentOverdue' },
      { id: 'overdue', delay: 'FULFILMENT_OVERDUE_DELAY' },
    ),
    stopWaiting: cancel('overdue'),
    /** `event` is the failed service's, which has no type of its own here. */
    assignFailure: assign(({ event }) => ({
      errorDetails: 'error' in event ? (event.error as PaymentErrorDetails) : null,
    })),
    /** The customer may have been charged: the dialog says so instead of "not charged". */
    assignUnknownOutcome: assign(() => ({ errorDetails: new UnknownPaymentOutcome() })),
    leavePaymentAttempt: () => leavePaymentAttempt(),
    assignSelectedSavedCard: assign(({ context, event }) =>
      event.type === 'changeSavedCard'
        ? selectSavedCard(context.selectedSavedCardId, event.savedCardId)
        : {},
    ),
    assignCVV: assign(({ event }) => (event.type === 'updateCVV' ? { cvv: event.cvv } : {})),
    toggleSavedCardsEnabled: assign(({ context }) => toggleSavedCards(context.savedCardsEnabled)),
    assignVoucherAmount: assign(({ event }) => {
      if (event.type !== 'updateVoucherAmount' && event.type !== 'submitVoucherAmount') {
        return {};
      }
      const voucherAmount = Number.parseInt(`${event.data}`, 10);
      return {
        voucherAmount,
        vouchersEnabled: voucherAmount > 0,
        selectedSavedCardId: '',
        cvv: '',
      };
    }),
    /** The screen then proposes an amount, unless none are left. */
    assignVouchers: assign(({ event }) =>
      event.type === 'vouchersChanged'
        ? { vouchers: event.data, ...(event.data.length === 0 && noVouchers) }
        : {},
    ),
    toggleVoucherEnabled: assign(({ context }) => ({ vouchersEnabled: !context.vouchersEnabled })),
    resetSavedCardsAndVouchers: assign(noMeans),
  },
});
