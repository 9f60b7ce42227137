import { z } from 'zod';
import { DRClaimType } from '@/config/delayRepay';
import {
  answer,
  customerNamed,
  customerOfPath,
  type Family,
  Refusal,
  type Request,
  readBody,
  readQuery,
  signedInCustomer,
} from '../http';
import { readPicture } from '../pictures';
import type { Claim } from '../world/claims/claim';
import { claimableTickets, paperSeasons } from '../world/claims/claimableTickets';
import {
  type ClaimBody,
  claimBody,
  claimCustomer,
  claimReimbursement,
} from '../world/claims/claimParts';
import { previousJourneys } from '../world/claims/previousJourneys';
import { servicesFor } from '../world/claims/services';
import { stationCode } from './stationCode';

const listing = z.object({
  customerId: z.string(),
  sortBy: z.enum(['date', 'refundAmount']).default('date'),
  order: z.enum(['asc', 'desc']).default('desc'),
  page: z.coerce.number().int().positive().default(1),
  limit: z.coerce.number().int().positive().default(10),
  offset: z.coerce.number().int().nonnegative().optional(),
});

const submission = z.object({
  claims: z.array(claimBody).min(1),
  customer: claimCustomer,
  reimbursement: claimReimbursement,
});

/** Submitting a claim as it is sends only how to pay it. */
const change = claimBody
  .partial()
  .extend({ customer: claimCustomer.optional(), reimbursement: claimReimbursement });

const charities = [
  ['CRUK', 'cancerresearchuk.org'],
  ['great-ormond-street', 'gosh.org'],
  ['mind', 'mind.org.uk'],
  ['railway-children', 'railwaychildren.org.uk'],
  ['samaritans', 'samaritans.org'],
] as const;

const sort = (claims: readonly Claim[], { sortBy, order }: z.infer<typeof listing>) => {
  const latestFirst = sortBy === 'date' ? [...claims] : claims.toSorted(byAmount);
  return order === 'desc' ? latestFirst : latestFirst.reverse();
};

const byAmount = (one: Claim, other: Claim) =>
  other.reimbursement.refundAmount - one.reimbursement.refundAmount;

/** Delay compensation: new and earlier claims, and what the back end knows to fill them in. */
export const delayRepay: Family = (api, world) => {
  const { claims } = world;

  api.get('/delay-repay/claims/customer', (c) => {
    const asked = readQuery(c, listing);
    const { page, limit, offset } = asked;
    const customer = customerNamed(c, asked.customerId);
    const statuses = c.req.queries('status') ?? [];
    const claimTypes = c.req.queries('claimType') ?? Object.values(DRClaimType);
    const found = sort(claims.select(customer, statuses, claimTypes), asked);
    const start = offset ?? (page - 1) * limit;
    return answer(c, found.slice(start, start + limit), {
      pagination: { page, moreResultsAvailable: found.length > start + limit },
    });
  });

  const checkPhotos = ({ ticket }: Partial<ClaimBody>) => {
    if (!claims.hasPhoto(ticket?.ticketImageId) || !claims.hasPhoto(ticket?.receiptImageId)) {
      throw new Refusal(400, 'A ticket names a photo that was not uploaded.');
    }
  };

  /** A customer claims in their own name. */
  const checkClaimant = (c: Request, quavId = 0) => {
    const customer = c.get('customer');
    if (quavId !== (customer?.id ?? 0)) {
      throw new Refusal(400, 'The claim names another customer than the one who is signed in.');
    }
    return customer;
  };

  api.post('/delay-repay/claims/upload-image-form', async (c) => {
    const { image } = await c.req.parseBody();
    await readPicture(image);
    return c.json(claims.keepPhoto());
  });

  /** Nothing counts before the check that follows. */
  api.post('/delay-repay/v2/claims', async (c) => {
    const { claims: bodies, ...sent } = await readBody(c, submission);
    const customer = checkClaimant(c, sent.customer.quavId);
    bodies.forEach(checkPhotos);
    c.header('x-claim-request-id', claims.submit(customer, bodies, sent));
    return c.json({});
  });

  const confirm = (c: Request) => {
    if (!claims.confirm(c.req.param('claimId') ?? '')) {
      throw new Refusal(404, 'There is no such submission.');
    }
    return c.json({});
  };

  api.post('/delay-repay/:claimId/bypass-captcha', confirm);

  api.post('/delay-repay/:claimId/re-captcha', async (c) => {
    await readBody(c, z.object({ response: z.string().min(1) }));
    return confirm(c);
  });

  const openClaimOf = (c: Request) => {
    const claim = claims.openAutomatic(signedInCustomer(c), c.req.param('digits') ?? '');
    if (!claim) {
      throw new Refusal(409, 'There is no such automatic claim, or it is no longer new.');
    }
    return claim;
  };

  api.put('/delay-repay/auto/claims/:digits', async (c) => {
    const claim = openClaimOf(c);
    const { reimbursement, ...changed } = await readBody(c, change);
    checkPhotos(changed);
    if (changed.customer) {
      checkClaimant(c, changed.customer.quavId);
    }
    const { refundAmount } = claim.reimbursement;
    Object.assign(claim, changed, {
      state: 'pending',
      reimbursement: { ...reimbursement, refundAmount },
    });
    return answer(c, {});
  });

  api.delete('/delay-repay/auto/claims/:digits', (c) => {
    openClaimOf(c).state = 'auto-declined';
    return answer(c, {});
  });

  api.get('/delay-repay/charity', (c) =>
    c.json(charities.map(([name, site]) => ({ name, url: `https://www.${site}` }))),
  );

  api.get('/delay-repay/fast-track/customer/:customerId/journeys', (c) =>
    c.json(previousJourneys(claims.of(customerOfPath(c)))),
  );

  api.get('/delay-repay/fast-track/customer/:customerId/tickets', (c) => {
    const { id } = customerOfPath(c);
    const cards = world.photocards.listFor(id);
    return c.json({
      results: [
        ...claimableTickets(world.orders.boughtBy(id)),
        ...cards.flatMap(({ number }) => paperSeasons(number, world.clock)),
      ],
    });
  });

  api.post('/delay-repay/fast-track/customer/:customerId/photocard', async (c) => {
    const { id } = customerOfPath(c);
    const { number } = await readBody(c, z.object({ number: z.string(), postCode: z.string() }));
    world.photocards.link(id, number);
    return answer(c, {});
  });

  /** Whoever has the card knows the holder's postcode. */
  api.get('/delay-repay/fast-track/photocard/:number/tickets', (c) => {
    const { postcode } = readQuery(c, z.object({ postcode: z.string() }));
    const card = world.photocards.byNumber(c.req.param('number'));
    const plain = (code = '') => code.replaceAll(' ', '').toUpperCase();
    const isHolder = plain(card?.cardHolder.address.postCode) === plain(postcode);
    return c.json(card && isHolder ? paperSeasons(card.number, world.clock) : []);
  });

  api.get('/delay-repay/fast-track/service', (c) => {
    const leg = z.object({
      originCRS: stationCode,
      destinationCRS: stationCode,
      departure: z.iso.datetime({ local: true }),
    });
    return c.json(servicesFor(readQuery(c, leg)));
  });
};
