import useSWR from 'swr';
import { getSavedCards, getVouchers } from './savedMeans';

type CustomerId = string | number | null | undefined;

/** Reads nothing for a guest. */
export const useGetSavedCards = ({ customerId }: { readonly customerId: CustomerId }) =>
  useSWR(customerId ? (['api/saved-cards', customerId] as const) : null, ([, id]) =>
    getSavedCards(id),
  );

/** Reads nothing for a guest. */
export const useGetUserVouchers = (customerId: CustomerId) =>
  useSWR(customerId ? (['getVouchers', customerId] as const) : null, ([, id]) => getVouchers(id));
