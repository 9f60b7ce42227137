import { Routes } from '@/config/routes';
import {
  type RegularJourneyParameters,
  regularJourneyDefaults,
} from '@/features/oneClickDelayRepay/oneClickParameters';
import { OCDRDays } from '@/features/oneClickDelayRepay/regularJourneys/OCDRDays';
import { OCDRJourney } from '@/features/oneClickDelayRepay/regularJourneys/OCDRJourney';
import { OCDRJourneyAlerts } from '@/features/oneClickDelayRepay/regularJourneys/OCDRJourneyAlerts';
import { createStack } from './createStack';

/** Adds or changes a regular journey, over the tabs. */
export const OCDRJourneyNavigation = createStack<RegularJourneyParameters>(
  {
    [Routes.OCDR_DAYS]: OCDRDays,
    [Routes.OCDR_JOURNEY]: OCDRJourney,
    [Routes.OCDR_JOURNEY_ALERTS]: OCDRJourneyAlerts,
  },
  {},
  {},
  regularJourneyDefaults,
);
