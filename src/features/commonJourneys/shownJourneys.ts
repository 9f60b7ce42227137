/** How many screens in front show the journey, by its unique key. */
const counts = new Map<string, number>();

let onShown = () => {};

/** Only journeys that somebody sees are refreshed. Returns the function that ends it. */
export const showJourney = (uniqueKey: string) => {
  const add = (change: number) => counts.set(uniqueKey, (counts.get(uniqueKey) ?? 0) + change);
  add(1);
  onShown();
  return () => {
    add(-1);
  };
};

export const isJourneyShown = (uniqueKey: string) => (counts.get(uniqueKey) ?? 0) > 0;

/** Tells the app's store, of which there is one, that a journey has come into sight. */
export const listenForShownJourneys = (listener: () => void) => {
  onShown = listener;
};
