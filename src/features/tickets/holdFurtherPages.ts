import { getCustomerId } from '@/services/session/sessionSlice';
import type { AppDispatch, RootState } from '@/store/state';
import { getWalletTickets } from './requests';
import { getTickets, setTickets } from './ticketsSlice';
import { addItems, type WalletPage } from './WalletPage';

let latestReading: symbol;

/**
 * Reads the active tickets after the first page, so that the phone can show them without a network. What it held
 * before stays until all pages have come.
 */
export const holdFurtherPages =
  (customerId: number, firstPage: WalletPage) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const reading = Symbol('reading');
    latestReading = reading;
    let { pagination } = firstPage;
    let further: WalletPage['result'] = [];
    for (let page = 2; pagination.moreResultsAvailable; page += 1) {
      const query = { expired: false, page, limit: pagination.limit };
      const next = await getWalletTickets(customerId, query).catch(() => null);
      if (!next || reading !== latestReading || getCustomerId(getState()) !== customerId) {
        return;
      }
      pagination = next.pagination;
      further = addItems(further, next.result);
      const held = getTickets(getState()).tickets;
      const onPhone = addItems(held.result, held.further);
      const isNews = addItems(onPhone, next.result).length > onPhone.length;
      // Each change has the whole list drawn again.
      if (isNews || !pagination.moreResultsAvailable) {
        dispatch(
          setTickets({
            ...held,
            further: pagination.moreResultsAvailable ? addItems(further, held.further) : further,
          }),
        );
      }
    }
  };
