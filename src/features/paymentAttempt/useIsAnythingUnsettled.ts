import { useSyncExternalStore } from 'react';
import { getPaymentAttempts, subscribeToAttempts } from './storedAttempts';

/** Whether a payment of any kind is under way, or its outcome unknown. */
export const useIsAnythingUnsettled = () =>
  useSyncExternalStore(subscribeToAttempts, () => getPaymentAttempts().length > 0);
