import type { RefObject } from 'react';
import { useConfig } from '@/config/Config';
import { CUSTOMER_PHONE_BLANK } from '@/config/payments';
import { getAddressFromForm } from '@/features/payment/card/billingAddress';
import type { CardFormHandle, CardFormValues } from '@/features/payment/card/cardFormValues';
import type { usePay360 } from '@/features/payment/card/usePay360';
import {
  pay360GetCustomerToken,
  pay360GetGuestToken,
  usePay360Tokens,
} from '@/features/payment/card/usePay360Tokens';
import { createMerchantRef } from '@/features/payment/merchantReferences';
import { saveDraftCard } from '@/features/payment/paymentInfoSlice';
import type { StoredPaymentCard } from '@/features/payment/StoredPaymentCard';
import { useSession } from '@/services/session/useSession';
import { useDispatch } from '@/store/hooks';

/** What the customer pays with: a saved card with its code, or else the form of a new one. */
export interface ChosenCard {
  readonly savedCard: StoredPaymentCard | null;
  readonly cvv: string;
  readonly form: RefObject<CardFormHandle | null>;
}

interface Charge {
  /** In pounds. */
  readonly amount: number;
  readonly transactionRef: string;
}

/** Returns a function that gives a card to the payment provider. */
export const useSendCard = ({ payGuest, payCardToken }: ReturnType<typeof usePay360>) => {
  const dispatch = useDispatch();
  const { environmentType, pay360InstallationId: installationId } = useConfig();
  const { customerId, email } = useSession();
  const { guestToken, customerToken } = usePay360Tokens(customerId ? `${customerId}` : '');
  const ownReference = customerId ? createMerchantRef(customerId) : '';
  const common = { installationId, isProduction: environmentType === 'PROD' };

  const sendSavedCard = async (card: StoredPaymentCard, cvv: string, charge: Charge) => {
    const merchantRef = card.customerReference || ownReference;
    const heldToken = card.customerReference ? '' : customerToken;
    payCardToken({
      ...common,
      ...charge,
      address: card.address,
      cardToken: card.cardToken ?? '',
      clientToken: heldToken || (await pay360GetCustomerToken(merchantRef)),
      cvv,
      email: email ?? '',
      expiry: card.expiryDate ?? '',
      holderName: card.holderName ?? '',
      lastFour: card.pan ?? '',
      merchantRef,
      phone: CUSTOMER_PHONE_BLANK,
    });
  };

  const sendNewCard = async (form: CardFormValues, charge: Charge) => {
    const isToBeSaved = Boolean(customerId && form.saveCard && form.nickname);
    const clientToken = isToBeSaved
      ? customerToken || (await pay360GetCustomerToken(ownReference))
      : guestToken || (await pay360GetGuestToken());
    dispatch(saveDraftCard(isToBeSaved ? form : undefined));
    payGuest({
      ...common,
      ...charge,
      address: getAddressFromForm(form),
      cardHoldername: form.cardholderName,
      cardPan: form.cardNumber,
      clientToken,
      cvv: form.cvv,
      email: (customerId ? email : form.email) ?? '',
      expiry: form.expiry,
      merchantRef: isToBeSaved ? ownReference : '',
      phone: customerId ? CUSTOMER_PHONE_BLANK : form.phone,
    });
  };

  return async ({ savedCard, cvv, form }: ChosenCard, charge: Charge) => {
    if (savedCard) {
      await sendSavedCard(savedCard, cvv, charge);
      return;
    }
    if (!form.current) {
      throw new Error('The card form has been closed.');
    }
    await sendNewCard(form.current.values, charge);
  };
};
