import type { Claim } from './claim';

/** The journeys of earlier claims, each once, the latest first. Those typed by hand name no trains. */
export const previousJourneys = (claims: readonly Claim[]) => {
  const known = new Map(
    claims
      .toReversed()
      .flatMap(({ id, journey: { legs, day } }) =>
        legs ? [[legs.map(({ uid }) => uid).join(), { travel: { id, day, legs } }] as const] : [],
      ),
  );
  return [...known.values()].reverse();
};
