import { StoredPaymentCard } from './StoredPaymentCard';

/** How a payment stands while nothing is known of saved cards. */
export const noCards = {
  cardToSave: new StoredPaymentCard(),
  cvv: '',
  savedCards: [],
  savedCardsEnabled: false,
  selectedSavedCardId: '',
} as const;

/** The first card is selected, unless something else is to pay. */
export const takeOverSavedCards = (
  savedCards: readonly StoredPaymentCard[],
  isFirstSelected = true,
) => ({
  savedCards,
  savedCardsEnabled: savedCards.length > 0,
  selectedSavedCardId: isFirstSelected ? `${savedCards[0]?.id ?? ''}` : '',
  cvv: '',
});

/** Another card's code must not be sent with this one. */
export const selectSavedCard = (selected: string, savedCardId: string) =>
  savedCardId === selected ? {} : { selectedSavedCardId: savedCardId, cvv: '' };

/** The fields come back empty. */
export const toggleSavedCards = (isEnabled: boolean) => ({
  savedCardsEnabled: !isEnabled,
  cvv: '',
});
