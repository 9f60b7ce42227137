import type { Routes } from '@/config/routes';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Service } from '@/model/journeyPlan/Service';
import type { Station } from '@/model/Station';

export type JourneyDetailsParameters = {
  /** The stations that were searched for. */
  realtimeJourney: {
    from?: Pick<Station, 'name'>;
    to?: Pick<Station, 'name'>;
    via?: object | null;
    avoid?: object | null;
    departureTime?: string;
  };
  /** The screen shows the latest version of its journey in the results. */
  service: Service;
  /** Needed for the carbon saving, which is left out without it. */
  fare?: Fare;
  callingPointsScreenName?: Routes;
  itemKey?: number;
};
