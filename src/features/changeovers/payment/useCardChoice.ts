import { useState } from 'react';
import {
  getPaymentInfoSavedCards,
  getPaymentInfoSelectedSavedCard,
  getPaymentInfoSelectedSavedCardId,
  selectSavedCard,
} from '@/features/payment/saved/paymentInfoSlice';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';

const CVV_LENGTH = 3;
const nothingTyped = { cardId: '', cvv: '' };

/** Which card the customer pays with: one of the saved cards, if there are any, or a new one. */
export const useCardChoice = () => {
  const dispatch = useDispatch();
  const savedCards = useSelector(getPaymentInfoSavedCards);
  const selectedCard = useSelector(getPaymentInfoSelectedSavedCard);
  const [isCardSaved, setIsCardSaved] = useState(savedCards.length > 0);
  const [typed, setTyped] = useState(nothingTyped);

  const [count, setCount] = useState(savedCards.length);
  if (count !== savedCards.length) {
    setCount(savedCards.length);
    setIsCardSaved(savedCards.length > 0);
  }

  const selectedId = selectedCard?.id ?? '';
  const cvv = typed.cardId === selectedId ? typed.cvv : '';
  return {
    savedCards,
    selectedCard,
    selectedId,
    cvv,
    isCardSaved,
    isReady: !isCardSaved || (selectedCard !== null && cvv.length >= CVV_LENGTH),
    /** The code of another card would be wrong. */
    select: (cardId: string) => {
      if (cardId !== selectedId) setTyped(nothingTyped);
      dispatch(selectSavedCard(cardId));
    },
    /** For the selected card, which may have become so a moment ago. */
    enterCvv: (text: string) => {
      const cardId = getPaymentInfoSelectedSavedCardId(store.getState()) ?? '';
      setTyped({ cardId, cvv: text });
    },
    /** Leaves the security code behind, as its field closes. */
    toggle: () => {
      setIsCardSaved(!isCardSaved);
      setTyped(nothingTyped);
    },
  };
};
