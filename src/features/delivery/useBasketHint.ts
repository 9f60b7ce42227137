import { useEffect } from 'react';
import { setHasJustAddedToBasket } from '@/features/order/basketSlice';
import { useDispatch, useSelector } from '@/store/hooks';

const HINT_MS = 3000;

/** Whether a trip has just come into the basket, for the first moments of the screen. */
export const useBasketHint = () => {
  const dispatch = useDispatch();
  const isJustAdded = useSelector(({ basket }) => basket.hasJustAddedToBasket);
  useEffect(() => {
    if (!isJustAdded) {
      return undefined;
    }
    const timer = setTimeout(() => dispatch(setHasJustAddedToBasket(false)), HINT_MS);
    return () => clearTimeout(timer);
  }, [isJustAdded, dispatch]);
  return isJustAdded;
};
