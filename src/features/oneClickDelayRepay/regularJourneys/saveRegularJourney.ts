import { confirmChange } from '@/services/gateway/confirmChange';
import type { RegularJourneyBody } from './regularJourneyBody';
import {
  getOCDRFavoriteJourneys,
  type OCDRFavoriteJourney,
  type OCDRFavoriteJourneyList,
  postOCDRFavoriteJourney,
  putOCDRFavoriteJourney,
} from './requests';

const describe = (origin = '', destination = '', ...lists: readonly (readonly string[])[]) =>
  JSON.stringify([origin, destination, ...lists.map((list) => [...list].sort())]);

const describeSaved = ({ origin, destination, daysOfWeek, serviceTimes }: OCDRFavoriteJourney) =>
  describe(origin.nlc, destination.nlc, daysOfWeek, serviceTimes);

const describeBody = ({ origin, destination, daysOfWeek, services }: RegularJourneyBody) =>
  describe(
    origin,
    destination,
    daysOfWeek,
    services.map(({ time }) => time),
  );

/** Adds the journey or changes an earlier one. Each counts against the limit, so none is added twice. */
export const saveRegularJourney = async (customerId: number, body: RegularJourneyBody) => {
  const { journeyId } = body;
  const read = () => getOCDRFavoriteJourneys(customerId);
  const isDone = ({ journeys }: OCDRFavoriteJourneyList) =>
    journeys.some(
      (saved) =>
        (journeyId === null || saved.journeyId === journeyId) &&
        describeSaved(saved) === describeBody(body),
    );
  if (journeyId === null && isDone(await read())) {
    return;
  }
  await confirmChange(
    () =>
      journeyId === null
        ? postOCDRFavoriteJourney(customerId, body)
        : putOCDRFavoriteJourney(customerId, journeyId, body),
    { read, isDone, key: ['regularJourney', customerId, body] },
  );
};
