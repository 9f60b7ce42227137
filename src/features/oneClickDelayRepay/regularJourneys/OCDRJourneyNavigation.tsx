import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { type RegularJourneyParameters, regularJourneyDefaults } from '../oneClickParameters';
import { OCDRDays } from './OCDRDays';
import { OCDRJourney } from './OCDRJourney';
import { OCDRJourneyAlerts } from './OCDRJourneyAlerts';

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
