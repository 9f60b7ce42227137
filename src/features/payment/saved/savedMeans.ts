import { apiGateway } from '@/services/gateway/apiGateway';
import { Voucher, type VoucherRecord } from '../vouchers/Voucher';
import { StoredPaymentCard } from './StoredPaymentCard';

type CustomerId = string | number | null | undefined;

const cardsPath = (customerId: string | number) =>
  `/v2/customers/${encodeURIComponent(customerId)}/saved-cards`;

/**
 * The cards that the customer can choose from: valid ones first, then those that expired within the
 * last month. A guest has none.
 */
export const getSavedCards = async (customerId: CustomerId) => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(cardsPath(customerId));
  const records: readonly object[] = data.cards ?? [];
  const cards = records.map((record) => new StoredPaymentCard(record));
  return [
    ...cards.filter((card) => !card.isExpired()),
    ...cards.filter((card) => card.isExpired() && card.getExpirationMonthDiff() >= -1),
  ];
};

export const postSavedCard = async (customerId: string | number, card: StoredPaymentCard) => {
  await apiGateway.post(cardsPath(customerId), {
    ...card,
    expiryDate: card.expiryDate?.replace('/', '/20'),
  });
};

export const deleteSavedCard = async (customerId: string | number, cardToken: string) => {
  await apiGateway.delete(`${cardsPath(customerId)}/${encodeURIComponent(cardToken)}`);
};

/** The customer's eVouchers, in the order in which they are spent. A guest has none. */
export const getVouchers = async (customerId: CustomerId) => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(`/customers/${encodeURIComponent(customerId)}/vouchers`);
  const records: readonly VoucherRecord[] = data.result ?? [];
  return records.map((record) => new Voucher(record));
};
