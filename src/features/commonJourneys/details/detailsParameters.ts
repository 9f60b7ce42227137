import type { Routes } from '@/config/routes';
import type { CommonJourney } from '../CommonJourney';

/** For `CommonJourneyDetails`. */
export type CommonJourneyDetailsParameters = {
  realtimeJourney: Partial<CommonJourney> & {
    /** From when the services are listed, a London time in the back end's format; now, if missing. */
    departureTime?: string;
  };
  /** Names the list that the opener shows; without it the screen has a list of its own. */
  realtimeJourneyUniqueKey?: string;
  /** The service's position in the list, from 0. Counts only without a `serviceIdentity`. */
  itemKey: number;
  /** From `identifyService`. */
  serviceIdentity?: string;
  callingPointsScreenName?: Routes;
  canBuyTickets: boolean;
};
