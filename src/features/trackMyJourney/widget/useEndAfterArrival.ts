import { useEffect } from 'react';
import { ServiceTime } from '@/model/ServiceTime';
import { useSelector } from '@/store/hooks';
import { stopTracking } from '../tracking';
import { selectArrivedInfo } from '../trackMyJourneySlice';

const CHECK_MS = 1000;
/** In minutes. */
const SHOWN_AFTER_ARRIVAL = 5;

/** Leaves the arrival on Home for a while, then ends the tracking. */
export const useEndAfterArrival = () => {
  const timestamp = useSelector(selectArrivedInfo)?.timestamp;
  useEffect(() => {
    if (!timestamp) {
      return;
    }
    const timer = setInterval(() => {
      const { minutes } = ServiceTime.now().diff(new ServiceTime(timestamp), 'minutes');
      // A time that cannot be read ends it as well.
      if (!(minutes < SHOWN_AFTER_ARRIVAL)) {
        stopTracking();
      }
    }, CHECK_MS);
    return () => clearInterval(timer);
  }, [timestamp]);
};
