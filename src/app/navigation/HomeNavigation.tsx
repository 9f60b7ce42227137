import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { Home, type HomeProps } from '@/features/home/Home';
import type { HomeParameters } from '@/features/home/homeParameters';
import { useLaterCode } from '../useLaterCode';
import { lazyScreen } from './lazyScreen';

/** Does not ask for its parts, which would hold up the first screen: `AppInitializer` does, afterwards. */
const HomeMain = (props: HomeProps) => <Home {...props} parts={useLaterCode()?.homeParts} />;

export const HomeNavigation = createStack<HomeParameters>({
  [Routes.HOME_MAIN]: HomeMain,
  [Routes.HOME_CONFIGURE]: lazyScreen((code) => code.EditDashboard),
  [Routes.HOME_ROUTES_CONFIG]: lazyScreen((code) => code.EditRoutesWidget),
  [Routes.HOME_TUBE_CONFIG]: lazyScreen((code) => code.EditTubeWidget),
  [Routes.HOME_STATION_DETAILS]: lazyScreen((code) => code.StationDetails),
  [Routes.HOME_COMMON_JOURNEY_DETAILS]: lazyScreen((code) => code.CommonJourneyDetails),
  [Routes.HOME_COMMON_JOURNEY_FUTURE_DETAILS]: lazyScreen((code) => code.JourneyInfoFutureDetails),
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: lazyScreen(
    (code) => code.CommonJourneyCallingPoints,
  ),
  [Routes.HOME_COMMON_JOURNEYS_EDIT]: lazyScreen((code) => code.EditCommonJourneys),
  [Routes.MESSAGES]: lazyScreen((code) => code.Messages),
  [Routes.JOURNEY_ALERTS]: lazyScreen((code) => code.JourneyAlerts),
  [Routes.MANAGE_JOURNEY_ALERTS]: lazyScreen((code) => code.ManageJourneyAlerts),
  [Routes.CREATE_NOTOFICATION_PREFERENCE]: lazyScreen((code) => code.GlobalPreference),
  [Routes.JOURNEY_ALERT]: lazyScreen((code) => code.JourneyAlert),
  [Routes.PAUSE_JOURNEY_ALERT]: lazyScreen((code) => code.PauseJourneyAlerts),
  [Routes.EDIT_ALERT_NAVIGATION]: lazyScreen((code) => code.EditAlertNavigation),
  [Routes.OCDR]: lazyScreen((code) => code.Ocdr),
  [Routes.TMJ_NAVIGATION]: lazyScreen((code) => code.TrackMyJourneyNavigation),
});
