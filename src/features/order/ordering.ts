import { resetPassengerAssist } from '@/features/assistedTravel/passengerAssistSlice';
import { setDiscount } from '@/features/planner/journeyPlannerOperations';
import type { Search } from '@/model/journeyPlan/Search';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import { sendAddToCart } from '@/services/telemetry/useAnalytics';
import { dispatch } from '@/store/handle';
import { setBasket, setHasJustAddedToBasket, setServices } from './basketSlice';
import { postOrder, postTrips } from './requests';
import type { ServiceSelection } from './serviceSelection';
import { setOrderAndLogAnalyticsEvent } from './setOrderAndLogAnalyticsEvent';

/** The customer, and the open order that the trip is added to, if there is one. */
export interface OrderDetails {
  readonly orderId?: string | null;
  readonly deviceToken?: string | null;
  readonly customerId?: number | null;
  readonly email?: string | null;
}

export interface OrderingInput extends OrderDetails {
  readonly search: Search;
  readonly outboundService: ServiceSelection | null;
  readonly returnService: ServiceSelection | null;
}

/** The back end returned the order without the trip that was just ordered. */
export class EmptyOrderError extends Error {}

const build = (selection: ServiceSelection | null) =>
  selection ? new SelectedService(selection) : null;

const startOrder = async (input: OrderingInput) => {
  dispatch(resetPassengerAssist());
  const order = await postOrder({
    outboundService: build(input.outboundService),
    returnService: build(input.returnService),
    customerId: input.customerId,
    email: input.email,
    promoCode: input.search.promoCode,
  });
  dispatch(setBasket(order));
  return order;
};

const addTrip = ({ search, outboundService, returnService, orderId, deviceToken }: OrderingInput) =>
  postTrips({
    outboundService,
    returnService,
    orderId,
    deviceToken,
    isOpenReturn: search.isOpenReturn(),
    promoCode: search.promoCode,
  });

const recordServices = ({ trips }: Order, { outboundService, returnService }: OrderingInput) => {
  const trip = trips.at(-1);
  if (!trip) {
    throw new EmptyOrderError('The order was answered without a trip.');
  }
  dispatch(
    setServices({
      [trip.id]: {
        outboundService: build(outboundService),
        returnService: build(returnService),
        isCheapest: Boolean(outboundService?.isCheapest || returnService?.isCheapest),
      },
    }),
  );
  dispatch(setHasJustAddedToBasket(true));
};

/** Adds the chosen services to the open order, or creates a new one. */
export const invokeOrderOrTrip = async (input: OrderingInput) => {
  const order = await (input.orderId ? addTrip(input) : startOrder(input));
  const { id, deviceToken, totalPrice, trips, promotionalDiscount } = order;
  await dispatch(
    setOrderAndLogAnalyticsEvent(
      { id, deviceToken, totalPrice, trips, promotionalDiscount },
      sendAddToCart,
    ),
  );
  if (input.search.promoCode) {
    dispatch(setDiscount(null));
  }
  recordServices(order, input);
};
