import { isAnythingOverTabs } from '@/services/openForms';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { readOrderTickets } from './useWalletTickets';

const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 10 * 60_000;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Reads the tickets of an order that was just paid onto the phone as long as its confirmation, which does the same, has
 * to wait: the app may be closed before that opens. The back end issues them some time after the payment.
 */
export const holdNewTickets = async (orderId: string) => {
  const customerId = getCustomerId(store.getState());
  const isDue = () => getCustomerId(store.getState()) === customerId && isAnythingOverTabs();
  for (let pause = FIRST_PAUSE_MS; customerId && isDue() && pause < LONGEST_PAUSE_MS; pause *= 2) {
    await dispatch(readOrderTickets(customerId, orderId)).catch(() => {});
    await wait(pause);
  }
};
