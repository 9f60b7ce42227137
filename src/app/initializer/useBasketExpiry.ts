import { useEffect, useState } from 'react';
import { CHECK_BASKET_EXPIRY_INTERVAL_MS } from '@/config/orders';
import { setLastActivity } from '@/features/order/basketSlice';
import { lookAtOrder } from '@/features/order/checkOrder';
import { ServiceTime } from '@/model/ServiceTime';
import { getAppState, onAppStateChange } from '@/platform/appState';
import { dispatch } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { checkBasketOnReturn } from './basketExpiry';

/** Watches over the basket. Returns how many times it was found expired. */
export const useBasketExpiry = () => {
  const [expiries, setExpiries] = useState(0);
  const orderId = useSelector(({ basket }) => basket.orderId);

  useEffect(() => {
    const check = async () => {
      if (await checkBasketOnReturn()) {
        setExpiries((count) => count + 1);
      }
    };
    // The last run may have left a basket.
    check();
    let last = getAppState();
    return onAppStateChange((state) => {
      if (last === 'background' && state === 'active') {
        check();
      } else if (last !== 'background' && state === 'background') {
        dispatch(setLastActivity(new ServiceTime()));
      }
      last = state;
    });
  }, []);

  useEffect(() => {
    if (!orderId) {
      return;
    }
    let isWatched = true;
    const stop = () => {
      isWatched = false;
      clearInterval(timer);
    };
    const timer = setInterval(async () => {
      const { state } = await lookAtOrder();
      if (isWatched && state === 'over') {
        stop();
        setExpiries((count) => count + 1);
      }
    }, CHECK_BASKET_EXPIRY_INTERVAL_MS);
    return stop;
  }, [orderId]);

  return expiries;
};
