import { createAsyncThunk } from '@reduxjs/toolkit';
import { ChangeoverCommonError } from '@/config/changeovers';
import { getQorbs, getWalletTickets } from '@/features/tickets/requests';
import { updateTicketsAndQorbsAfterChangeover } from '@/features/tickets/ticketsSlice';
import { subscribeToNetworkState } from '@/platform/networkState';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import type { RootState } from '@/store/state';
import { changeoverSteps } from './operationSteps';
import { getChangeoversDraft } from './selectors';
import type { ChangeoverFailure } from './serializeError';

interface ChangedOrder {
  readonly customerId: number;
  readonly orderId: number | string;
}

const readOnceConnected = (order: ChangedOrder) => {
  let isNews = false;
  const stop = subscribeToNetworkState(({ isConnected }) => {
    if (isNews && isConnected) {
      stop();
      showChangedTickets(order);
    }
    isNews = true;
  });
};

/** Shows in the wallet what the order holds now, or as soon as there is a connection. */
const showChangedTickets = async (order: ChangedOrder) => {
  const { customerId } = order;
  const orderId = `${order.orderId}`;
  const isCustomerGone = () => getCustomerId(store.getState()) !== customerId;
  if (isCustomerGone()) {
    return false;
  }
  try {
    const [qorbs, wallet] = await Promise.all([
      getQorbs(customerId, { orderIdFilter: orderId }),
      getWalletTickets(customerId, { orderId }),
    ]);
    const [walletTicketItem] = wallet.result;
    if (!walletTicketItem || isCustomerGone()) {
      return false;
    }
    dispatch(updateTicketsAndQorbsAfterChangeover({ walletTicketItem, qorbs }));
    return true;
  } catch {
    readOnceConnected(order);
    return false;
  }
};

/** Shows the new ticket of the drafted changeover's order, or of another one. Returns whether it could be read. */
export const updateQorb = createAsyncThunk<
  boolean,
  ChangedOrder | undefined,
  { state: RootState; rejectValue: ChangeoverFailure }
>(changeoverSteps.updateQorb.type, async (order, { getState, rejectWithValue }) => {
  const { orderId, customerId } = order ?? getChangeoversDraft(getState()) ?? {};
  return orderId && customerId
    ? showChangedTickets({ customerId, orderId })
    : rejectWithValue({ errorType: ChangeoverCommonError.UNEXPECTED });
});
