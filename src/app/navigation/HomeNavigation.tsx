import { Routes } from '@/config/routes';
import type { HomeParameters } from '@/features/home/homeParameters';
import { createStack } from './createStack';
import { HomeMain } from './HomeMain';
import { lazyScreen } from './lazyScreen';
import { NotThereYet } from './NotThereYet';

export const HomeNavigation = createStack<HomeParameters>({
  [Routes.HOME_MAIN]: HomeMain,
  [Routes.HOME_CONFIGURE]: NotThereYet,
  [Routes.HOME_ROUTES_CONFIG]: NotThereYet,
  [Routes.HOME_TUBE_CONFIG]: NotThereYet,
  [Routes.HOME_STATION_DETAILS]: NotThereYet,
  [Routes.HOME_COMMON_JOURNEY_DETAILS]: lazyScreen((code) => code.CommonJourneyDetails),
  [Routes.HOME_COMMON_JOURNEY_FUTURE_DETAILS]: lazyScreen((code) => code.JourneyInfoFutureDetails),
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: lazyScreen(
    (code) => code.CommonJourneyCallingPoints,
  ),
  [Routes.HOME_COMMON_JOURNEYS_EDIT]: lazyScreen((code) => code.EditCommonJourneys),
  [Routes.MESSAGES]: NotThereYet,
  [Routes.JOURNEY_ALERTS]: NotThereYet,
  [Routes.MANAGE_JOURNEY_ALERTS]: NotThereYet,
  [Routes.CREATE_NOTOFICATION_PREFERENCE]: NotThereYet,
  [Routes.JOURNEY_ALERT]: NotThereYet,
  [Routes.PAUSE_JOURNEY_ALERT]: NotThereYet,
  [Routes.EDIT_ALERT_NAVIGATION]: NotThereYet,
  [Routes.OCDR]: NotThereYet,
  [Routes.TMJ_NAVIGATION]: NotThereYet,
});
