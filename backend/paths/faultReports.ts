import { z } from 'zod';
import { FaultLocation } from '@/config/faultReporting';
import { answer, type Family, Refusal, readBody, readQuery } from '../http';
import { timeText } from '../world/clock';
import { type Station, stationByCode } from '../world/stations';
import { findJourneys, isTransfer } from '../world/timetable/journeys';
import { timeAt } from '../world/timetable/serviceDay';
import { stationCode } from './stationCode';

/** How many minutes before and after the time asked for the trains may have left. */
const [EARLIER, LATER] = [-30, 60];

const journey = z.object({
  originCRS: stationCode,
  destinationCRS: stationCode,
  departureDate: z.iso.datetime({ local: true }),
});

const given = z.string().min(1);
const fault = {
  faultDescription: z.string().min(20).max(8000),
  contactDetails: z.strictObject({
    title: given,
    firstName: z.string().min(2),
    lastName: z.string().min(2),
    addressLine1: z.string(),
    addressLine2: z.string(),
    town: z.string(),
    county: z.string(),
    postCode: z.string(),
    contactMethod: z.string(),
    contactNumber: given.optional(),
    email: z.email(),
  }),
};

const bodies = {
  train: z.strictObject({
    ...fault,
    origin: given,
    destination: given,
    scheduledDepartureDate: z.iso.date(),
    scheduledDepartureTime: given,
    coachNumber: given.max(5).optional(),
  }),
  station: z.strictObject({
    ...fault,
    stationName: given,
    location: z.enum(FaultLocation),
    platformNumber: given.max(2).optional(),
  }),
  other: z.strictObject(fault),
};

/** Large stations have every kind of place. */
const placesOf = ({ facilities }: Station) => {
  const has = (facility: string) => facilities.includes(facility);
  const isLarge = facilities.length > 5;
  const missing = new Set<FaultLocation>([
    ...(has('Ticket office') ? [] : [FaultLocation.BOOKING_HALL]),
    ...(has('Car park') ? [] : [FaultLocation.CAR_PARK]),
    ...(has('Lifts') ? [] : [FaultLocation.LIFT]),
    ...(has('Waiting room') ? [] : [FaultLocation.WAITING_ROOM]),
    ...(isLarge ? [] : [FaultLocation.ESCALATOR, FaultLocation.UNDERPASS]),
  ]);
  return Object.values(FaultLocation).filter((place) => !missing.has(place));
};

/** Reports of what is broken or dirty. */
export const faultReports: Family = (api, world) => {
  api.get('/fault-report/journeys', (c) => {
    const { originCRS, destinationCRS, departureDate } = readQuery(c, journey);
    const found = findJourneys({
      origin: originCRS,
      destination: destinationCRS,
      start: timeAt(departureDate, EARLIER),
      end: [timeAt(departureDate, LATER), timeText(world.clock.now())].sort()[0] ?? '',
      directOnly: true,
    });
    const journeys = found.flatMap(({ legs }) =>
      legs.flatMap((leg) => {
        if (isTransfer(leg)) {
          return [];
        }
        const { train, board } = leg;
        const departure = timeAt(train.date, board.departure ?? 0);
        return {
          origin: train.calls[0]?.station.name,
          destination: train.calls.at(-1)?.station.name,
          departureDate: departure.slice(0, 10),
          departureTime: departure.slice(11, 16),
        };
      }),
    );
    return c.json({ journeys });
  });

  api.get('/fault-report/locations/:crs', (c) => {
    const station = stationByCode(c.req.param('crs'));
    if (!station) {
      throw new Refusal(404, 'There is no such station.');
    }
    return c.json({ locations: placesOf(station) });
  });

  for (const [kind, body] of Object.entries(bodies)) {
    api.post(`/fault-report/${kind}`, async (c) => {
      const { id } = world.cases.open(await readBody(c, body));
      return answer(c, { webformResult: { caseSysid: id } });
    });
  }
};
