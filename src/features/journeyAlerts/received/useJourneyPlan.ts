import useSWR from 'swr';
import { getRequestBody } from '@/features/commonJourneys/fetchCommonJourney';
import { postJourneyPlan } from '@/features/commonJourneys/postJourneyPlan';
import { ServiceTime } from '@/model/ServiceTime';
import { readLive } from '@/services/liveReads';
import { getConfigCommonJourneyRefreshInterval } from '@/services/settings/settingsSlice';
import { useSelector } from '@/store/hooks';
import type { ReceivedAlert } from '../records';

/** The alert's train as it runs now; undefined until the plan has come, and if it has no such train. */
export const useJourneyPlan = ({
  origin,
  destination,
  std,
}: Pick<ReceivedAlert, 'origin' | 'destination' | 'std'>) => {
  const interval = useSelector(getConfigCommonJourneyRefreshInterval);
  const departureTime = std?.replace(' ', 'T');
  const { data } = useSWR(
    ['journey-plan', origin, destination, departureTime] as const,
    ([, from, to, time]) =>
      postJourneyPlan(
        getRequestBody({ journey: { from: { crs: from }, to: { crs: to } } }),
        new ServiceTime(time).formatISOForAPI(),
      ),
    readLive(interval),
  );
  const services = data?.outwardJourney ?? [];
  // A train that is later than this one may be listed before it.
  return (
    services.find(({ scheduledTime }) => scheduledTime?.departure === departureTime) ?? services[0]
  );
};
