import { type PropsWithChildren, useEffect } from 'react';
import { useDelayRepayLastUsedCustomerClaimAddress } from '@/features/delayRepay/useDelayRepayLastUsedCustomerClaimAddress';
import { useFirebaseFireStore } from '@/features/home/useFirebaseFireStore';
import { setInboundDate, setOutboundDate } from '@/features/planner/journeyPlannerOperations';
import { initialiseRating } from '@/features/rating/ratingRecord';
import { addMinutesToDateTime, getNowDate } from '@/model/londonTime';
import { useFirebasePushNotification } from '@/services/push/useFirebasePushNotification';
import { useSession } from '@/services/session/useSession';
import { useAttachedNetworkInfoToSentry } from '@/services/telemetry/networkTags';
import { useDispatch } from '@/store/hooks';
import { lazyLayer } from '../lazyLayer';
import { useAttributionLinks } from './useAttributionLinks';
import { useBasketExpiry } from './useBasketExpiry';
import { useTokenCheck } from './useTokenCheck';
import { WhatsNew } from './WhatsNew';

const RETURN_AFTER_MINUTES = 120;

const BasketExpiryModal = lazyLayer(
  async () => (await import('./BasketExpiryModal')).BasketExpiryModal,
);

/** A planner restored from the last run would offer times that are over. */
const usePlannerDates = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    const now = getNowDate();
    const back = addMinutesToDateTime(now, RETURN_AFTER_MINUTES);
    dispatch(setOutboundDate({ isArriveBy: false, selectedDate: now }));
    dispatch(setInboundDate({ isArriveBy: false, selectedDate: back }));
  }, [dispatch]);
};

const useVisitCount = () => {
  useEffect(() => {
    initialiseRating().catch(() => {});
  }, []);
};

/** What goes on in the background of every screen, from the first to the last. */
export const AppInitializer = ({ children }: PropsWithChildren) => {
  const { customerId, isAuthenticated } = useSession();
  useFirebasePushNotification(isAuthenticated);
  useAttachedNetworkInfoToSentry();
  useDelayRepayLastUsedCustomerClaimAddress();
  useFirebaseFireStore(customerId);
  useAttributionLinks();
  usePlannerDates();
  useVisitCount();
  useTokenCheck();
  const expiries = useBasketExpiry();

  return (
    <>
      {expiries > 0 && <BasketExpiryModal expiries={expiries} />}
      <WhatsNew />
      {children}
    </>
  );
};
