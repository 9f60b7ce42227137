import useSWR from 'swr';
import { useSession } from '@/services/session/useSession';
import { getAccessibilityProfile } from '../requests';
import type { AccessibilityProfile } from './AccessibilityProfile';

/** The address in one line; empty if a part that it needs is missing. */
const getFormattedAddress = (line1 = '', line2 = '', town = '', postCode = '') =>
  line1 && town && postCode
    ? `${[line1, line2].filter(Boolean).join(' ')}, ${town}, ${postCode}`
    : '';

/** The customer's saved profile: null if there is none, undefined until that is known. */
export const useAccessibilityProfile = () => {
  const { customerId } = useSession();
  const { data, error, isLoading, mutate } = useSWR(
    ['getAccessibilityProfile', customerId] as const,
    ([, id]) => getAccessibilityProfile(id),
  );
  return {
    profile: data,
    error,
    loading: isLoading,
    fetchAccessibilityProfile: () => mutate(),
    /** Shows a change that the back end has accepted, even if the profile cannot be read again. */
    holdProfile: async (changed: AccessibilityProfile | null) => {
      await mutate(changed, { revalidate: false });
      await mutate().catch(() => {});
    },
    getFormattedAddress,
  };
};
