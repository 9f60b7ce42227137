import { useEffect, useMemo, useRef } from 'react';
import { NativeEvents } from '@/config/nfc';
import type { Address } from '@/model/order/Address';
import { type Pay360Event, pay360Module, subscribeToPay360 } from '@/platform/payments/pay360';
import { parseAddressFromNullValues } from './billingAddress';

interface Pay360Request {
  readonly address?: Address | null;
  /** In pounds. */
  readonly amount: number;
  /** The provider's token for this app or customer, from `usePay360Tokens`. */
  readonly clientToken: string;
  readonly cvv: string;
  readonly email: string;
  /** MM/YY, MM/YYYY or MMYY. */
  readonly expiry: string;
  readonly installationId: string;
  readonly isProduction: boolean;
  /** The customer's reference; empty for a card that is not to be saved. */
  readonly merchantRef: string;
  readonly phone: string;
  /** The reference under which the card is charged. */
  readonly transactionRef: string;
}

export interface GuestCardPayment extends Pay360Request {
  readonly cardHoldername: string;
  readonly cardPan: string;
}

export interface SavedCardPayment extends Pay360Request {
  readonly cardToken: string;
  readonly holderName: string;
  /** The saved card's `pan`. */
  readonly lastFour: string;
}

/** MMYY */
const toProviderExpiry = (expiry: string) => {
  const [month = '', year] = expiry.split('/');
  return year === undefined ? month : `${month}${year.slice(-2)}`;
};

const listAddress = (address?: Address | null) => {
  const { line1, line2, line3, town, postCode, country } = parseAddressFromNullValues(address);
  return [line1, line2, line3, town, postCode, country] as const;
};

/**
 * Charges cards. The outcome comes only as an event, and only the screen that sent the card hears
 * of it.
 */
export const usePay360 = ({
  onPaymentSuccess,
}: {
  /** Called for failures, too. */
  readonly onPaymentSuccess: (event: Pay360Event) => void;
}) => {
  const sentRef = useRef<string>(undefined);

  useEffect(
    () =>
      subscribeToPay360((event) => {
        // A failure may come without the reference; the screen asks the back end about it anyway.
        const isOurs = event.merchantRef
          ? event.merchantRef === sentRef.current
          : !event.success && sentRef.current !== undefined;
        if (event.name === NativeEvents.ON_PAYMENT_SUCCESS && isOurs) {
          sentRef.current = undefined;
          onPaymentSuccess(event);
        }
      }),
    [onPaymentSuccess],
  );

  return useMemo(
    () => ({
      payGuest: (payment: GuestCardPayment) => {
        sentRef.current = payment.transactionRef;
        pay360Module.payGuest(
          payment.clientToken,
          payment.installationId,
          payment.isProduction,
          payment.cardPan,
          payment.amount,
          payment.merchantRef,
          payment.cardHoldername,
          payment.cvv,
          toProviderExpiry(payment.expiry),
          payment.email,
          payment.phone,
          ...listAddress(payment.address),
          payment.transactionRef,
        );
      },
      payCardToken: (payment: SavedCardPayment) => {
        sentRef.current = payment.transactionRef;
        pay360Module.payCardToken(
          payment.clientToken,
          payment.installationId,
          payment.isProduction,
          payment.cardToken,
          payment.lastFour.slice(-4),
          payment.cvv,
          payment.holderName,
          toProviderExpiry(payment.expiry),
          payment.merchantRef,
          payment.amount,
          payment.email,
          payment.phone,
          ...listAddress(payment.address),
          payment.transactionRef,
        );
      },
    }),
    [],
  );
};
