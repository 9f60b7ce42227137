import useSWR from 'swr';
import { getRefundDetails } from '@/features/refunds/requests';
import { getRefundCalculations } from './refundCalculations';

export const useGetRefundCalculations = (orderId?: string, shouldFetch = true) => {
  const { data, error, mutate } = useSWR(
    orderId && shouldFetch ? (['getRefundCalculations', orderId, shouldFetch] as const) : null,
    ([, id]) => getRefundCalculations({ orderId: id }),
  );
  return {
    refundCalculations: data,
    refundCalculationsIsLoading: shouldFetch && !data && !error,
    refundCalculationsIsLoadingIsError: error,
    fetchRefundCalculationsIsLoading: () => mutate(),
  };
};

export const useRefundDetails = (orderId?: string, shouldFetch = true) => {
  const { data, error } = useSWR(
    orderId && shouldFetch ? (['refundDetails', orderId] as const) : null,
    ([, id]) => getRefundDetails({ orderId: id }),
  );
  return {
    refundDetails: data,
    refundDetailsLoading: shouldFetch && !data && !error,
    refundDetailsError: error,
  };
};
