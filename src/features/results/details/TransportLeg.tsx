/*
 * Turns a planned leg into the props of the shared transport leg view. The leg is parsed together
 * with its journey into a timed leg, from which the departure and arrival times are read, while
 * names, platforms and cancellations come from the first origin and the first destination. The
 * notes on the leg are passed as children of the view.
 */
import { getLegMode } from '@/components/journeys/serviceIcon';
import { Classification, RealTimeClassification } from '@/config/journeys';
import { TransportLegView } from '@/features/commonJourneys/legs/TransportLegView';
import type { Journey } from '@/model/journeyPlan/Journey';
import type { Leg } from '@/model/journeyPlan/Leg';
import { getArrivalTimetable, getDepartureTimetable } from '@/model/live/legTimes';
import { parseJPLeg } from '@/model/live/plannedLegs';
import { LegNotes } from './LegNotes';

interface TransportLegProps {
  leg: Leg;
  journey: Journey;
  duration: string;
  /**
   * Handed to the view as `isEndOfJourney`.
   */
  isEndOfLeg: boolean;
  onCallingPointsPress: () => void;
}

export const TransportLeg = ({
  leg,
  journey,
  duration,
  isEndOfLeg,
  onCallingPointsPress,
}: TransportLegProps) => {
  const { serviceDetails } = leg;
  const mode = getLegMode(leg);
  const timedLeg = parseJPLeg(leg, journey);
  // The timetable readers take a list of legs, so the single leg is wrapped in an array.
  const departure = getDepartureTimetable([timedLeg]);
  const arrival = getArrivalTimetable([timedLeg]);
  // One scheduled time, at either end, is enough to class both ends as on time; with neither, the
  // classification is empty.
  const isTimed = timedLeg.scheduledTime.departure || timedLeg.scheduledTime.arrival;
  const common = {
    classification: isTimed ? Classification.ONTIME : '',
    realtimeClassification: RealTimeClassification.ONTIME,
  };
  // An empty origin or destination list gives an undefined stop. The fields are then undefined and
  // the spread adds nothing, so the view still gets both ends.
  const readStop = (stop: Leg['origin'][number] | undefined) => ({
    stationName: stop?.station?.name,
    stationCrs: stop?.station?.crs,
    platform: stop?.platform,
    isCancelled: stop?.cancelled,
    ...stop?.station?.accessibilityData,
  });

  // The id is compared as a number, so an id of '1' marks the start of the journey just as 1 does.
  return (
    <TransportLegView
      departure={{
        ...common,
        ...readStop(leg.origin[0]),
        actualTime: departure.realDepartureTime,
        scheduledTime: departure.scheduledDepartureTime,
        actualTimeRaw: departure.realDepartureTimeRaw,
        scheduledTimeRaw: departure.scheduledDepartureTimeRaw,
      }}
      arrival={{
        ...common,
        ...readStop(leg.destination[0]),
        actualTime: arrival.realArrivalTime,
        scheduledTime: arrival.scheduledArrivalTime,
        actualTimeRaw: arrival.realArrivalTimeRaw,
        scheduledTimeRaw: arrival.scheduledArrivalTimeRaw,
      }}
      mode={mode}
      operatorCode={serviceDetails?.toc?.code}
      duration={duration}
      isStartOfJourney={Number(leg.id) === 1}
      isEndOfJourney={isEndOfLeg}
    >
      <LegNotes leg={leg} onCallingPointsPress={onCallingPointsPress} />
    </TransportLegView>
  );
};
