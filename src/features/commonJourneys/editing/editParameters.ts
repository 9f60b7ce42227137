import type { CommonJourney } from '../CommonJourney';

/** For `EditCommonJourneys`. */
export type EditCommonJourneysParameters = {
  /** The journeys that are pinned when the screen opens. */
  commonJourneys: readonly CommonJourney[];
};
