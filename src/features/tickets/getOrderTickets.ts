import { getWalletTickets } from './requests';
import type { WalletPage } from './WalletPage';

/** All that the wallet holds of an order, as one page. */
export const getOrderTickets = async (
  customerId: number,
  orderId: string,
  limit: number,
): Promise<WalletPage> => {
  const query = { expired: false, orderId, limit };
  let { pagination, result } = await getWalletTickets(customerId, { ...query, page: 1 });
  for (let page = 2; pagination.moreResultsAvailable; page += 1) {
    const next = await getWalletTickets(customerId, { ...query, page });
    pagination = next.pagination;
    result = [...result, ...next.result];
  }
  return { pagination, result };
};
