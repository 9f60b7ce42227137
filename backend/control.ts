/**
 * Requests that change the running back end, for developers. See also `/__control/faults` in
 * `faults.ts` and `/__control/push` in `paths/outside/push.ts`.
 *
 *   POST  /__control/other-answers           {"way": 1}, 2, or 0 for the usual ones: see `otherAnswers.ts`
 *   POST  /__control/expire-access-tokens    the next signed-in request gets 401; a refresh mends it
 *   POST  /__control/expire-refresh-tokens   the next refresh signs the customer out
 *   POST  /__control/clock                   {"time": "2026-07-01T09:30:00"}, or {} for the real time
 *   PATCH /__control/app-config/kelvora      {"minimumVersion": "4.0.0"}, {"maintenance": "Back at noon"} ...
 *   POST  /__control/trains/202607016500506  {"delay": 25}, {"isHeld": true} or {"cancelled": "all"}: by a plan's `trainRid`;
 *                                            customers with an alert for the train get a message
 *   POST  /__control/messages                {"title": "No trains to Hastings", "severity": 1}; with the "id" of another, in its place
 *   DELETE /__control/messages/2             withdraws a service message
 *   POST  /__control/london-lines/victoria   [{"status": 6, "name": "Severe delays", "summary": "..."}], or [] for a good service
 *   POST  /__control/next-payment            {"outcome": "refuse", "times": 1}, "chargeSilently", "chargeAndFail"
 *   POST  /__control/orders/200012/pay       pays the order and issues its tickets
 *   PATCH /__control/railcards/7101          {"state": "Expired"}; it can then be renewed
 *   POST  /__control/next-railcard           {"state": "Failed"}: what becomes of the next one that is paid
 *   POST  /__control/customers/100003/automatic-claim   makes a claim for a train of yesterday
 *   POST  /__control/claims/DR-7098/decide   {"state": "approved"}, "rejected" ...
 *   POST  /__control/photos/100002/approve   approves the customer's new photo for tickets in use
 */
import { z } from 'zod';
import { DRClaimState } from '@/config/delayRepay';
import { DRC_STATE } from '@/config/digitalRailcards';
import { BannerType } from '@/config/home';
import { AppTenants } from '@/config/tenants';
import { TubeLines } from '@/config/tube';
import type { Faults } from './faults';
import { type Api, Refusal, readBody } from './http';
import type { OtherAnswers } from './otherAnswers';
import { timeText } from './world/clock';
import { OrderProblem } from './world/orders/orders';
import { outcomes } from './world/payments/payments';
import { trainByRid } from './world/timetable/trains';
import { disrupt } from './world/trainAlerts';
import type { World } from './world/world';

const faultSchema = z
  .strictObject({
    method: z.string(),
    path: z.string(),
    pattern: z.string(),
    status: z.int().min(200).max(599),
    body: z.unknown(),
    delayMs: z.number(),
    drop: z.boolean(),
    loseAnswer: z.boolean(),
    times: z.int().positive(),
  })
  .partial();

const appConfigSchema = z
  .strictObject({
    minimumVersion: z.string(),
    warnings: z.array(z.string()),
    maintenance: z.string(),
    features: z.record(z.string(), z.boolean()),
    config: z.record(z.string(), z.unknown()),
  })
  .partial();

const disruptionSchema = z
  .strictObject({
    delay: z.int(),
    isHeld: z.boolean(),
    cancelled: z.enum(['none', 'all', 'start', 'end']),
  })
  .partial();

const messageSchema = z.strictObject({
  id: z.int().optional(),
  title: z.string(),
  summary: z.string().optional(),
  messageType: z.enum(BannerType).optional(),
  severity: z.int().optional(),
});

const railcardState = z.strictObject({ state: z.enum(DRC_STATE) });

const lineStatusSchema = z.strictObject({
  status: z.int(),
  name: z.string(),
  summary: z.string(),
});

export const addControl = (api: Api, world: World, faults: Faults, others: OtherAnswers) => {
  api.post('/__control/other-answers', async (c) => {
    others.way = (await readBody(c, z.strictObject({ way: z.int().min(0).max(2) }))).way;
    return c.json({});
  });

  api.post('/__control/faults', async (c) => {
    const { path, pattern, ...fault } = await readBody(c, faultSchema);
    if (path === undefined && pattern === undefined) {
      throw new Refusal(400, 'Name a "path" or a "pattern".');
    }
    faults.add({ ...fault, path: path ?? new RegExp(pattern ?? '') });
    return c.json({});
  });

  api.delete('/__control/faults', (c) => {
    faults.clear();
    return c.json({});
  });

  api.post('/__control/expire-access-tokens', (c) => {
    world.tokens.expireAccessTokens();
    return c.json({});
  });

  api.post('/__control/expire-refresh-tokens', (c) => {
    world.tokens.expireRefreshTokens();
    return c.json({});
  });

  api.post('/__control/clock', async (c) => {
    const { time } = await readBody(
      c,
      z.strictObject({ time: z.iso.datetime({ local: true }).optional() }),
    );
    if (time) {
      world.clock.set(time);
    } else {
      world.clock.reset();
    }
    return c.json({ time: timeText(world.clock.now()) });
  });

  api.patch('/__control/app-config/:tenant', async (c) => {
    const tenant = Object.values(AppTenants).find((one) => one === c.req.param('tenant'));
    if (!tenant) {
      throw new Refusal(404, `There is no tenant "${c.req.param('tenant')}".`);
    }
    return c.json(Object.assign(world.appConfig[tenant], await readBody(c, appConfigSchema)));
  });

  api.post('/__control/trains/:rid', async (c) => {
    const rid = c.req.param('rid');
    const train = trainByRid(rid);
    if (!train) {
      throw new Refusal(404, `There is no train "${rid}".`);
    }
    disrupt(world, train, await readBody(c, disruptionSchema));
    return c.json({});
  });

  api.post('/__control/messages', async (c) =>
    c.json(world.serviceMessages.publish(await readBody(c, messageSchema))),
  );

  api.delete('/__control/messages/:id', (c) => {
    world.serviceMessages.withdraw(Number(c.req.param('id')));
    return c.json({});
  });

  api.post('/__control/london-lines/:line', async (c) => {
    const line = Object.values(TubeLines).find((one) => one === c.req.param('line'));
    if (!line) {
      throw new Refusal(404, `There is no line "${c.req.param('line')}".`);
    }
    world.londonLines.set(line, await readBody(c, z.array(lineStatusSchema)));
    return c.json({});
  });

  /** Holds for payments by card, wallet and eVouchers. */
  api.post('/__control/next-payment', async (c) => {
    const plan = z.strictObject({
      outcome: z.enum(outcomes),
      times: z.int().positive().default(1),
    });
    const { outcome, times } = await readBody(c, plan);
    world.payments.plan(outcome, times);
    return c.json({});
  });

  api.post('/__control/photos/:customerId/approve', (c) => {
    world.holderPhotos.approve(Number(c.req.param('customerId')));
    return c.json({});
  });

  api.patch('/__control/railcards/:railcardId', async (c) => {
    const railcard = world.digitalRailcards.byId(Number(c.req.param('railcardId')));
    if (!railcard) {
      throw new Refusal(404, `There is no railcard "${c.req.param('railcardId')}".`);
    }
    const { state } = await readBody(c, railcardState);
    if (state === 'Expired') {
      world.digitalRailcards.expire(railcard);
    } else {
      world.digitalRailcards.change(railcard, { state });
    }
    return c.json(railcard);
  });

  api.post('/__control/next-railcard', async (c) => {
    world.digitalRailcards.nextState = (await readBody(c, railcardState)).state;
    return c.json({});
  });

  api.post('/__control/customers/:customerId/automatic-claim', (c) => {
    const customer = world.customers.byId(c.req.param('customerId'));
    if (!customer) {
      throw new Refusal(404, 'There is no such customer.');
    }
    return c.json(world.claims.makeAutomatic(customer));
  });

  api.post('/__control/claims/:id/decide', async (c) => {
    const { state } = await readBody(c, z.strictObject({ state: z.enum(DRClaimState) }));
    if (!world.claims.decide(c.req.param('id'), state)) {
      throw new Refusal(404, 'There is no such claim.');
    }
    return c.json({});
  });

  api.post('/__control/orders/:orderId/pay', (c) => {
    try {
      world.orders.pay(c.req.param('orderId'));
    } catch (error) {
      throw error instanceof OrderProblem ? new Refusal(404, error.message) : error;
    }
    return c.json({});
  });
};
