import { useMemo } from 'react';
import { SecondaryText } from '@/components/text/presets';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import type { LiveCallingPoint } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import {
  DelayedTrainTime,
  OfficiallyCanceledTrainTime,
  UnknownDelayedTrainTime,
} from '../trainTexts';
import { useLiveJourneyDetails } from '../useLiveJourneyDetails';

const { ARRIVALS, DEPARTURES } = LiveTabs;

/** How a train runs at a stop. Where its arrival has no new time, its departure's counts, and the other way round. */
export const useStopDetails = (stop: LiveCallingPoint, tab: LiveTabs, isDeparted: boolean) => {
  const row = useMemo(
    // A stop with an actual time is no longer late by an unknown amount.
    () => ({ ...stop, isDeparted, isDelayed: stop.isDelayed && !stop.ata && !stop.atd }),
    [stop, isDeparted],
  );
  const { journeyStatus, differenceInMinutes } = useLiveJourneyDetails(row, tab);
  const other = useLiveJourneyDetails(row, tab === ARRIVALS ? DEPARTURES : ARRIVALS);
  return {
    status: journeyStatus,
    times: differenceInMinutes.extra ?? other.differenceInMinutes.extra,
  };
};

interface StopTimeProps {
  stop: LiveCallingPoint;
  /** Whether the train's arrival or its departure is shown. */
  tab: LiveTabs;
}

/** The timetable's time at a stop, and what has become of it. */
export const StopTime = ({ stop, tab }: StopTimeProps) => {
  const { status, times } = useStopDetails(stop, tab, false);
  const scheduled = tab === ARRIVALS ? stop.sta || stop.std : stop.std || stop.sta;
  switch (status) {
    case JourneyLiveStatus.DELAYED:
      return <UnknownDelayedTrainTime sta={scheduled} />;
    case JourneyLiveStatus.CANCELLED:
      return <OfficiallyCanceledTrainTime sta={scheduled} />;
    case JourneyLiveStatus.DELAYED_KNOWN_TIME:
      return <DelayedTrainTime eta={times?.newTime} sta={times?.oldTime} />;
    default:
      return <SecondaryText>{scheduled && new ServiceTime(scheduled).formatTime()}</SecondaryText>;
  }
};
