import { useSWRConfig } from 'swr';
import { createQueue } from '@/services/tasks/createQueue';
import { changeChannels } from './alertChanges';
import type { NotificationPreference } from './records';

/** Of two choices the later one holds, however slow the first is. */
const inTurn = createQueue();

/** Returns a function that saves the channels for all alerts, where the next alert finds them at once. */
export const useSaveChannels = () => {
  const { mutate } = useSWRConfig();

  return async (customerId: number | null, channels: NotificationPreference) => {
    await inTurn(() => changeChannels(customerId, channels));
    const isWhole = Object.values(channels).every((isOn) => isOn !== undefined);
    await mutate<NotificationPreference>(
      ['notification-preference', customerId],
      (known) => (known || isWhole ? { ...known, ...channels } : undefined),
      { revalidate: false },
    );
  };
};
