import useSWR from 'swr';
import { useSession } from '@/services/session/useSession';
import { getAccessibilityProfile } from '../requests';

/** The address in one line; empty if a part that it needs is missing. */
const getFormattedAddress = (line1 = '', line2 = '', town = '', postCode = '') =>
  line1 && town && postCode
    ? `${[line1, line2].filter(Boolean).join(' ')}, ${town}, ${postCode}`
    : '';

export const getProfileKey = (customerId?: string | number | null) =>
  ['getAccessibilityProfile', customerId] as const;

/** The customer's saved profile: null if there is none, undefined until that is known. */
export const useAccessibilityProfile = () => {
  const { customerId } = useSession();
  const { data, error, isLoading, mutate } = useSWR(getProfileKey(customerId), ([, id]) =>
    getAccessibilityProfile(id),
  );
  return {
    profile: data,
    error,
    loading: isLoading,
    fetchAccessibilityProfile: () => mutate(),
    getFormattedAddress,
  };
};
