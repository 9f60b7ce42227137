import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import type { PreviousAssistedJourney } from '../assistanceRecords';
import { findServices, getExpectedDeparture } from './assistanceServices';
import { getPreviousClock } from './journeyStart';

interface Match {
  readonly journey?: PreviousAssistedJourney;
  /** "yyyy-MM-dd" */
  readonly selectedDay: string;
  readonly services?: readonly FoundJourney[];
}

/** A way across London is a leg of the service, but of no booking. */
const describeTrains = (uids: readonly (string | undefined)[]) =>
  uids.filter(Boolean).sort().join();

const getHasMatchingLegsTrainUids = (service: FoundJourney, journey: PreviousAssistedJourney) =>
  describeTrains(service.legs.map(({ serviceDetails }) => serviceDetails?.trainUid)) ===
  describeTrains(journey.legs.map(({ trainUid }) => trainUid));

const isSameStation = (nlc: string | undefined, other: string | undefined) =>
  Boolean(nlc) && nlc === other;

/** The same trains at the same time on another day. */
export const travelAssistMatchService = ({ journey, selectedDay, services }: Match) =>
  journey &&
  services?.find(
    (service) =>
      isSameStation(service.origin.station?.nlc, journey.origin.nlc) &&
      isSameStation(service.destination.station?.nlc, journey.destination.nlc) &&
      getExpectedDeparture(service) === `${selectedDay}T${getPreviousClock(journey)}:00` &&
      getHasMatchingLegsTrainUids(service, journey),
  );

/** Looks for the trains of an earlier journey. Nothing if they do not run, or cannot be looked for. */
export const findPreviousService = async (
  journey: PreviousAssistedJourney,
  selectedDay: string,
) => {
  const services = await findServices({
    origin: journey.origin.nlc,
    destination: journey.destination.nlc,
    day: selectedDay,
    clock: getPreviousClock(journey),
  }).catch(() => []);
  return travelAssistMatchService({ journey, selectedDay, services });
};
