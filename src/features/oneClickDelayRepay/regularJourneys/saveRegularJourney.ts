import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import { proveNewRecord } from '@/services/gateway/newRecord';
import type { RegularJourneyBody } from './regularJourneyBody';
import {
  deleteOCDRFavoriteJourney,
  getOCDRFavoriteJourneys,
  type OCDRFavoriteJourney,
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

const read = async (customerId: number) => (await getOCDRFavoriteJourneys(customerId)).journeys;

/** Each journey counts against the limit, so none is added twice. */
const addRegularJourney = (customerId: number, body: RegularJourneyBody) => {
  const isWanted = (saved: OCDRFavoriteJourney) => describeSaved(saved) === describeBody(body);
  return confirmChange(
    async (before = []) => before.some(isWanted) || postOCDRFavoriteJourney(customerId, body),
    {
      read: () => read(customerId),
      ...proveNewRecord<OCDRFavoriteJourney>({
        isWanted,
        getId: ({ journeyId }) => journeyId,
        remove: ({ journeyId }) => deleteOCDRFavoriteJourney(customerId, journeyId),
      }),
      key: ['addRegularJourney', customerId, body],
    },
  );
};

/** Adds the journey or changes an earlier one. */
export const saveRegularJourney = async (customerId: number, body: RegularJourneyBody) => {
  const { journeyId } = body;
  if (journeyId === null) {
    return addRegularJourney(customerId, body);
  }
  return confirmChange(() => putOCDRFavoriteJourney(customerId, journeyId, body), {
    read: () => read(customerId),
    isDone: (journeys) =>
      journeys.some(
        (saved) =>
          isSameId(saved.journeyId, journeyId) && describeSaved(saved) === describeBody(body),
      ),
    key: ['regularJourney', customerId, body],
  });
};
