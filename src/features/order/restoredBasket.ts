import { isPaymentUnsettled } from '@/features/paymentAttempt/storedAttempts';
import { toId } from '@/model/build';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { ServiceTime } from '@/model/ServiceTime';
import type { BasketServices, BasketState } from './basketSlice';
import type { OrderState } from './orderSlice';

/** Restored times are `Date`s, but the records inside a journey need the back end's format. */
function writeTime(this: Readonly<Record<string, unknown>>, key: string, value: unknown) {
  const original = this[key];
  return original instanceof Date ? new ServiceTime(original).formatISOForAPI() : value;
}

const restoreService = (service?: object | null) =>
  service && new SelectedService(JSON.parse(JSON.stringify(service, writeTime)));

const restoreServices = (services?: BasketServices): BasketServices =>
  Object.fromEntries(
    Object.entries(services ?? {}).map(([tripId, trip]) => [
      toId(tripId),
      {
        ...trip,
        outboundService: restoreService(trip.outboundService),
        returnService: restoreService(trip.returnService),
      },
    ]),
  );

/**
 * Turns saved services back into `SelectedService`s, so that a trip can be ordered again with
 * seats.
 */
export const restoreBasket = (basket: BasketState): BasketState => ({
  ...basket,
  services: restoreServices(basket.services),
  paidServices: restoreServices(basket.paidServices),
});

interface RestoredState {
  readonly basket: BasketState;
  readonly order: OrderState;
}

/**
 * The order itself is not saved: without its trips it counts as one that has to be read again. A
 * payment that was under way keeps it locked.
 */
export const restoreOpenOrder = ({ basket, order }: RestoredState): OrderState => {
  const { orderId, deviceToken, totalPrice } = basket;
  return { ...order, orderId, deviceToken, totalPrice, isLocked: isPaymentUnsettled() };
};
