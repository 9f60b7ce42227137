import { COUNTRY_CODES } from '@/config/payments';
import type { PaymentContext } from '../machine/paymentMachineEvents';
import { StoredPaymentCard } from '../saved/StoredPaymentCard';
import type { CardFormValues } from './cardFormValues';
import type { ChosenCard } from './sendCard';

type Choice = Pick<
  PaymentContext,
  'savedCardsEnabled' | 'savedCards' | 'selectedSavedCardId' | 'cvv'
>;

/** Undefined if the selected card has been deleted meanwhile. */
export const getChosenCard = (choice: Choice, form?: CardFormValues): ChosenCard | undefined => {
  if (!choice.savedCardsEnabled) {
    if (!form) {
      throw new Error('The card form has been closed.');
    }
    return { form };
  }
  const savedCard = choice.savedCards.find(({ id }) => `${id}` === choice.selectedSavedCardId);
  return savedCard && { savedCard, cvv: choice.cvv };
};

/** The new card as it is saved once it has paid. */
export const getCardToSave = (form: CardFormValues) =>
  new StoredPaymentCard(
    form.saveCard
      ? {
          nickname: form.nickname,
          holderName: form.cardholderName,
          expiryDate: form.expiry,
          isVexoGoCard: false,
          address: {
            name: 'Pay360 saved card',
            line1: form.addressLine1,
            line2: form.addressLine2,
            postCode: form.postCode,
            town: form.town,
            default: false,
            country: COUNTRY_CODES.GB,
            isSmartcard: false,
          },
        }
      : undefined,
  );
