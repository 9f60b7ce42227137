import { z } from 'zod';
import { answer, type Family, Refusal, readBody } from '../http';
import { kindsSold, offerOf } from '../world/fares/journeyFares';
import { fareRecord, type Offer } from '../world/fares/offers';
import { routeByCode } from '../world/fares/routes';
import { seasonOffers } from '../world/fares/seasonFares';
import { ticketKindByCode, validityCodeOf } from '../world/fares/ticketKinds';
import { stationCode } from './stationCode';

const railcards = z.array(z.string()).nullish();

const seasonSearch = z.object({
  origin: stationCode,
  destination: stationCode,
  startDate: z.iso.date(),
  duration: z.array(z.string()),
  adult: z.boolean(),
  railcards,
  promoCode: z.string().nullish(),
  customerId: z.number().nullish(),
  travelBehaviour: z.object({ daysPerWeek: z.int().min(1).max(7) }),
});

const knownFare = z.object({
  origin: stationCode,
  destination: stationCode,
  outward: z.iso.date(),
  searchPreferences: z.object({
    routeCode: z.string(),
    ticketTypes: z.array(z.string()),
    duration: z.string(),
  }),
  railcards,
});

const DAYS_PER_WEEK = 5;

/** Season tickets, fares to buy again on another day, and descriptions of fare codes. */
export const knownFares: Family = (api, world) => {
  const keep = (found: readonly Offer[]) =>
    found.map((offer) => {
      world.offers.keep(offer);
      return offer;
    });

  api.post('/jp/season-tickets', async (c) => {
    const asked = await readBody(c, seasonSearch);
    const sale = {
      origin: asked.origin,
      destination: asked.destination,
      start: asked.startDate,
      isAdult: asked.adult,
      railcard: asked.railcards?.[0],
      daysPerWeek: asked.travelBehaviour.daysPerWeek,
      promotion: world.orders.promotionFor(asked.promoCode, asked.customerId),
    };
    const found = [...new Set(asked.duration)].flatMap((duration) => seasonOffers(sale, duration));
    return answer(c, keep(found).map(fareRecord));
  });

  api.post('/jp/season-tickets/fare-only', async (c) => {
    const { outward, searchPreferences, ...asked } = await readBody(
      c,
      knownFare.extend({ adult: z.boolean() }),
    );
    const found = keep(
      seasonOffers(
        {
          origin: asked.origin,
          destination: asked.destination,
          start: outward,
          isAdult: asked.adult,
          railcard: asked.railcards?.[0],
          daysPerWeek: DAYS_PER_WEEK,
        },
        searchPreferences.duration,
      ),
    );
    const firstClass = found.find(({ kind }) => kind.isFirstClass);
    return answer(
      c,
      found
        .filter(
          ({ kind, route }) =>
            searchPreferences.ticketTypes.includes(kind.code) &&
            route.code === searchPreferences.routeCode,
        )
        .map((offer) => ({
          ...fareRecord(offer),
          ticketToCompareWith: firstClass && { id: firstClass.id },
        })),
    );
  });

  api.post('/jp/tickets/fare-only', async (c) => {
    const { origin, destination, outward, searchPreferences, ...asked } = await readBody(
      c,
      knownFare.extend({ adults: z.int().nonnegative(), children: z.int().nonnegative() }),
    );
    const party = {
      adults: asked.adults,
      children: asked.children,
      railcards: asked.railcards ?? [],
      isPerTicket: true,
    };
    const route = routeByCode(searchPreferences.routeCode);
    const found = kindsSold({ origin, destination })
      // An advance ticket is valid on one train only, so it cannot be bought again for another day.
      .filter(({ code, isAdvance }) => !isAdvance && searchPreferences.ticketTypes.includes(code))
      .flatMap((kind) =>
        route ? offerOf({ origin, destination, party }, kind, route, outward) : [],
      );
    return answer(c, keep(found).map(fareRecord));
  });

  api.get('/data/ticket-types/:code', (c) => {
    const kind = ticketKindByCode(c.req.param('code'));
    if (!kind) {
      throw new Refusal(404, `There is no ticket type "${c.req.param('code')}".`);
    }
    const { code, name, isReturn, isSeason, isAdvance, isFirstClass, isFlexi } = kind;
    return answer(c, {
      code,
      name,
      validityCode: validityCodeOf(kind),
      isReturn,
      isSeason,
      isAdvance,
      isFirstClass,
      isFlexi,
    });
  });

  api.get('/data/routes/:routeCode', (c) => {
    const route = routeByCode(c.req.param('routeCode'));
    if (!route) {
      throw new Refusal(404, `There is no route "${c.req.param('routeCode')}".`);
    }
    return answer(c, { description: route.description });
  });
};
