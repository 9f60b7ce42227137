import { useRef } from 'react';
import type { DateTimePickerHandle } from '@/components/forms/DateTimePicker';
import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import type { FareRecord } from '@/features/planner/favourites/fareRecord';
import { getComparedFareId } from '@/features/planner/favourites/orderKnownFare';
import { useBuyAgain } from '@/features/planner/favourites/useBuyAgain';
import type { DateChoice } from '@/features/planner/plannerChoices';
import { navigate } from '@/services/navigation';

interface Reorder {
  ticket: FareRecord;
  trigger: AnalyticsPurchaseTrigger;
  /** Such tickets are sold on the operator's web site only. */
  isRoversAndRangers: boolean;
  onBought?: () => void;
}

/** Buys a ticket of the wallet again. Its card renders a `TravelDatePicker` with `datePicker` and `reorder`. */
export const useReorder = ({ ticket, trigger, isRoversAndRangers, onBought }: Reorder) => {
  const datePicker = useRef<DateTimePickerHandle>(null);
  const { buyAgain, buyingId } = useBuyAgain({
    trigger,
    getSeasonFareId: getComparedFareId,
    onBought,
  });

  const reorder = (date: DateChoice) => {
    if (isRoversAndRangers) {
      navigate(Routes.TICKETS, { screen: Routes.ORDER_DETAILS });
      return;
    }
    buyAgain('ticket', ticket, date);
  };

  return {
    datePicker,
    pickDate: () => datePicker.current?.open(),
    reorder,
    isReordering: buyingId !== undefined,
  };
};
