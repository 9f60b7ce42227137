import type { UnknownAction } from '@reduxjs/toolkit';
import { EventsAnalytics } from '@/config/analyticsNames';
import { HomeWidgets } from '@/config/home';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useCustomerDRC } from '@/features/digitalRailcards/useCustomerDRC';
import type { MessageId } from '@/i18n/dictionary';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import {
  getDashboard,
  toggleBestFareFinderWidget,
  toggleCommonJourneysWidget,
  toggleDRCActiveWidget,
  toggleDRCPromoWidget,
  toggleJourneyPlannerWidget,
  toggleMagazineWidget,
  toggleQorbsWidget,
  toggleRoutesWidget,
  toggleStationsWidget,
  toggleTflWidget,
  toggleTrackMyJourneylWidget,
} from '../dashboardSlice';
import { homeWidgets } from '../homeWidgets';
import { useBannerMessages } from '../messages/useBannerMessages';
import { toggleMessages } from '../messagesWidgetSlice';

interface WidgetEntry {
  readonly label: MessageId;
  /** Makes the action that shows or hides the widget. */
  readonly toggle: () => UnknownAction;
  readonly event?: string;
}

const entries: Readonly<Record<string, WidgetEntry>> = {
  [HomeWidgets.Magazine]: {
    label: 'configureHomeScreen.widget.magazine.label',
    toggle: toggleMagazineWidget,
    event: EventsAnalytics.HIDE_UNHIDE_WAYFOLD_MAGAZINE,
  },
  [HomeWidgets.CommonJourneys]: {
    label: 'configureHomeScreen.widget.commonJourneys.label',
    toggle: toggleCommonJourneysWidget,
    event: EventsAnalytics.HIDE_UNHIDE_COMMON_JOURNEYS,
  },
  [HomeWidgets.Stations]: {
    label: 'configureHomeScreen.widget.stations.label',
    toggle: toggleStationsWidget,
    event: EventsAnalytics.HIDE_UNHIDE_MY_STATIONS,
  },
  [HomeWidgets.BestFareFinder]: {
    label: 'configureHomeScreen.widget.bestFareFinder.label',
    toggle: toggleBestFareFinderWidget,
    event: EventsAnalytics.HIDE_UNHIDE_BEST_FARE_FINDER,
  },
  [HomeWidgets.Routes]: {
    label: 'configureHomeScreen.widget.routes.label',
    toggle: toggleRoutesWidget,
    event: EventsAnalytics.HIDE_UNHIDE_KELVORA_UPDATES,
  },
  [HomeWidgets.Tube]: {
    label: 'configureHomeScreen.widget.tube.label',
    toggle: toggleTflWidget,
    event: EventsAnalytics.HIDE_UNHIDE_LONDON_TUBE_UPDATES,
  },
  [HomeWidgets.DRCPromo]: {
    label: 'configureHomeScreen.widget.drc.label',
    toggle: toggleDRCPromoWidget,
    event: EventsAnalytics.HIDE_UNHIDE_DRC_PROMOTION_WIDGET,
  },
  [HomeWidgets.DRCActive]: {
    label: 'configureHomeScreen.widget.activeDrc.label',
    toggle: toggleDRCActiveWidget,
    event: EventsAnalytics.HIDE_UNHIDE_DRC_ACTIVE_WIDGET,
  },
  [HomeWidgets.TMJ]: {
    label: 'configureHomeScreen.widget.trackMyJourney.label',
    toggle: toggleTrackMyJourneylWidget,
  },
  [HomeWidgets.Qorbs]: {
    label: 'configureHomeScreen.widget.qorbs.label',
    toggle: toggleQorbsWidget,
  },
  [HomeWidgets.JourneyPlanner]: {
    label: 'configureHomeScreen.widget.journeyPlanner.label',
    toggle: toggleJourneyPlannerWidget,
    event: EventsAnalytics.HIDE_UNHIDE_JOURNEY_PLANNER_WIDGET,
  },
};

/** The widgets that this build and this customer can have, in the customer's order. */
export const useWidgetEntries = () => {
  const dashboard = useSelector(getDashboard);
  const features = useFeatureFlags();
  const isTrackingOffered = useFirebaseRemoteConfig(FirebaseRemoteConfig.ENABLE_TMJ_FF);
  const { data: messages = [], hiddenMessages } = useBannerMessages();
  const { enableDigitalRailcards, isActiveDRCPresent } = useCustomerDRC();

  const messagesEntry: WidgetEntry = {
    label: 'configureHomeScreen.widget.messages.label',
    toggle: () => toggleMessages(messages),
    event: EventsAnalytics.HIDE_UNHIDE_MESSAGES,
  };
  const isListed: Readonly<Record<string, boolean>> = {
    [HomeWidgets.Banners]: messages.length > 0,
    [HomeWidgets.Magazine]: features.enableMagazine,
    [HomeWidgets.CommonJourneys]: true,
    [HomeWidgets.Stations]: true,
    [HomeWidgets.BestFareFinder]: features.enableBestFareFinderWidget,
    [HomeWidgets.Routes]: features.enableRoutesWidget,
    [HomeWidgets.Tube]: true,
    [HomeWidgets.DRCPromo]: enableDigitalRailcards && !isActiveDRCPresent,
    [HomeWidgets.DRCActive]: isActiveDRCPresent,
    [HomeWidgets.TMJ]: isTrackingOffered,
    [HomeWidgets.Qorbs]: features.enableQorbs,
    [HomeWidgets.JourneyPlanner]: features.enableJourneyPlannerWidget,
  };
  return dashboard.widgetsOrder.flatMap((key) => {
    const entry = key === HomeWidgets.Banners ? messagesEntry : entries[key];
    const choice = homeWidgets[key]?.choice;
    const shown = choice ? dashboard[choice] === true : hiddenMessages.length === 0;
    return entry && isListed[key] ? [{ key, shown, ...entry }] : [];
  });
};
