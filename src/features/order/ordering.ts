import { setDiscount } from '@/features/planner/journeyPlannerOperations';
import type { Search } from '@/model/journeyPlan/Search';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { dispatch } from '@/store/handle';
import { addToOrder } from './addToOrder';
import { setServices } from './basketSlice';
import type { ServiceSelection } from './serviceSelection';

export interface OrderingInput {
  readonly search: Search;
  readonly outboundService: ServiceSelection | null;
  readonly returnService: ServiceSelection | null;
}

const build = (selection: ServiceSelection | null) =>
  selection ? new SelectedService(selection) : null;

/** Adds the services that were chosen in a search, and keeps them for the choice of seats. */
export const invokeOrderOrTrip = async ({
  search,
  outboundService,
  returnService,
}: OrderingInput) => {
  const addition = await addToOrder({
    outboundService,
    returnService,
    isOpenReturn: search.isOpenReturn(),
    promoCode: search.promoCode,
  });
  const trip = addition.order?.trips.at(-1);
  if (trip) {
    dispatch(
      setServices({
        [trip.id]: {
          outboundService: build(outboundService),
          returnService: build(returnService),
          isCheapest: Boolean(outboundService?.isCheapest || returnService?.isCheapest),
        },
      }),
    );
    if (search.promoCode) {
      dispatch(setDiscount(null));
    }
  }
  return addition;
};
