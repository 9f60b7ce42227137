import useSWR from 'swr';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import {
  getJourneyAlerts,
  getNotificationPreference,
  getReceivedJourneyAlerts,
  getTimetableAlerts,
} from './requests';

type CustomerId = number | null | undefined;

/** Reads nothing for a guest. */
const useRead = <Data>(
  name: string,
  customerId: CustomerId,
  read: (customerId: number) => Promise<Data>,
) => {
  const { data, error, isLoading, mutate } = useSWR(
    customerId ? ([name, customerId] as const) : null,
    ([, id]) => read(id),
  );
  /** A failure shows in `error`. */
  const fetch = async () => {
    await mutate().catch(() => {});
  };
  return { data, error, isLoading: isLoading && !error, fetch };
};

export const useJourneyAlerts = (customerId: CustomerId) => {
  const { data, error, isLoading, fetch } = useRead('journey-alerts', customerId, getJourneyAlerts);
  return { alerts: data, isLoading, isError: error, fetchJourneyAlerts: fetch };
};

export const useTimetableAlerts = (customerId: CustomerId) => {
  const { data, error, isLoading, fetch } = useRead(
    'timetable-alerts',
    customerId,
    getTimetableAlerts,
  );
  return { alerts: data, isLoading, isError: error, fetchTimetableAlerts: fetch };
};

export const useReceivedJourneyAlerts = (customerId: CustomerId) => {
  const { data, error, isLoading, fetch } = useRead(
    'recieved-journey-alerts',
    customerId,
    getReceivedJourneyAlerts,
  );
  useReadOnReturn(fetch);
  return { receivedAlerts: data, isLoading, isError: error, fetchSentJourneyAlerts: fetch };
};

export const useNotificationPreference = (customerId: CustomerId) => {
  const { data, error, fetch } = useRead(
    'notification-preference',
    customerId,
    getNotificationPreference,
  );
  useReadOnReturn(fetch);
  return {
    notificationPreference: data,
    isLoading: Boolean(customerId) && !data && !error,
    isError: error,
    fetchNotificationPreference: fetch,
  };
};
