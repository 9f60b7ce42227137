import type { Offer, Offers } from '../fares/offers';
import { type FareRole, fareRoles, type OrderedFare, type PostedJourney, type Trip } from './order';

export type PostedTrip = {
  fares: Partial<Record<FareRole, string | null>>;
  outwardJourney: PostedJourney;
  returnJourney: PostedJourney;
};

const noJourney: PostedJourney = { reserve: false, legs: [] };

/**
 * Finds the fares and corrects their roles: the app sends an open return as a single and a season
 * as a known fare, and may send a season that is bought again twice.
 */
const readRoles = (posted: PostedTrip['fares'], offers: Offers) => {
  const roles = new Map<FareRole, Offer>();
  for (const named of fareRoles) {
    const id = posted[named];
    if (!id) {
      continue;
    }
    const offer = offers.byId(id);
    if (!offer) {
      return undefined;
    }
    const role = offer.kind.isSeason
      ? 'season'
      : offer.kind.isReturn && named === 'outwardSingle'
        ? 'return'
        : named;
    if (!roles.has(role)) {
      roles.set(role, offer);
    }
  }
  return roles.size > 0 ? roles : undefined;
};

/** Returns undefined if a fare is unknown. */
export const makeTrip = (
  { fares, outwardJourney, returnJourney }: PostedTrip,
  offers: Offers,
  newId: () => number,
): Trip | undefined => {
  const roles = readRoles(fares, offers);
  return (
    roles && {
      id: newId(),
      fares: [...roles].map(
        ([role, offer]): OrderedFare => ({
          id: newId(),
          role,
          offer,
          tickets: offer.tickets.map((ticket) => ({
            ...ticket,
            id: newId(),
            refunded: false,
            refundState: offer.kind.isAdvance ? 'not-online-advance-ticket' : 'refundable',
            printed: false,
          })),
          outward: role === 'returnSingle' ? returnJourney : outwardJourney,
          inward: offer.kind.isReturn ? (role === 'return' ? returnJourney : noJourney) : undefined,
        }),
      ),
    }
  );
};
