import { z } from 'zod';
import { AssistanceLocation, AssistanceReason } from '@/config/assistedTravel';
import {
  answer,
  customerOfPath,
  type Family,
  Refusal,
  type Request,
  readBody,
  readQuery,
} from '../http';
import type { Booking } from '../world/assistance';
import type { Customer } from '../world/customers';
import { faresOf, isPaid } from '../world/orders/order';
import { stationByCode } from '../world/stations';

const given = z.string().min(1);
const optional = z
  .string()
  .nullish()
  .transform((text) => text ?? undefined);
const yesOrNo = z.enum(['yes', 'no']);
const titles = ['Mr', 'Mrs', 'Miss', 'Ms', 'Dr', 'Mx'];

const address = {
  title: z.enum(titles),
  addressLine1: given,
  addressLine2: optional,
  town: given,
  county: optional,
  postCode: given,
  contactNumber: given,
};

const needs = {
  contactMethod: z.enum(['email', 'phone']),
  assistanceLocation: z.enum(Object.values(AssistanceLocation)),
  otherAssistanceLocation: optional,
  reasonForAssistance: z.array(z.enum(Object.values(AssistanceReason))).min(1),
  otherAssistanceType: optional,
  participateSurvey: yesOrNo,
  participateImprovementSurvey: yesOrNo,
  pushNotify: z.boolean().nullish(),
};

const profile = z.object({ ...address, ...needs, firstNames: given, surname: given });

const day = z.string().regex(/^\d\d\/\d\d\/\d{4}$/);
const twoDigits = z.string().regex(/^\d\d$/);

const leg = z.object({
  departure: z.looseObject({ name: given, nlc: given }),
  arrival: z.looseObject({ name: given, nlc: given }),
  changeAt: z.null(),
  departureDate: day,
  departureHour: twoDigits,
  departureMinutes: twoDigits,
  arrivalDate: day,
  arrivalHour: twoDigits,
  arrivalMinutes: twoDigits,
  trainUid: given,
});

const form = z.object({
  personalDetails: z.object({ ...address, firstName: given, lastName: given, email: z.email() }),
  caseDetails: z.object(needs),
  journeyDetails: z.object({
    orderId: given.optional(),
    outwardFareId: z.number().optional(),
    returnFareId: z.number().nullish(),
    outwardJourney: z.array(leg).min(1),
    returnJourney: z.array(leg).nullable(),
    pushNotify: z.boolean().nullish(),
  }),
});

/** Profiles and bookings of passengers who need help at stations. */
export const travelAssist: Family = (api, world) => {
  const show = (booking: Booking) => {
    const { outwardJourney, returnJourney, pushNotify } = booking.journeyDetails;
    const inward = returnJourney ?? [];
    return {
      sysId: booking.sysId,
      number: booking.number,
      personalDetails: booking.personalDetails,
      caseDetails: booking.caseDetails,
      journeyDetails: {
        outwardJourney,
        returnJourney: inward,
        outwardJourneyState: world.assistance.stateOf(booking, outwardJourney),
        returnJourneyState: world.assistance.stateOf(booking, inward),
        outwardJourneyPaReference: `${booking.number}-1`,
        returnJourneyPaReference: inward.length > 0 ? `${booking.number}-2` : undefined,
        pushNotify: pushNotify ?? false,
      },
    };
  };

  /** The fares of the customer's paid order that the booking names. */
  const findFares = (customer: Customer | undefined, { journeyDetails }: z.infer<typeof form>) => {
    const { orderId, outwardFareId, returnFareId, returnJourney } = journeyDetails;
    if (orderId === undefined) {
      return [];
    }
    const order = world.orders.byId(orderId);
    if (!order || !isPaid(order) || order.customerId !== customer?.id) {
      throw new Refusal(400, 'The order is not paid, or is not the customer’s.');
    }
    const ids = [outwardFareId, returnJourney?.length ? returnFareId : outwardFareId];
    return ids.map((id) => {
      const fare = faresOf(order).find((one) => one.id === id);
      if (!fare) {
        throw new Refusal(400, `The order has no fare "${id}".`);
      }
      return fare;
    });
  };

  const book = (customer: Customer | undefined, forms: readonly z.infer<typeof form>[]) => {
    const fares = forms.flatMap((one) => findFares(customer, one));
    for (const fare of fares) {
      fare.isAssisted = true;
    }
    return forms.map((one) => ({
      assistedTravelRequest: show(world.assistance.book(customer?.id, one)),
    }));
  };

  const profilePath = '/travel-assist/customer/:customerId/accessibility-profile';

  api.get(profilePath, (c) => {
    const { id, email } = customerOfPath(c);
    const saved = world.assistance.profileOf(id);
    return answer(c, saved ? { ...saved, customerId: id, email } : null);
  });

  const saveProfile = async (c: Request) => {
    const { id } = customerOfPath(c);
    world.assistance.saveProfile(id, await readBody(c, profile));
    return answer(c, {});
  };
  api.post(profilePath, saveProfile);
  api.put(`${profilePath}/:profileId`, saveProfile);

  api.delete(`${profilePath}/:profileId`, (c) => {
    world.assistance.deleteProfile(customerOfPath(c).id);
    return answer(c, {});
  });

  api.get('/travel-assist/assisted-travel/location', (c) => {
    const station = stationByCode(readQuery(c, z.object({ nlc: given })).nlc);
    return answer(c, station ? { location: { name: station.name, nlc: `${station.nlc}00` } } : {});
  });

  api.post('/travel-assist/assisted-travel/create', async (c) =>
    answer(c, book(undefined, [await readBody(c, form)])[0]),
  );
  api.post('/travel-assist/assisted-travel/create-many', async (c) =>
    c.json(book(undefined, await readBody(c, z.array(form))).map((result) => ({ result }))),
  );
  api.post('/travel-assist/:customerId/assisted-travel/create', async (c) =>
    answer(c, book(customerOfPath(c), [await readBody(c, form)])[0]),
  );
  api.post('/travel-assist/:customerId/assisted-travel/create-many', async (c) =>
    c.json(book(customerOfPath(c), await readBody(c, z.array(form))).map((result) => ({ result }))),
  );

  api.get('/travel-assist/:customerId/assisted-travels/requests', (c) =>
    answer(c, {
      assistedTravelRequests: world.assistance.bookedBy(customerOfPath(c).id).map(show),
    }),
  );

  const bookingPath = '/travel-assist/:customerId/assisted-travel/:sysId';
  const bookingOfPath = (c: Request) => {
    const bookings = world.assistance.bookedBy(customerOfPath(c).id);
    const booking = bookings.find(({ sysId }) => sysId === c.req.param('sysId'));
    if (!booking) {
      throw new Refusal(404, 'There is no such booking.');
    }
    return booking;
  };

  api.get(bookingPath, (c) => answer(c, { assistedTravelRequest: show(bookingOfPath(c)) }));

  api.put(`${bookingPath}/cancel`, (c) => {
    bookingOfPath(c).isCancelled = true;
    return answer(c, {});
  });

  api.put(`${bookingPath}/update`, async (c) => {
    const { personalDetails, caseDetails, journeyDetails } = await readBody(c, form);
    const booking = bookingOfPath(c);
    Object.assign(booking, {
      personalDetails,
      caseDetails,
      journeyDetails: { ...booking.journeyDetails, ...journeyDetails },
    });
    return answer(c, {});
  });

  api.get('/travel-assist/:customerId/previous-journeys/', (c) => {
    const { size } = readQuery(c, z.object({ size: z.coerce.number().int(), date: day }));
    const journeys = world.assistance
      .bookedBy(customerOfPath(c).id)
      .flatMap(({ journeyDetails }) => [
        journeyDetails.outwardJourney,
        journeyDetails.returnJourney ?? [],
      ])
      .flatMap((legs) => {
        const [first, last] = [legs[0], legs.at(-1)];
        return first && last
          ? {
              origin: { ...first.departure, nlc: first.departure?.nlc?.slice(0, 4) },
              destination: { ...last.arrival, nlc: last.arrival?.nlc?.slice(0, 4) },
              departureDate: first.departureDate,
              departureHour: first.departureHour,
              departureMinutes: first.departureMinutes,
              arrivalHour: last.arrivalHour,
              arrivalMinutes: last.arrivalMinutes,
              legs: legs.map(({ trainUid }) => ({ trainUid })),
            }
          : [];
      });
    return c.json(journeys.slice(0, size));
  });
};
