import { SPLIT_TYPE } from '@/config/liveBoards';
import { toId } from '@/model/build';
import type { LiveCallingPoint } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';

export type Stops = readonly LiveCallingPoint[];

export interface Train {
  /** The run id. */
  readonly id: string;
  /** Empty until they are read. */
  readonly stops: Stops;
}

/** Another train that is one with this train before (`DIVIDE`) or after (`JOIN`) a station. */
export interface Association {
  readonly category: SPLIT_TYPE;
  readonly serviceId: string;
  /** The station where they part or meet. */
  readonly crs?: string;
}

const isSplitType = (category?: string): category is SPLIT_TYPE =>
  Object.values<string | undefined>(SPLIT_TYPE).includes(category);

const readAssociation = ({ crs, associations }: LiveCallingPoint): Association | undefined => {
  const { category, serviceId } = associations?.[0] ?? {};
  return serviceId && isSplitType(category)
    ? { category, serviceId: toId(serviceId), crs }
    : undefined;
};

/** The last one counts if there are several. */
export const findAssociation = (stops: Stops) =>
  stops.map(readAssociation).findLast((association) => association !== undefined);

const calls = (stops: Stops, station?: string) => stops.some(({ crs }) => crs === station);

const getStopsAfter = (stops: Stops, station?: string) =>
  stops.slice(stops.findIndex(({ crs }) => crs === station) + 1);

/** A destination that only the other half of a train serves. */
const isBeyond = (own: Train, other: Train, { crs }: Association, destination?: string) =>
  destination !== undefined &&
  !calls(own.stops, destination) &&
  calls(getStopsAfter(other.stops, crs), destination);

export interface Halves {
  readonly own: Train;
  readonly other?: Train;
  readonly association?: Association;
}

/** The customer sits in the half that goes to the destination, whichever half was asked for. */
export const chooseHalf = (halves: Halves, destination?: string): Halves => {
  const { own, other, association } = halves;
  return other &&
    association?.category === SPLIT_TYPE.DIVIDE &&
    isBeyond(own, other, association, destination)
    ? { own: other, other: own, association: { ...association, serviceId: own.id } }
    : halves;
};

const startsLater = ([first]: Stops, [other]: Stops) =>
  new ServiceTime(first?.std || '') > new ServiceTime(other?.std || '');

/** All stops that the customer may pass: the other half's as well, where both are one train. */
export const joinStops = ({ own, other, association }: Halves, destination?: string): Stops => {
  if (!association || !other?.stops.length) {
    return own.stops;
  }
  const isLater = startsLater(own.stops, other.stops);
  if (association.category === SPLIT_TYPE.DIVIDE) {
    const meeting = other.stops.findIndex(({ crs }) => crs === association.crs);
    return isLater ? [...other.stops.slice(0, Math.max(meeting, 0)), ...own.stops] : own.stops;
  }
  return !isLater || isBeyond(own, other, association, destination)
    ? [...own.stops, ...getStopsAfter(other.stops, association.crs)]
    : own.stops;
};

/** The train that brings the customer to the destination, and where it takes them on and sets them down. */
export interface Ride {
  readonly trainId: string;
  readonly from?: string;
  readonly to?: string;
}

/** The stations are the customer's where the train calls there, or its own ends. */
export const findRide = ({ own, other, association }: Halves, from?: string, to?: string): Ride => {
  if (!own.stops.length) {
    return { trainId: own.id, from, to };
  }
  const isOnOther =
    other && association?.category === SPLIT_TYPE.JOIN && isBeyond(own, other, association, to);
  const { id, stops } = isOnOther ? other : own;
  const start = isOnOther ? association.crs : stops[0]?.crs;
  return {
    trainId: id,
    from: calls(stops, from) ? from : start,
    to: calls(stops, to) ? to : stops.at(-1)?.crs,
  };
};

/** The customer's part of the stops; an end that is not among them leaves all stops on its side. */
export const cutStops = (stops: Stops, from?: string, to?: string): Stops => {
  const start = Math.max(
    stops.findIndex(({ crs }) => crs === from),
    0,
  );
  const end = stops.findIndex(({ crs }, index) => index > start && crs === to);
  return stops.slice(start, end < 0 ? undefined : end + 1);
};

/** Where a half goes after it has left, or came from before it joined: passengers know it by that. */
export const getSplitStation = (category: SPLIT_TYPE, stops: Stops = []) =>
  stops.at(category === SPLIT_TYPE.DIVIDE ? -1 : 0)?.locationName;

/** Another half of a train, with its name if it has been read. */
export interface NamedHalf extends Association {
  readonly station?: string;
}

/** The stops at which the customer can change over to another half, with that half. */
export const findSplitStations = (
  stops: Stops,
  { own, other }: Halves,
  departureRow?: LiveCallingPoint,
): ReadonlyMap<LiveCallingPoint, NamedHalf> => {
  const start = departureRow?.std;
  const found = stops.flatMap((stop) => {
    const association = readAssociation(stop);
    const isAhead = !start || new ServiceTime(stop.std || '') >= new ServiceTime(start);
    if (!association || association.serviceId === own.id || !isAhead) {
      return [];
    }
    const { serviceId, category } = association;
    const station = serviceId === other?.id ? getSplitStation(category, other.stops) : undefined;
    return [[stop, { ...association, station }] as const];
  });
  return new Map(found);
};
