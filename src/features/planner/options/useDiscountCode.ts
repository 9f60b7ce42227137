import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOrder } from '@/features/order/useOrder';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { announce } from '@/platform/announce';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useTask } from '@/services/tasks/useTask';
import { useDispatch, useSelector } from '@/store/hooks';
import { setDiscount } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import type { PlannerDiscount } from '../plannerChoices';
import { type DiscountAnswer, getPromoDiscount } from './promoDiscount';

const isSameCode = (one: string, other: string) =>
  one.trim().toUpperCase() === other.trim().toUpperCase();

/** Holds the typed code and checks it. Calls `onApplied` once the search has its discount. */
export const useDiscountCode = (onApplied: () => void) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { customerId } = useSession();
  const { enablePromoDiscountValidationErrors } = useFeatureFlags();
  const { discountCode } = useSelector(getGeneralTicket);
  const { trips, promotionalDiscount } = useOrder();
  const [givenCode, setGivenCode] = useState(discountCode);
  const [code, setCode] = useState(discountCode ?? '');
  const [error, setError] = useState('');

  // A link has set another code.
  if (givenCode !== discountCode) {
    setGivenCode(discountCode);
    setCode(discountCode ?? '');
  }

  const refuse = (reason: string) => {
    setError(reason);
    announce(reason);
  };
  const accept = (discount: PlannerDiscount) => {
    dispatch(setDiscount(discount));
    setCode('');
    onApplied();
  };

  const follow = (response?: DiscountAnswer) => {
    const refusal = response?.errors?.[0];
    if (refusal && enablePromoDiscountValidationErrors) {
      refuse(refusal.message);
    } else if (refusal) {
      // The search results will show what the code is worth.
      accept({ promoCode: code });
    } else if (response?.result) {
      accept(response.result);
    } else {
      dispatch(setDiscount(null));
      refuse(formatMessage('planScreen.widget.discount.missedConnection'));
    }
  };
  const { run: check, isRunning: isChecking } = useTask(() => getPromoDiscount(customerId, code), {
    onDone: follow,
  });

  const apply = () => {
    if (isChecking) return;
    Keyboard.dismiss();
    const ordersCode = trips.length > 0 && promotionalDiscount?.promoCode;
    if (ordersCode && !isSameCode(code, ordersCode)) {
      refuse(formatMessage('planScreen.widget.discount.multiplyDiscountError'));
      return;
    }
    setError('');
    check();
  };

  return { code, setCode, error, isChecking, apply };
};
