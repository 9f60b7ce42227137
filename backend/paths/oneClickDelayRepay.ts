import { z } from 'zod';
import { OCDRCompensationMethods } from '@/config/oneClickDelayRepay';
import {
  answer,
  customerNamed,
  customerOfPath,
  type Family,
  Refusal,
  type Request,
  readBody,
} from '../http';
import type { NewRegularJourney } from '../world/regularJourneys';
import { stationCode } from './stationCode';

const subscription = z.object({
  customerId: z.number(),
  emailOptedIn: z.boolean().optional(),
  appOptedIn: z.boolean().optional(),
});

const repayment = z.strictObject({
  method: z.enum(OCDRCompensationMethods),
  sortCode: z.string(),
  accountNumber: z.string(),
  paypalEmail: z.string(),
  amazonCustomerId: z.null(),
  charity: z.string().nullable(),
});

const leg = z.object({
  origin: stationCode,
  destination: stationCode,
  mode: z.string(),
  toc: z.string().nullable(),
  transferTime: z.number(),
  arrival: z.iso.datetime().optional(),
  departure: z.iso.datetime().optional(),
  tuid: z.string().optional(),
});

const crs = z.string().regex(/^[A-Z]{3}$/);

const regularJourney = z.strictObject({
  daysOfWeek: z.array(z.string().regex(/^[a-z]+day$/)).min(1),
  destination: stationCode,
  destinationCRS: crs,
  journeyId: z.union([z.number(), z.string()]).nullable(),
  journeyType: z.enum(['weekday', 'saturday', 'sunday']),
  origin: stationCode,
  originCRS: crs,
  routeCode: z.literal('00000'),
  services: z
    .array(z.object({ legs: z.array(leg).min(1), time: z.string().regex(/^\d\d:\d\d$/) }))
    .min(1),
});

const readJourney = async (c: Request): Promise<NewRegularJourney> => {
  const { origin, destination, daysOfWeek, journeyType, services } = await readBody(
    c,
    regularJourney,
  );
  const serviceTimes = services.map(({ time }) => time);
  return { origin, destination, daysOfWeek, journeyType, serviceTimes };
};

/** Claims that are made without the customer: who gets them, how they are paid, for which journeys. */
export const oneClickDelayRepay: Family = (api, world) => {
  const { regularJourneys, repayments } = world;

  /** Joins the automatic claims, or changes how they are announced. */
  api.put('/delay-repay/auto/subscribe', async (c) => {
    const { customerId, emailOptedIn, appOptedIn } = await readBody(c, subscription);
    const customer = customerNamed(c, String(customerId));
    const { preferences } = customer;
    customer.autoDrOptedIn = true;
    preferences.autoDelayRepayEmail = emailOptedIn ?? preferences.autoDelayRepayEmail;
    preferences.autoDelayRepayApp = appOptedIn ?? preferences.autoDelayRepayApp;
    return answer(c, {});
  });

  api.delete('/delay-repay/auto/subscribe', async (c) => {
    const { customerId } = await readBody(c, subscription);
    customerNamed(c, String(customerId)).autoDrOptedIn = false;
    return answer(c, {});
  });

  api.get('/delay-repay/auto/customer/:customerId/reimbursement', (c) =>
    c.json(repayments.get(customerOfPath(c).id) ?? {}),
  );

  api.put('/delay-repay/auto/customer/:customerId/reimbursement', async (c) => {
    const { id } = customerOfPath(c);
    repayments.set(id, await readBody(c, repayment));
    return answer(c, {});
  });

  api.get('/delay-repay/favourite-journey/customer/:customerId/journeys', (c) => {
    const { id } = customerOfPath(c);
    const journeys = regularJourneys.of(id).map(({ origin, destination, ...journey }) => ({
      ...journey,
      origin: { name: origin.name, nlc: origin.nlc },
      destination: { name: destination.name, nlc: destination.nlc },
    }));
    return c.json({ journeys, remainingJourneys: regularJourneys.countLeft(id) });
  });

  const save = async (c: Request, journeyId?: number) => {
    const { id } = customerOfPath(c);
    if (!regularJourneys.save(id, await readJourney(c), journeyId)) {
      throw new Refusal(409, 'The customer has as many regular journeys as possible.');
    }
    return c.json({});
  };

  const idOfPath = (c: Request) => {
    const { id } = customerOfPath(c);
    const journeyId = Number(c.req.param('journeyId'));
    if (!regularJourneys.of(id).some((journey) => journey.journeyId === journeyId)) {
      throw new Refusal(404, 'The customer has no such journey.');
    }
    return journeyId;
  };

  api.post('/delay-repay/favourite-journey/customer/:customerId', (c) => save(c));

  api.put('/delay-repay/favourite-journey/customer/:customerId/journeys/:journeyId', (c) =>
    save(c, idOfPath(c)),
  );

  api.delete('/delay-repay/favourite-journey/customer/:customerId/journeys/:journeyId', (c) => {
    regularJourneys.remove(customerOfPath(c).id, idOfPath(c));
    return c.json({});
  });
};
