import { Config } from '@/config/Config';
import type { DayOfWeekType, DaysOfWeek } from '@/config/dates';
import { fields, toId } from '@/model/build';
import type { StationRecord } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { RegularJourneyBody } from './regularJourneyBody';

type Id = string | number;

/** A route that the customer travels regularly, by the same trains. */
export interface OCDRFavoriteJourney {
  readonly journeyId: Id;
  readonly origin: StationRecord;
  readonly destination: StationRecord;
  readonly daysOfWeek: readonly Lowercase<DaysOfWeek>[];
  /** When each train leaves, "HH:mm". */
  readonly serviceTimes: readonly string[];
  readonly journeyType: Lowercase<DayOfWeekType>;
}

export interface OCDRFavoriteJourneyList {
  readonly journeys: readonly OCDRFavoriteJourney[];
  /** How many more the back end takes; a train on one day counts once. */
  readonly remainingJourneys?: number;
}

const getPath = (customerId: Id, ...rest: readonly Id[]) =>
  [
    '/delay-repay/favourite-journey/customer',
    toPathSegment(customerId),
    ...rest.map(toPathSegment),
  ].join('/');

const withCode = (station: StationRecord): StationRecord =>
  station.nlc === undefined ? station : { ...station, nlc: toId(station.nlc) };

export const getOCDRFavoriteJourneys = async (
  customerId?: Id | null,
): Promise<OCDRFavoriteJourneyList> => {
  if (!customerId) {
    return { journeys: [], remainingJourneys: 0 };
  }
  const { data, status } = await apiGateway.get(getPath(customerId, 'journeys'));
  return {
    // Whoever has no journeys yet may add all of them.
    ...(status === 204 && { remainingJourneys: Config.ocdrFavoriteJourneysLimit }),
    ...data,
    journeys: fields.records<OCDRFavoriteJourney>(data.journeys).map((journey) => ({
      ...journey,
      origin: withCode(journey.origin),
      destination: withCode(journey.destination),
      daysOfWeek: fields.strings(journey.daysOfWeek) as OCDRFavoriteJourney['daysOfWeek'],
      serviceTimes: fields.strings(journey.serviceTimes),
    })),
  };
};

export const deleteOCDRFavoriteJourney = async (customerId: Id, journeyId: Id) => {
  const { data } = await apiGateway.delete(getPath(customerId, 'journeys', journeyId));
  return data;
};

export const postOCDRFavoriteJourney = async (customerId: Id, body: RegularJourneyBody) => {
  const { data } = await apiGateway.post(getPath(customerId), body);
  return data;
};

export const putOCDRFavoriteJourney = async (
  customerId: Id,
  journeyId: Id,
  body: RegularJourneyBody,
) => {
  const { data } = await apiGateway.put(getPath(customerId, 'journeys', journeyId), body);
  return data;
};
