import { BASKET_EXPIRY_MIN } from '@/config/orders';
import { getBasket, setLastActivity } from '@/features/order/basketSlice';
import { checkOrder } from '@/features/order/checkOrder';
import { ServiceTime } from '@/model/ServiceTime';
import { dispatch, store } from '@/store/handle';

/**
 * When the customer comes back, or starts the app again: the basket may have expired, or its order may
 * have been paid outside the app. Returns whether it has expired.
 */
export const checkBasketOnReturn = async () => {
  const { lastActivity } = getBasket(store.getState());
  dispatch(setLastActivity(null));
  const { state } = await checkOrder();
  if (state !== 'open' || !lastActivity) {
    return state === 'over';
  }
  const { minutes } = new ServiceTime().diff(new ServiceTime(lastActivity), 'minutes');
  return minutes >= BASKET_EXPIRY_MIN;
};
