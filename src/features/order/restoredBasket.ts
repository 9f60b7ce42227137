import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { ServiceTime } from '@/model/ServiceTime';
import type { BasketServices, BasketState } from './basketSlice';

/** Saved times come back as dates. The records inside a journey hold them as the back end's texts. */
function writeTime(this: Readonly<Record<string, unknown>>, key: string, value: unknown) {
  const original = this[key];
  return original instanceof Date ? new ServiceTime(original).formatISOForAPI() : value;
}

const restoreService = (service?: object | null) =>
  service && new SelectedService(JSON.parse(JSON.stringify(service, writeTime)));

const restoreServices = (services?: BasketServices): BasketServices =>
  Object.fromEntries(
    Object.entries(services ?? {}).map(([tripId, trip]) => [
      tripId,
      {
        ...trip,
        outboundService: restoreService(trip.outboundService),
        returnService: restoreService(trip.returnService),
      },
    ]),
  );

/** The saved basket with its services as they were chosen: a trip can still be ordered anew, with seats. */
export const restoreBasket = (basket: BasketState): BasketState => ({
  ...basket,
  services: restoreServices(basket.services),
  paidServices: restoreServices(basket.paidServices),
});
