import { z } from 'zod';
import { DRClaimType } from '@/config/delayRepay';
import { answer, customerNamed, customerOfPath, type Family, readBody, readQuery } from '../http';
import { claimableTickets } from '../world/claims/claimableTickets';
import { type ClaimRecord, earlierClaims } from '../world/claims/earlierClaims';

const listing = z.object({
  customerId: z.string(),
  sortBy: z.enum(['date', 'refundAmount']).default('date'),
  order: z.enum(['asc', 'desc']).default('desc'),
  page: z.coerce.number().int().positive().default(1),
  limit: z.coerce.number().int().positive().default(10),
  offset: z.coerce.number().int().nonnegative().optional(),
});

const subscription = z.object({
  customerId: z.number(),
  emailOptedIn: z.boolean().optional(),
  appOptedIn: z.boolean().optional(),
});

const sortKeys = {
  date: ({ journey }: ClaimRecord) =>
    Date.parse(`${journey.departureDate}T${journey.departureTime}`),
  refundAmount: ({ reimbursement }: ClaimRecord) => reimbursement.refundAmount,
};

/** Delay compensation: earlier claims, and the tickets for which customers can claim. */
export const delayRepay: Family = (api, world) => {
  api.get('/delay-repay/claims/customer', (c) => {
    const { customerId, sortBy, order, page, limit, offset } = readQuery(c, listing);
    const customer = customerNamed(c, customerId);
    const statuses: readonly string[] = c.req.queries('status') ?? [];
    const claimTypes = c.req.queries('claimType') ?? Object.values(DRClaimType);
    const keyOf = sortKeys[sortBy];
    const found = earlierClaims(customer, world.orders.boughtBy(customer.id))
      .filter(({ state, claimType }) => claimTypes.includes(claimType) && statuses.includes(state))
      .sort((one, other) => (keyOf(one) - keyOf(other)) * (order === 'asc' ? 1 : -1));
    const start = offset ?? (page - 1) * limit;
    return answer(c, found.slice(start, start + limit), {
      pagination: { page, moreResultsAvailable: found.length > start + limit },
    });
  });

  api.get('/delay-repay/fast-track/customer/:customerId/tickets', (c) =>
    c.json({ results: claimableTickets(world.orders.boughtBy(customerOfPath(c).id)) }),
  );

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
};
