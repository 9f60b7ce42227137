import { useMemo } from 'react';
import { getServiceStatusMessage } from '@/components/journeys/journeyStatus';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import { ServiceTime } from '@/model/ServiceTime';
import { type BoardRow, isBoardingCancelled } from '../boards/serviceBoards';
import { useLiveJourneyDetails } from '../useLiveJourneyDetails';

const formatTime = (time: ServiceTime) => (time.isValid ? time.formatTime() : '');

/** How the train runs at one end of the ride, and the times to show there. */
const useEnd = (row: BoardRow | undefined, tab: LiveTabs) => {
  // A train that is known to have been there is no longer late by an unknown amount.
  const passed = useMemo(
    () => ({
      ...row,
      isDeparted: Boolean(tab === LiveTabs.ARRIVALS && row?.ata) || Boolean(row?.atd),
    }),
    [row, tab],
  );
  const { journeyStatus, severity, differenceInMinutes } = useLiveJourneyDetails(passed, tab);
  const isDeparture = tab === LiveTabs.DEPARTURES;
  const scheduledTime = formatTime(new ServiceTime((isDeparture ? row?.std : row?.sta) || ''));
  const isTimed =
    journeyStatus === JourneyLiveStatus.DELAYED_KNOWN_TIME ||
    journeyStatus === JourneyLiveStatus.DEPARTED;
  const newTime = isTimed ? differenceInMinutes.extra?.newTime.formatTime() : undefined;
  return {
    name: row?.locationName ?? '',
    status: journeyStatus,
    severity,
    scheduledTime,
    /** Undefined unless it differs from the timetable's. */
    newTime: newTime === scheduledTime ? undefined : newTime,
  };
};

export type RideEnd = ReturnType<typeof useEnd>;

/** In whole minutes; 0 when it is not known. */
const getDuration = (departure?: BoardRow, arrival?: BoardRow) => {
  const start = new ServiceTime(departure?.atd || departure?.etd || departure?.std || '');
  const end = new ServiceTime(arrival?.ata || arrival?.eta || arrival?.sta || '');
  return Math.max(Math.floor(end.diff(start, 'minutes').minutes) || 0, 0);
};

/** The customer's part of a train's journey, with its times and state. */
export const useRideDetails = (departureRow?: BoardRow, arrivalRow?: BoardRow) => {
  const departure = useEnd(departureRow, LiveTabs.DEPARTURES);
  const arrival = useEnd(arrivalRow, LiveTabs.ARRIVALS);
  const isCancelled =
    arrival.status === JourneyLiveStatus.CANCELLED || isBoardingCancelled(departureRow);
  const duration = getDuration(departureRow, arrivalRow);
  return {
    departure,
    arrival,
    hours: Math.floor(duration / 60),
    minutes: duration % 60,
    isOver: isCancelled || Boolean(arrivalRow?.ata || arrivalRow?.atd),
    statusMessage: isCancelled
      ? ('tmj.cancelled' as const)
      : getServiceStatusMessage(arrival.status, arrival.severity),
  };
};

export type RideDetails = ReturnType<typeof useRideDetails>;
