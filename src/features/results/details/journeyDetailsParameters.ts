import type { Routes } from '@/config/routes';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Service } from '@/model/journeyPlan/Service';
import type { Station } from '@/model/Station';

export type JourneyDetailsParameters = {
  /** What was searched for. */
  realtimeJourney: {
    from?: Pick<Station, 'name'>;
    to?: Pick<Station, 'name'>;
    via?: object | null;
    avoid?: object | null;
    departureTime?: string;
  };
  /** Its journey is shown as it stands in the results now. */
  service: Service;
  /** Without one nothing is said about carbon. */
  fare?: Fare;
  callingPointsScreenName?: Routes;
  itemKey?: number;
};
