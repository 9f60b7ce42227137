import useSWRImmutable from 'swr/immutable';
import type { LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import { useSelector } from '@/store/hooks';
import { getDelayedDay } from '../drafts/claimDay';
import { getDelayRepayDetailsItem } from '../drafts/delayRepayDetailsSlice';
import { getDelayRepayServices } from './getDelayRepayServices';
import type { DRManualLeg } from './journeyLegs';
import { getLastArrival, getSearchTime, selectServices, toDateTime } from './legTimes';

export interface LegValues {
  readonly leavingFrom: StationRecord | null;
  readonly goingTo: StationRecord | null;
  readonly departingAround: LondonClockDate | null;
}

/**
 * The trains that the customer may have taken for the next leg. Without an answer there are none: the
 * customer can then describe the journey.
 */
export const useLegServices = (
  { leavingFrom, goingTo, departingAround }: LegValues,
  finished: readonly DRManualLeg[],
) => {
  const { delayedDate } = useSelector(getDelayRepayDetailsItem);
  const lastArrival = getLastArrival(finished);
  const time = departingAround ? getSearchTime(departingAround, lastArrival) : 0;
  const isComplete = delayedDate && departingAround && leavingFrom?.crs && goingTo?.crs;
  const { data, error } = useSWRImmutable(
    isComplete
      ? ([
          'delay-repay/services',
          leavingFrom.crs ?? '',
          goingTo.crs ?? '',
          toDateTime(getDelayedDay(delayedDate), time),
        ] as const)
      : null,
    ([, from, to, departure]) => getDelayRepayServices(from, to, departure),
  );
  const found = data ?? (error ? [] : undefined);
  return {
    services: found && selectServices(found, time, lastArrival),
    isLoading: Boolean(isComplete) && !found,
  };
};
