import { z } from 'zod';
import { OperatorCodesByBrands } from '@/config/operators';
import { answer, type Family, Refusal, readBody, readQuery } from '../http';
import { timeText } from '../world/clock';
import { promotionByCode } from '../world/fares/promotions';
import { callingPointsRecord } from '../world/plans/journeyRecord';
import { makePlan } from '../world/plans/plan';
import { legsOfJourney } from '../world/timetable/journeyIds';
import { stationCode } from './stationCode';

const time = z.iso.datetime({ local: true });

const range = z
  .object({ rangeStart: time, rangeEnd: time, arriveDepart: z.enum(['Arrive', 'Depart']) })
  .transform(({ rangeStart, rangeEnd, arriveDepart }) => ({
    start: rangeStart,
    end: rangeEnd,
    arriveBy: arriveDepart === 'Arrive',
  }));

const stationList = z.array(stationCode).nullish();

const search = z.object({
  customerId: z.number().nullish(),
  origin: stationCode,
  destination: stationCode,
  outward: range,
  return: range.optional(),
  openReturn: z.boolean(),
  adults: z.int().nonnegative(),
  children: z.int().nonnegative(),
  disableGroupSavings: z.boolean(),
  numJourneys: z.int().positive(),
  doRealTime: z.boolean(),
  /** Sent by the planner, but not by requests that only ask for trains. */
  preferences: z.object({ avoid: stationList, via: stationList }).optional(),
  promoCode: z.string().nullish(),
  railcards: z.array(z.string()).default([]),
  serviceProviders: z.array(z.string()).default([]),
  /** Only the brand's own trains, whose delays are claimed for automatically. */
  delayRepayFiltering: z.boolean().default(false),
});

/** Journey plans with fares, calling points and discount codes. */
export const journeyPlanner: Family = (api, world) => {
  const { running, offers, orders, clock } = world;

  api.post('/jp/journey-plan', async (c) => {
    const { preferences, origin, destination, ...asked } = await readBody(c, search);
    const plan = makePlan(
      {
        outward: {
          ...asked.outward,
          origin,
          destination,
          via: preferences?.via?.[0],
          avoid: preferences?.avoid?.[0],
          operator: asked.delayRepayFiltering
            ? OperatorCodesByBrands[c.get('tenant')]
            : asked.serviceProviders[0]?.toUpperCase(),
          // With `doRealTime`, journeys must work without the cancelled trains.
          isRunning: asked.doRealTime ? (run) => running.of(run).cancelled === 'none' : undefined,
        },
        inward: asked.return,
        isOpenReturn: asked.openReturn,
        count: asked.numJourneys,
        now: timeText(clock.now()),
        reachesBack: preferences !== undefined,
      },
      preferences && {
        origin,
        destination,
        party: {
          adults: asked.adults,
          children: asked.children,
          railcards: asked.railcards,
          isGroupSavingOff: asked.disableGroupSavings,
        },
        promotion: orders.promotionFor(asked.promoCode, asked.customerId),
      },
      { running, offers, hasAdvance: (journey) => orders.hasAdvance(journey) },
    );
    return c.json(plan);
  });

  api.get('/jp/journeys/:journeyId/calling-points', (c) => {
    const legs = legsOfJourney(c.req.param('journeyId'));
    if (!legs) {
      throw new Refusal(404, 'There is no such journey.');
    }
    return answer(c, callingPointsRecord(legs, running));
  });

  api.get('/jp/promotional-discounts', (c) => {
    const { promoCode, customerId } = readQuery(
      c,
      z.object({ channel: z.string(), promoCode: z.string(), customerId: z.string().optional() }),
    );
    const promotion = promotionByCode(promoCode);
    const owner = customerId === undefined ? undefined : Number(customerId);
    const refusal = !promotion
      ? 'This discount code is not valid.'
      : promotion.hasEnded
        ? 'This discount code has expired.'
        : promotion.isOnce && orders.isUsed(promotion.code, owner)
          ? 'You have already used this discount code.'
          : undefined;
    return refusal
      ? c.json({ errors: [{ code: 400, message: refusal }] })
      : answer(c, {
          promoCode: promotion?.code,
          limitationsCopy: promotion?.limitationsCopy,
        });
  });
};
