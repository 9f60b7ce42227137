import { useEffect, useState } from 'react';
import { CHECK_BASKET_EXPIRY_INTERVAL_MS } from '@/config/orders';
import { setLastActivity } from '@/features/order/basketSlice';
import { getOrder } from '@/features/order/requests';
import { ServiceTime } from '@/model/ServiceTime';
import { getAppState, onAppStateChange } from '@/platform/appState';
import { dispatch } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { checkBasketOnReturn } from './basketExpiry';

/** Watches over the basket; answers how many times it was found expired. */
export const useBasketExpiry = () => {
  const [expiries, setExpiries] = useState(0);
  const orderId = useSelector(({ basket }) => basket.orderId);
  const deviceToken = useSelector(({ basket }) => basket.deviceToken);

  useEffect(() => {
    let last = getAppState();
    return onAppStateChange((state) => {
      if (last === 'background' && state === 'active') {
        checkBasketOnReturn().then((hasExpired) => hasExpired && setExpiries((count) => count + 1));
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
      const order = await getOrder(orderId, deviceToken).catch(() => null);
      if (isWatched && order?.hasExpired()) {
        stop();
        setExpiries((count) => count + 1);
      }
    }, CHECK_BASKET_EXPIRY_INTERVAL_MS);
    return stop;
  }, [orderId, deviceToken]);

  return expiries;
};
