/*
 * Shows one leg of a live service and picks its view by mode. Legs on foot become a WalkLegItem or
 * TransferLegItem. The others become a TransportLegView with notes, bulletins and extras around
 * it. Data arrives in two steps: useServiceOutlook is asked about the leg's stations and times,
 * and the serviceId it yields feeds useDeparturesService, whose bulletin is shown below the leg.
 * That same serviceId decides whether the calling points can be opened, so these parts fill in
 * after the timetable is already on screen.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { ServiceBulletin } from '@/components/bulletins/ServiceBulletin';
import { RealTimeClassification, ServiceMode } from '@/config/journeys';
import { Routes } from '@/config/routes';
import { getDestinationPlatform, getStartingPlatform } from '@/model/live/journeyTexts';
import { getClassification } from '@/model/live/legStatus';
import {
  getArrivalTimetable,
  getDepartureTimetable,
  getJourneyDuration,
} from '@/model/live/legTimes';
import type { LiveLeg, LiveLegStation } from '@/model/live/records';
import { getStationName } from '@/model/stations/stationList';
import { styled } from '@/theme/styled';
import type { CallingPointsParameters } from '../callingPoints/callingPointsParameters';
import { ChangeBanner } from '../legs/ChangeBanner';
import { LegNotesView } from '../legs/LegNotesView';
import { TrainExtras } from '../legs/TrainExtras';
import { TransferLegItem } from '../legs/TransferLegItem';
import { TransportLegView } from '../legs/TransportLegView';
import { WalkLegItem } from '../legs/WalkLegItem';
import { useDeparturesService } from '../useDeparturesService';
import { useServiceOutlook } from '../useServiceOutlook';

/**
 * Typed as plain strings so that includes accepts whatever mode a leg carries. Modes missing from
 * this list, such as UNDERGROUND, get no press handler for calling points.
 */
const modesWithCallingPoints: readonly string[] = [ServiceMode.TRAIN, ServiceMode.REPLACEMENT_BUS];
const modesOnFoot: readonly string[] = [ServiceMode.WALK, ServiceMode.TRANSFER];

/**
 * The lookup may find nothing, so the result is read with ?. below, and a leg without a known
 * station still renders, just without a name.
 */
const findStation = (station?: LiveLegStation) => getStationName(station?.crs ?? '');

interface LegProps {
  leg: LiveLeg;
  /** Whether this is the last leg of the service. */
  isEndOfLeg?: boolean;
  /**
   * ServiceDetails passes this on even when it is undefined, and the default in the parameter list
   * then applies.
   */
  callingPointsScreenName?: Routes;
}

/** One leg of a live service; what its train is usually like is added once it is known. */
export const Leg = ({
  leg,
  isEndOfLeg = false,
  callingPointsScreenName = Routes.HOME_COMMON_JOURNEY_CALLING_POINTS,
}: LegProps) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // The id also tells where the journey starts: a leg whose id is 1 as a number gets
  // isStartOfJourney, so '1' and 1 both count.
  const { id, mode, operator, board, alight, scheduledTime } = leg;
  // The last argument is false for legs on foot. The hook is still called for them, because hooks
  // must run in the same order on each render.
  const { data: outlook } = useServiceOutlook(
    board?.crs,
    alight?.crs,
    scheduledTime?.departure ?? '',
    scheduledTime?.arrival ?? '',
    id,
    !modesOnFoot.includes(mode),
  );
  // Undefined until the outlook has data. Until then no calling points can be opened.
  const serviceId = outlook?.serviceId;
  // The second argument is a key built from the leg itself. Missing parts join as empty text, so
  // ASH, BEX, no departure and id 1 give 'ASHBEX1'.
  const { departureService } = useDeparturesService(
    serviceId,
    [board?.crs, alight?.crs, scheduledTime?.departure, id].join(''),
  );
  const start = findStation(board);
  const end = findStation(alight);

  // This early return has to stay below the hooks above. Moved before them, a change of mode
  // between renders would change the number of hooks called.
  if (modesOnFoot.includes(mode)) {
    const way = {
      legId: String(id),
      stationNameFrom: start?.name,
      stationNameFromCrs: start?.crs,
      stationNameTo: end?.name,
      stationNameToCrs: end?.crs,
    };
    return mode === ServiceMode.WALK ? (
      <WalkLegItem {...way} startTime={scheduledTime?.departure} endTime={scheduledTime?.arrival} />
    ) : (
      <TransferLegItem {...way} />
    );
  }

  // The timetable and platform helpers take a list of legs. A list of one gives the times and
  // platforms of this leg alone, not of the whole service.
  const departure = getDepartureTimetable([leg]);
  const arrival = getArrivalTimetable([leg]);
  const { classification, realtimeClassification } = getClassification(leg);
  // Spread into both departure and arrival, so the two ends of a leg cannot show different states.
  const status = {
    classification,
    realtimeClassification,
    isCancelled: realtimeClassification === RealTimeClassification.CANCELLED,
  };
  // The id comes in as a parameter because the handler is made only where serviceId is known to be
  // set, which lets trainId be a plain string here.
  const openCallingPoints = (trainId: string) => {
    const parameters: CallingPointsParameters = { leg, serviceId: trainId, realtimeClassification };
    navigation.navigate(callingPointsScreenName as string, parameters);
  };

  return (
    <Space>
      <TransportLegView
        departure={{
          ...status,
          stationName: start?.name,
          stationCrs: start?.crs,
          stepFreeAccessCoverage: board?.stepFreeAccessCoverage,
          stepFreeAccessNote: board?.stepFreeAccessNote,
          platform: getStartingPlatform([leg]).platform,
          actualTime: departure.realDepartureTime,
          scheduledTime: departure.scheduledDepartureTime,
          actualTimeRaw: departure.realDepartureTimeRaw,
          scheduledTimeRaw: departure.scheduledDepartureTimeRaw,
        }}
        arrival={{
          ...status,
          stationName: end?.name,
          stationCrs: end?.crs,
          stepFreeAccessCoverage: alight?.stepFreeAccessCoverage,
          stepFreeAccessNote: alight?.stepFreeAccessNote,
          platform: getDestinationPlatform([leg]).destinationPlatform ?? undefined,
          actualTime: arrival.realArrivalTime,
          scheduledTime: arrival.scheduledArrivalTime,
          actualTimeRaw: arrival.realArrivalTimeRaw,
          scheduledTimeRaw: arrival.scheduledArrivalTimeRaw,
        }}
        mode={mode}
        operatorCode={operator?.code}
        duration={getJourneyDuration(leg).duration}
        isStartOfJourney={Number(id) === 1}
        isEndOfJourney={isEndOfLeg}
      >
        <LegNotesView
          mode={mode}
          operatorName={operator?.name}
          length={outlook?.length}
          undergroundTravelInformation={
            mode === ServiceMode.UNDERGROUND ? leg.undergroundTravelInformation : undefined
          }
          onCallingPointsPress={
            serviceId && modesWithCallingPoints.includes(mode)
              ? () => openCallingPoints(serviceId)
              : undefined
          }
        />
      </TransportLegView>
      <ServiceBulletin bulletin={departureService?.bulletin} />
      <TrainExtras outlook={outlook} />
      {!isEndOfLeg && <ChangeBanner />}
    </Space>
  );
};

const Space = styled.View(({ theme }) => ({ rowGap: theme.margins.sm }));
