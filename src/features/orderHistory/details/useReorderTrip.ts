import { useRef } from 'react';
import type { DateTimePickerHandle } from '@/components/forms/DateTimePicker';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { TicketTypes } from '@/config/journeyPlanner';
import { prepareFare } from '@/features/planner/favourites/fareRecord';
import { getComparedFareId } from '@/features/planner/favourites/orderKnownFare';
import { type BuyAgainSource, useBuyAgain } from '@/features/planner/favourites/useBuyAgain';
import type { DateChoice } from '@/features/planner/plannerChoices';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';

const source: BuyAgainSource = {
  trigger: AnalyticsPurchaseTrigger.REORDER_FAVOURITE,
  getSeasonFareId: getComparedFareId,
  getTicketType: ({ isSeason }, [offer]) => {
    if (isSeason) {
      return 'Season';
    }
    return offer?.isReturn() ? TicketTypes.RETURN : TicketTypes.SINGLE;
  },
};

/** Buys a past trip again. The caller renders a `TravelDatePicker` with `datePicker` and `reorder`. */
export const useReorderTrip = (order: Order, trip: TripOrder) => {
  const datePicker = useRef<DateTimePickerHandle>(null);
  const { buyAgain, buyingId } = useBuyAgain(source);
  const [fare] = trip.getJourneyFares();

  const reorder = (date: DateChoice) => {
    if (fare) {
      buyAgain(trip.id, prepareFare(fare, order), date);
    }
  };

  return {
    datePicker,
    pickDate: () => datePicker.current?.open(),
    reorder,
    isReordering: buyingId !== undefined,
  };
};
