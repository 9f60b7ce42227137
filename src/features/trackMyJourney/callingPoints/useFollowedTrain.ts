/*
 * Reads the train asked for and, if one of its stops names another half, reads that half as well.
 * The association comes from the first train's stops, so the second read depends on the first. The
 * two trains may then be swapped, their stops joined and cut, and a ride worked out, whose train
 * and stations feed both live boards. Rows come from the joined stops first and from the boards
 * only when no stop matches.
 */
import { useMemo, useState } from 'react';
import { LiveTabs } from '@/config/liveBoards';
import {
  type LiveTrain,
  useDeparturesService,
} from '@/features/commonJourneys/useDeparturesService';
import {
  useArrivalsDepartureBoards,
  useDeparturesDepartureBoards,
} from '../boards/useServiceBoard';
import type { FollowedTrainParameters } from './followedTrainParameters';
import {
  chooseHalf,
  cutStops,
  findAssociation,
  findRide,
  joinStops,
  type Stops,
} from './trainHalves';

/**
 * One shared array, so a train without stops keeps the same `stops` on each render and the memos
 * that depend on it do not run again.
 */
const noStops: Stops = [];

/** An answer without stops does not replace those that were read before. */
const useTrain = (id = '') => {
  const service = useDeparturesService(id, '');
  const { departureService } = service;
  const [shown, setShown] = useState<{ id: string; record?: LiveTrain }>({ id });
  // State is set while rendering, so React renders again at once with the new value. It ends
  // there, because the id and the record then match what is shown.
  if (
    shown.id !== id ||
    (departureService?.locations?.length && departureService !== shown.record)
  ) {
    setShown({ id, record: departureService });
  }
  // Until an answer with stops has been kept, one without them is still handed on.
  const record = shown.record ?? departureService;
  const stops = record?.locations ?? noStops;
  return { ...service, record, train: useMemo(() => ({ id, stops }), [id, stops]) };
};

/** The train, its stops and the customer's two ends of the ride, read while the screen is in front. */
export const useFollowedTrain = (
  {
    departure,
    stationFromCRS,
    stationToCRS,
    activeTab,
    isHalfChosen = false,
  }: FollowedTrainParameters,
  isPartiallyVisible: boolean,
) => {
  const from = stationFromCRS ?? departure.origin.crs;
  const to = stationToCRS ?? departure.destination.crs;

  const asked = useTrain(departure.id);
  const association = useMemo(() => findAssociation(asked.train.stops), [asked.train]);
  // Hooks must run on every render, so this is called without an association too.
  const partner = useTrain(association?.serviceId);

  const halves = useMemo(() => {
    const both = { own: asked.train, other: partner.train, association };
    return isHalfChosen ? both : chooseHalf(both, to);
  }, [asked.train, partner.train, association, isHalfChosen, to]);
  const stops = useMemo(() => {
    const all = joinStops(halves, to);
    return isPartiallyVisible ? cutStops(all, from, to) : all;
  }, [halves, isPartiallyVisible, from, to]);

  const ride = findRide(halves, from, to);
  const isDepartures = activeTab === LiveTabs.DEPARTURES;
  // The flag does not look at the tab, since `destinationRow` is taken from this board on both. It
  // waits for the partner, whose stops can still move the ride to the other half.
  const departures = useDeparturesDepartureBoards(
    ride.from,
    ride.to,
    ride.trainId,
    !partner.departureServiceLoading,
  );
  const arrivals = useArrivalsDepartureBoards(
    ride.to,
    ride.from,
    ride.trainId,
    !isDepartures && !partner.departureServiceLoading,
  );
  const [board, boardFrom, boardTo] = isDepartures
    ? [departures, departures.departureBoard?.at, departures.departureBoard?.to]
    : [arrivals, arrivals.departureBoard?.from, arrivals.departureBoard?.at];

  // A train may call twice at a station: with stops A, B, A, this finds the first A to board at,
  // and `findLastStop` the last A to alight at.
  const findStop = (station?: string) => stops.find(({ crs }) => crs === station);
  const findLastStop = (station?: string) => stops.findLast(({ crs }) => crs === station);

  return {
    /** The half of the train in which the customer sits. */
    service: halves.own === asked.train ? asked.record : partner.record,
    halves,
    readAt: asked.departureServiceReadAt,
    error: asked.departureServiceError,
    readAgain: asked.readDepartureServiceAgain,
    isLoading: asked.departureServiceLoading || partner.departureServiceLoading || board.isLoading,
    stops,
    departureRow: findStop(from) ?? findStop(ride.from) ?? stops[0] ?? boardFrom,
    arrivalRow: findLastStop(to) ?? findLastStop(ride.to) ?? boardTo,
    ride,
    /** The live row at the end of the ride, with which tracking begins. */
    destinationRow: departures.departureBoard?.to,
  };
};
