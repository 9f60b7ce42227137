import { useEffect } from 'react';
import { useSWRConfig } from 'swr';
import { push } from '@/platform/notifications/push';
import { useSession } from '@/services/session/useSession';

/** Reads the received alerts again whenever a message arrives, wherever the customer is in the app. */
export const useRefreshReceivedAlerts = () => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  useEffect(
    () =>
      customerId
        ? push.subscribeToMessages(() => {
            mutate(['recieved-journey-alerts', customerId]).catch(() => {});
          })
        : undefined,
    [customerId, mutate],
  );
};
