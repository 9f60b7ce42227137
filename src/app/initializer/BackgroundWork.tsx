import { useEffect } from 'react';
import { AssistanceBookings } from '@/features/assistedTravel/checkout/AssistanceBookings';
import { useDelayRepayLastUsedCustomerClaimAddress } from '@/features/delayRepay/wizard/useDelayRepayLastUsedCustomerClaimAddress';
import { useReplacementCheck } from '@/features/delivery/useFinishReplacement';
import { useFirebaseFireStore } from '@/features/home/useFirebaseFireStore';
import { useRefreshReceivedAlerts } from '@/features/journeyAlerts/useRefreshReceivedAlerts';
import { useUnexpectedTrips } from '@/features/order/useUnexpectedTrips';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { initialiseRating } from '@/features/rating/ratingRecord';
import { useUploads } from '@/services/files/useUploads';
import { useFirebasePushNotification } from '@/services/push/useFirebasePushNotification';
import { useSession } from '@/services/session/useSession';
import { useAttachedNetworkInfoToSentry } from '@/services/telemetry/networkTags';
import { BasketExpiryModal } from './BasketExpiryModal';
import { useBasketExpiry } from './useBasketExpiry';
import { useTokenCheck } from './useTokenCheck';
import { WhatsNew } from './WhatsNew';

const useVisitCount = () => {
  useEffect(() => {
    initialiseRating().catch(() => {});
  }, []);
};

/** What goes on behind every screen, from the first to the last, and the modals that come of it. */
export const BackgroundWork = ({ isWelcomeDue }: { isWelcomeDue: boolean }) => {
  const { customerId, isAuthenticated } = useSession();
  useFirebasePushNotification(isAuthenticated);
  useAttachedNetworkInfoToSentry();
  useDelayRepayLastUsedCustomerClaimAddress();
  useFirebaseFireStore(customerId);
  useVisitCount();
  useTokenCheck();
  useReplacementCheck();
  useUnexpectedTrips();
  useRefreshReceivedAlerts();
  useUploads();
  const expiries = useBasketExpiry();

  return (
    <>
      <UnsettledPayment />
      {expiries > 0 && <BasketExpiryModal expiries={expiries} />}
      {!isWelcomeDue && <WhatsNew />}
      <AssistanceBookings />
    </>
  );
};
