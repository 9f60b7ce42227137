import { Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import { useConfig } from '@/config/Config';
import { HomeWidgets } from '@/config/home';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { Routes } from '@/config/routes';
import { CommonJourneysWidget } from '@/features/commonJourneys/widget/CommonJourneysWidget';
import { DRCActiveWidget } from '@/features/digitalRailcards/DRCActiveWidget';
import { DRCPromoWidget } from '@/features/digitalRailcards/DRCPromoWidget';
import { FirstLoginPrompt } from '@/features/menu/FirstLoginPrompt';
import {
  selectDestinationCRS,
  selectIsTrackJourneyPinned,
  selectTrainRID,
} from '@/features/trackMyJourney/trackMyJourneySlice';
import { TrackMyJourneyWidget } from '@/features/trackMyJourney/widget/TrackMyJourneyWidget';
import { openInMenu } from '@/services/openInMenu';
import { useReactFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { BestFareFinderWidget } from './bestFares/BestFareFinderWidget';
import { getDashboard } from './dashboardSlice';
import type { WidgetListProps } from './Home';
import { homeWidgets } from './homeWidgets';
import { BannersWidget } from './messages/BannersWidget';
import { RoutesWidget } from './status/RoutesWidget';
import { TubeWidget } from './status/TubeWidget';
import { useHomeRefreshes } from './useHomeRefreshes';
import { useScrollRequests } from './useScrollRequests';
import { JourneyPlannerWidget } from './widgets/JourneyPlannerWidget';
import { MagazineWidget } from './widgets/MagazineWidget';
import { QorbsWidget } from './widgets/QorbsWidget';
import { StationsWidget } from './widgets/StationsWidget';

const PROMPT_DELAY_MS = 1500;

/** The widgets in the customer's order, each with its own data. */
export const WidgetList = (props: WidgetListProps) => {
  const features = useFeatureFlags();
  const { enableNativeOCDRFeature } = useConfig();
  const { widgetsOrder, showCommonJourneysWidget, showTrackMyJourneyWidget } =
    useSelector(getDashboard);
  const isTrackingOffered = useReactFirebaseRemoteConfig(FirebaseRemoteConfig.ENABLE_TMJ_FF);
  const isTracking = useSelector(selectIsTrackJourneyPinned);
  const isTrainKnown = useSelector(
    (state) => Boolean(selectDestinationCRS(state)) && Boolean(selectTrainRID(state)),
  );
  const { journeysWidget, scrollToJourneys } = useScrollRequests(props);
  const isLoadingRailcards = useHomeRefreshes();

  const widgets: Readonly<Record<string, ReactElement | false>> = {
    [HomeWidgets.Banners]: <BannersWidget />,
    [HomeWidgets.JourneyPlanner]: <JourneyPlannerWidget />,
    [HomeWidgets.Qorbs]: <QorbsWidget />,
    [HomeWidgets.DRCActive]: <DRCActiveWidget />,
    [HomeWidgets.DRCPromo]: <DRCPromoWidget isLoading={isLoadingRailcards} />,
    [HomeWidgets.BestFareFinder]: <BestFareFinderWidget />,
    [HomeWidgets.Magazine]: <MagazineWidget />,
    [HomeWidgets.Stations]: <StationsWidget />,
    [HomeWidgets.Routes]: <RoutesWidget />,
    [HomeWidgets.Tube]: <TubeWidget />,
    [HomeWidgets.CommonJourneys]: showCommonJourneysWidget === true && (
      <View ref={journeysWidget}>
        <CommonJourneysWidget onLayout={scrollToJourneys} />
      </View>
    ),
    [HomeWidgets.TMJ]: showTrackMyJourneyWidget === true && isTrackingOffered && !isTracking && (
      <TrackMyJourneyWidget />
    ),
  };
  const openOneClickDelayRepay = () => {
    if (enableNativeOCDRFeature) {
      openInMenu(Routes.OCDR_NAVIGATION)();
    } else {
      props.navigation.navigate(Routes.OCDR);
    }
  };
  return (
    <>
      {showTrackMyJourneyWidget && isTracking && isTrainKnown && <TrackMyJourneyWidget />}
      {widgetsOrder.map((key) => {
        const feature = homeWidgets[key]?.feature;
        return (!feature || features[feature]) && <Fragment key={key}>{widgets[key]}</Fragment>;
      })}
      <FirstLoginPrompt delay={PROMPT_DELAY_MS} onSignUp={openOneClickDelayRepay} />
    </>
  );
};
