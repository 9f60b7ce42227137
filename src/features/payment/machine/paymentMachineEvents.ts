import type { PaymentValidation } from '@/config/payments';
import type { PaymentMeans } from '@/features/paymentAttempt/storedAttempts';
import type { Order } from '@/model/order/Order';
import type { Pay360Event } from '@/platform/payments/pay360';
import type { StoredPaymentCard } from '../saved/StoredPaymentCard';
import type { Voucher } from '../vouchers/Voucher';

/** The order that a card pays. */
export interface CardOrder {
  readonly deviceToken: string;
  readonly id: string;
  readonly isProduction: boolean;
  /** A `FulfilmentType`. */
  readonly fulfilmentMethod: string;
}

/** What the customer asked for by pressing a pay button. Amounts are in pence. */
export interface StartedPayment {
  readonly means: PaymentMeans;
  readonly totalPrice: number;
  /** The part that eVouchers pay. */
  readonly voucherAmount: number;
}

/** Why a payment has failed: what the service failed with, or the result of a validation. */
export interface PaymentErrorDetails {
  readonly status?: PaymentValidation;
  readonly code?: string;
  readonly message?: string;
}

export interface PaymentContext {
  readonly payment: StartedPayment;
  readonly order: CardOrder;
  /** The new card that is saved once it has paid; absent when a saved card pays. */
  readonly cardToSave?: StoredPaymentCard;
  /** The security code of the selected saved card. */
  readonly cvv: string;
  readonly fulfilRetryCount: number;
  readonly errorDetails: PaymentErrorDetails | null;
  readonly paidOrder: Order;
  readonly savedCards: readonly StoredPaymentCard[];
  /** Whether the customer pays with a saved card instead of a new one. */
  readonly savedCardsEnabled: boolean;
  readonly selectedSavedCardId: string;
  readonly vouchers: readonly Voucher[];
  /** In pence. */
  readonly voucherAmount: number;
  readonly vouchersEnabled: boolean;
}

export interface CardPaymentStart {
  readonly type: 'payWithCard';
  readonly data: {
    /** The order's total in pence, as in the other events. */
    readonly amountCard: number;
    readonly cardToSave?: StoredPaymentCard;
    readonly order: CardOrder;
  };
}

export type PaymentStart =
  | CardPaymentStart
  | { readonly type: 'payWithPayPal'; readonly amountPayPal: number }
  | { readonly type: 'payWithApplePay'; readonly amountApplePay: number }
  | { readonly type: 'payWithGooglePay'; readonly amountGooglePay: number }
  /** The eVouchers pay everything. */
  | { readonly type: 'payWithVouchers' };

export interface CardSuccess {
  readonly type: 'cardSuccess';
  readonly data: Pick<
    Pay360Event,
    | 'amount'
    | 'cardScheme'
    | 'cardToken'
    | 'cardType'
    | 'isCardTokenPayment'
    | 'merchantRef'
    | 'transactionId'
    | 'transactionDateTime'
  >;
}

export type PaymentEvent =
  | PaymentStart
  | CardSuccess
  | { readonly type: 'cardFailure' }
  | { readonly type: 'selectedCardError' }
  | { readonly type: 'errorDismiss' }
  | { readonly type: 'fulfilmentOverdue' }
  | { readonly type: 'changeSavedCard'; readonly savedCardId: string }
  | { readonly type: 'updateCVV'; readonly cvv: string }
  | { readonly type: 'toggleSavedCards' }
  /** In pence, as is `submitVoucherAmount`, whose amount is a text. */
  | { readonly type: 'updateVoucherAmount'; readonly data: number }
  | { readonly type: 'toggleVouchers' }
  | { readonly type: 'vouchersChanged'; readonly data: readonly Voucher[] }
  | { readonly type: 'editVoucherAmount' }
  | { readonly type: 'submitVoucherAmount'; readonly data: string }
  | { readonly type: 'userLoggedIn' }
  | { readonly type: 'userLoggedOut' };
