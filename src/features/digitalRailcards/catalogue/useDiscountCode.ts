import { useRef, useState } from 'react';
import { DRC_DISCOUNT_MAX_LENGTH } from '@/config/digitalRailcards';
import type { MessageId } from '@/i18n/dictionary';
import { type DRCDiscount, getDRCDiscount } from './discounts';

/** The discount code as typed, and what the back end has said of it. */
export const useDiscountCode = () => {
  const [code, setCode] = useState('');
  const [error, setError] = useState<MessageId>();
  const [isAccepted, setIsAccepted] = useState(false);
  const [discount, setDiscount] = useState<DRCDiscount>();
  const [isChecking, setIsChecking] = useState(false);
  /** Counts what makes earlier answers worthless: a press, or another code. */
  const turn = useRef(0);

  const startAgain = () => {
    turn.current += 1;
    setError(undefined);
    setIsAccepted(false);
    setIsChecking(false);
    return turn.current;
  };

  const type = (text: string) => {
    startAgain();
    setCode(text.trim().toUpperCase().slice(0, DRC_DISCOUNT_MAX_LENGTH));
  };

  const apply = async () => {
    const own = startAgain();
    setDiscount(undefined);
    setIsChecking(true);
    const answer = await getDRCDiscount({ discountCode: code }).catch(() => undefined);
    if (own !== turn.current) {
      return;
    }
    setIsChecking(false);
    if (answer) {
      setDiscount(answer);
      setIsAccepted(true);
    } else {
      setError(
        answer === null
          ? 'drc.ordering.discount.validationError'
          : 'drc.ordering.discount.validationException',
      );
    }
  };

  return { code, type, apply, error, isChecking, isAccepted, discount };
};
