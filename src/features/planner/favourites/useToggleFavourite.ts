import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useOrder } from '@/features/order/useOrder';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { useTask } from '@/services/tasks/useTask';
import { prepareFare } from './fareRecord';
import type { FavouriteTicket } from './requests';
import { useCreateFavouriteTicket, useDeleteFavouriteTicket } from './useChangeFavourites';

/** `customOrder` is the fare's order, if it is neither the open order nor the one paid last. */
export const useToggleFavourite = (fare: FareOrder, customOrder?: Order) => {
  const { paidOrder, ...openOrder } = useOrder();
  const { createFavouriteTicket } = useCreateFavouriteTicket();
  const { removeFavouriteTicket } = useDeleteFavouriteTicket();
  const showFailure = useFailureAlert();

  const { run: toggle, isRunning: isToggling } = useTask(
    async (favourite?: FavouriteTicket) => {
      if (favourite) {
        await removeFavouriteTicket(favourite.id);
      } else {
        const order = customOrder ?? (openOrder.orderId ? openOrder : paidOrder);
        await createFavouriteTicket(prepareFare(fare, order));
      }
    },
    { onFailed: (failure) => showFailure((failure as Error).message) },
  );
  return { isToggling, toggle };
};
