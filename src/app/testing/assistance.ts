import {
  setCustomA11yProfile,
  setIsBookingAssistance,
  setSelectedJourneys,
  setShouldUseA11yProfile,
} from '@/features/assistedTravel/checkout/passengerAssistSlice';
import { filterSelectedJourneys } from '@/features/assistedTravel/checkout/selectedJourneys';
import type { AccessibilityProfile } from '@/features/assistedTravel/profile/AccessibilityProfile';
import { getOrderDetails } from '@/features/order/openOrder';
import { getOrder } from '@/features/order/requests';
import { finishPayment } from '@/features/payment/confirmation/finishPayment';
import { dispatch, store } from '@/store/handle';
import { orderJourney } from './orderJourney';
import { getBackend } from './startBackend';

/** Puts a return with a change each way into the basket, and asks for help on all or some of it. */
export const askForHelp = async (
  wanted: 'both' | 'outward' | 'return' = 'both',
  profile: AccessibilityProfile | null = null,
) => {
  await orderJourney({ from: 'TON', to: 'RAM', ticket: 'SDR', isReturn: true });
  const [[id, service] = []] = Object.entries(store.getState().basket.services);
  const journeys = [
    wanted !== 'return' && service?.outboundService?.journey?.id,
    wanted !== 'outward' && service?.returnService?.journey?.id,
  ];
  // The ids are those before seats were requested.
  const trip = { ...service, id: `${id}-before`, outwardFareId: 1, returnFareId: 1 };
  const ids = journeys.filter((one) => typeof one === 'string');
  dispatch(setSelectedJourneys(filterSelectedJourneys(ids, [trip])));
  dispatch(setIsBookingAssistance(true));
  dispatch(setShouldUseA11yProfile(!profile));
  if (profile) {
    dispatch(setCustomA11yProfile(profile));
  }
};

/** The bank has taken the money, but the app does not know it yet. */
export const payOutside = () => getBackend().world.orders.pay(getOrderDetails().orderId ?? '');

export const payForHelp = async () => {
  const { orderId, deviceToken } = getOrderDetails();
  payOutside();
  finishPayment(await getOrder(orderId, deviceToken));
};
