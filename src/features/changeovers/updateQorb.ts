import { createAsyncThunk } from '@reduxjs/toolkit';
import { ChangeoverCommonError } from '@/config/changeovers';
import { getQorbs, getWalletTickets } from '@/features/tickets/requests';
import { updateTicketsAndQorbsAfterChangeover } from '@/features/tickets/ticketsSlice';
import { getCustomerId } from '@/services/session/sessionSlice';
import type { RootState } from '@/store/state';
import { changeoverSteps } from './operationSteps';
import { getChangeoversDraft } from './selectors';

/** Shows the new ticket in the wallet. Returns whether it could be read. */
export const updateQorb = createAsyncThunk<
  boolean,
  void,
  { state: RootState; rejectValue: { readonly errorType: string } }
>(changeoverSteps.updateQorb.type, async (_, { dispatch, getState, rejectWithValue }) => {
  const { orderId, customerId } = getChangeoversDraft(getState()) ?? {};
  if (!orderId || !customerId) {
    return rejectWithValue({ errorType: ChangeoverCommonError.UNEXPECTED });
  }
  try {
    const [qorbs, wallet] = await Promise.all([
      getQorbs(customerId, { orderIdFilter: `${orderId}` }),
      getWalletTickets(customerId, { orderId: `${orderId}` }),
    ]);
    const [walletTicketItem] = wallet.result;
    if (!walletTicketItem || getCustomerId(getState()) !== customerId) {
      return false;
    }
    dispatch(updateTicketsAndQorbsAfterChangeover({ walletTicketItem, qorbs }));
    return true;
  } catch {
    return false;
  }
});
