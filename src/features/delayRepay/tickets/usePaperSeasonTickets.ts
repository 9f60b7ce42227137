import useSWR from 'swr';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import { getCustomerPaperSeasonTickets } from '../requests';

/** The season tickets that were bought with a photocard. */
export const usePaperSeasonTickets = (photocardNumber: string, postcode: string) => {
  const { data, error, isLoading, mutate } = useSWR(
    photocardNumber && postcode ? (['paper-season-dr', photocardNumber, postcode] as const) : null,
    ([, number, code]) => getCustomerPaperSeasonTickets(number, code),
    // The customer asks again.
    { shouldRetryOnError: false },
  );
  return {
    tickets: data,
    isLoading,
    /** Whether it is unknown if there are any. */
    isError: !data && Boolean(error) && !isRefusedForGood(error),
    searchAgain: () => mutate(),
  };
};
