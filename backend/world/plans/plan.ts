import { isValidBack, offersFor, type Sale } from '../fares/journeyFares';
import { fareRecord, isInLondonZones, type Offer, type Offers, priceOf } from '../fares/offers';
import { roundPrice } from '../fares/railcards';
import type { Journey } from '../timetable/journeys';
import type { Running } from '../timetable/running';
import { minutesAt } from '../timetable/serviceDay';
import { findForPlan, type PlanQuery } from './findForPlan';
import { journeyRecord } from './journeyRecord';

/** The parts of the world that a plan uses. */
type Shop = {
  running: Running;
  offers: Offers;
  /** Whether there are advance tickets left for the journey. */
  hasAdvance(journey: Journey): boolean;
};

type Priced = { journey: Journey; singles: readonly Offer[]; returns: readonly Offer[] };

const MINUTES_BEFORE_ADVANCE = 60;

const cheapest = (offers: readonly Offer[]) =>
  offers.reduce<Offer | undefined>(
    (best, offer) => (best && priceOf(best) <= priceOf(offer) ? best : offer),
    undefined,
  );

const turn = (sale: Sale): Sale => ({
  ...sale,
  origin: sale.destination,
  destination: sale.origin,
});

/** Pay as you go is cheaper than a ticket, but only for adults within the London zones. */
const payAsYouGo = ({ origin, destination, party }: Sale, singles: readonly Offer[]) => {
  const ticket = cheapest(singles.filter(({ kind }) => !kind.isFirstClass));
  const isOffered = party.children === 0 && isInLondonZones(origin) && isInLondonZones(destination);
  return ticket && isOffered ? roundPrice(priceOf(ticket) * 0.85) : undefined;
};

const sum = (offers: readonly (Offer | undefined)[]) =>
  offers.every((offer) => offer !== undefined)
    ? offers.reduce((total, offer) => total + priceOf(offer), 0)
    : Number.POSITIVE_INFINITY;

/** `cheapestOf` returns the cheapest fares for a service. */
const listServices = (
  services: readonly Priced[],
  { running }: Shop,
  sale: Sale | undefined,
  cheapestOf: (priced: Priced) => {
    outwardSingle?: Offer;
    inboundSingle?: Offer;
    return?: Offer;
    totalPrice: number;
  },
) => {
  const chosen = services.map((priced) => ({ ...priced, cheapest: cheapestOf(priced) }));
  const least = Math.min(...chosen.map((service) => service.cheapest.totalPrice));
  const record = (offer: Offer | undefined) => offer && fareRecord(offer);
  return chosen.map(({ journey, singles, returns, cheapest: { totalPrice, ...fares } }) => ({
    oysterPrice: sale && payAsYouGo(sale, singles),
    journey: {
      ...journeyRecord(journey, running),
      isCheapest: Number.isFinite(totalPrice) && totalPrice === least,
    },
    fares: {
      singles: singles.map(fareRecord),
      returns: returns.map(fareRecord),
      cheapest: {
        outwardSingle: record(fares.outwardSingle),
        inboundSingle: record(fares.inboundSingle),
        return: record(fares.return),
        totalPrice: Number.isFinite(totalPrice) ? totalPrice : undefined,
      },
    },
  }));
};

/** The response to a search. All its fares can be ordered; without `sale` it has none. */
export const makePlan = (query: PlanQuery, sale: Sale | undefined, shop: Shop) => {
  const found = findForPlan(query);
  const isReturn = query.inward !== undefined;
  const sell = (journey: Journey, from: Sale | undefined) => {
    const leavesIn = journey.departure - minutesAt(journey.date, query.now);
    const isAdvanceSold = leavesIn > MINUTES_BEFORE_ADVANCE && shop.hasAdvance(journey);
    return from ? offersFor(from, journey, isAdvanceSold).map((one) => shop.offers.keep(one)) : [];
  };

  const outward = found.outward.map((journey): Priced => {
    const sold = sell(journey, sale);
    return {
      journey,
      singles: sold.filter(({ kind }) => !kind.isReturn && !query.isOpenReturn),
      returns: sold.filter(
        (offer) =>
          offer.kind.isReturn &&
          (query.isOpenReturn || found.inward.some((back) => isValidBack(offer, back))),
      ),
    };
  });
  const returns = new Map(outward.flatMap((one) => one.returns.map((offer) => [offer.id, offer])));
  const inward = found.inward.map(
    (journey): Priced => ({
      journey,
      singles: sell(journey, sale && turn(sale)).filter(({ kind }) => !kind.isReturn),
      returns: [...returns.values()].filter((offer) => isValidBack(offer, journey)),
    }),
  );

  const cheapestBack = cheapest(inward.flatMap(({ singles }) => singles));
  return {
    result: {
      outward: listServices(outward, shop, sale, (priced) => {
        const outwardSingle = cheapest(priced.singles);
        const both = cheapest(priced.returns);
        const singles = sum(isReturn ? [outwardSingle, cheapestBack] : [outwardSingle]);
        const totalPrice = Math.min(singles, sum([both]));
        return { outwardSingle, inboundSingle: cheapestBack, return: both, totalPrice };
      }),
      ...(isReturn && {
        return: listServices(inward, shop, sale && turn(sale), (priced) => {
          const inboundSingle = cheapest(priced.singles);
          return {
            inboundSingle,
            return: cheapest(priced.returns),
            totalPrice: sum([inboundSingle]),
          };
        }),
      }),
    },
    errors: found.errorCode && [
      {
        errorCode: found.errorCode,
        failureType: 'Warning',
        message: 'Some return journeys were left out.',
      },
    ],
  };
};
