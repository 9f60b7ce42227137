import type { Station } from '../stations';
import { findJourneys, isTransfer } from '../timetable/journeys';
import { timeAt } from '../timetable/serviceDay';

interface LegQuery {
  readonly originCRS: Station;
  readonly destinationCRS: Station;
  readonly departure: string;
}

const EARLIER_MS = 30 * 60_000;
const LATER_MS = 90 * 60_000;

/** Texts are London's clock, whatever the zone of this computer. */
const shift = (time: string, milliseconds: number) =>
  new Date(Date.parse(`${time}Z`) + milliseconds).toISOString().slice(0, 19);

/** The direct trains around a time, for one leg of a claim. */
export const servicesFor = ({ originCRS, destinationCRS, departure }: LegQuery) =>
  findJourneys({
    origin: originCRS,
    destination: destinationCRS,
    start: shift(departure, -EARLIER_MS),
    end: shift(departure, LATER_MS),
    directOnly: true,
  }).flatMap(({ legs }) =>
    legs.flatMap((leg) => {
      if (isTransfer(leg)) {
        return [];
      }
      const { train, board, alight } = leg;
      const last = train.calls.at(-1)?.station;
      const destination = { crs: last?.crs, name: last?.name };
      return [
        {
          uid: train.uid,
          departureTime: timeAt(train.date, board.departure ?? 0).slice(11),
          arrivalTime: timeAt(train.date, alight.arrival ?? 0).slice(11),
          destination,
          destinations: [destination],
          toc: train.operator,
          associationLocation: null,
          associationType: null,
        },
      ];
    }),
  );
