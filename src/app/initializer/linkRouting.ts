import { Config } from '@/config/Config';
import { LiveTabs } from '@/config/liveBoards';
import { Routes } from '@/config/routes';
import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import type { LiveParameters } from '@/features/live/liveParameters';
import { getAssistanceEntry } from '@/services/openAssistance';
import { openFromOutside } from '@/services/openForms';
import { getIsAuthenticated } from '@/services/session/sessionSlice';
import { getFeatureFlags } from '@/services/settings/settingsSlice';
import { store } from '@/store/handle';
import { readPlannerLink } from './plannerLink';

export type LinkParameters = Readonly<Record<string, unknown>>;
type Opening = (link: LinkParameters) => void;

const openPlanner =
  (isSearch: boolean): Opening =>
  ({ $custom_meta_tags: journey }) =>
    openFromOutside(Routes.PLAN, {
      screen: Routes.PLAN_JOURNEY_PLANNER,
      params: {
        ...readPlannerLink(journey),
        ...(isSearch && { isJourneySearch: true }),
        triggerDate: Date.now(),
      },
    });

const openInMenu =
  (screen: Routes): Opening =>
  () =>
    openFromOutside(Routes.MENU, { screen });

const openOneClickDelayRepay: Opening = () => {
  const screen = Config.enableNativeOCDRFeature ? Routes.OCDR_NAVIGATION : Routes.OCDR;
  openFromOutside(Routes.MENU, getIsAuthenticated(store.getState()) ? { screen } : undefined);
};

const readCrs = (value: unknown) =>
  typeof value === 'string' && /^[A-Z]{3}$/.test(value) ? value : undefined;

/** A link that names no train, or stations that cannot be, does nothing. */
const openTrain: Opening = ({ trainRID, from, to }) => {
  const id = typeof trainRID === 'string' ? trainRID.trim() : '';
  const stationFromCRS = readCrs(from);
  const stationToCRS = readCrs(to);
  const isOdd = (from && !stationFromCRS) || (to && !stationToCRS);
  if (isOdd || !/^[\w+/=-]{1,64}$/.test(id)) {
    return;
  }
  const params: LiveParameters[typeof Routes.LIVE_CALLING_POINTS] = {
    departure: {
      id,
      origin: { crs: stationFromCRS },
      destination: { crs: stationToCRS },
      isCanceled: false,
    },
    stationFromCRS,
    stationToCRS,
    activeTab: LiveTabs.ARRIVALS,
    isSharing: false,
    isTracking: false,
    fromDeepLink: true,
  };
  openFromOutside(Routes.LIVE, { screen: Routes.LIVE_CALLING_POINTS, params });
};

/** The first word that the link's path contains decides: the order matters. */
const openings: readonly (readonly [word: string, open: Opening])[] = [
  ['journey-plan', openPlanner(false)],
  ['journey-results', openPlanner(true)],
  ['passenger-assist', () => getAssistanceEntry(getFeatureFlags(store.getState()))?.()],
  ['fault-reporting', openInMenu(Routes.FAULT_REPORTING)],
  ['journey-alerts', () => openFromOutside(Routes.HOME, { screen: Routes.JOURNEY_ALERTS })],
  ['one-click-delay-repay', openOneClickDelayRepay],
  ['digital-railcards', openInMenu(Routes.DRC_NAVIGATION)],
  ['departure-boards', () => openFromOutside(Routes.LIVE)],
  [
    'claims-history',
    () =>
      openFromOutside(Routes.DELAY_REPAY_CLAIM_NAVIGATION, {
        screen: Routes.DELAY_REPAY_CLAIMS,
        initial: true,
      }),
  ],
  ['delay-repay', navigateToDRClaim],
  ['calling-points', openTrain],
];

/** Opens what an attribution link leads to; a link without a known word does nothing. */
export const routeLink = (link: LinkParameters) => {
  const path = link.$deeplink_path;
  if (typeof path === 'string') {
    openings.find(([word]) => path.includes(word))?.[1](link);
  }
};
