import type { DelayRepayDetailsItem } from '../drafts/claimDraft';

interface ClaimStations {
  readonly origin: string;
  readonly destination: string;
  readonly via?: string;
}

/** The names that the customer knows the journey's stations by, from whatever step has entered them. */
export const getClaimStations = ({
  journey,
  journeyDetails: { from, to, via } = {},
}: Pick<DelayRepayDetailsItem, 'journey' | 'journeyDetails'>): ClaimStations => {
  // Null in a listed claim whose trains are not known.
  const legs = journey?.legs ?? [];
  const firstName = legs[0]?.departureStation.name;
  if (firstName) {
    return {
      origin: journey?.originStationName ?? firstName,
      destination: journey?.destinationStationName ?? legs.at(-1)?.arrivalStation.name ?? '',
    };
  }
  if (from?.crs && to?.crs) {
    return { origin: from.name ?? '', destination: to.name ?? '', via: via?.name };
  }
  if (journey?.originStation && journey.destinationStation) {
    return {
      origin: journey.originStationName ?? journey.originStation,
      destination: journey.destinationStationName ?? journey.destinationStation,
    };
  }
  return { origin: '', destination: '' };
};
