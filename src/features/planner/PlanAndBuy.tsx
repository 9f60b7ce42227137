/*
 * Lays out the planner page and connects its parts: the header, the station boxes, the ticket
 * tabs, the favourites and the recent purchases. The journey itself lives in the store; the page
 * adds just one piece of state, whether the message about missing stations is shown. A press on
 * the search button reaches recordSearch through the tabs, which also receive stationError.
 * Choosing a station comes back through onChoose and clears the message.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { KeyboardAvoidingView, RefreshControl, type ScrollView, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { useStatusBarDynamicStyle } from '@/components/layout/useStatusBarStyle';
import { BaseText } from '@/components/text/BaseText';
import { BarStyles } from '@/config/appearance';
import { Config } from '@/config/Config';
import { TicketTypes } from '@/config/journeyPlanner';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { AppTenants } from '@/config/tenants';
import { useOrders } from '@/features/orderHistory/useOrders';
import { useForceAppUpdate } from '@/features/versioning/useForceAppUpdate';
import { useUpdateOffer } from '@/features/versioning/useUpdateOffer';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isAndroid, isIOS } from '@/platform/system';
import { useSession } from '@/services/session/useSession';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { FavouritesTab } from './favourites/FavouritesTab';
import { useFavourites } from './favourites/useFavourites';
import { getJourneyPlanner } from './journeyPlannerSelectors';
import { PlanAndBuyHeader } from './PlanAndBuyHeader';
import { PlanAndBuyStations } from './PlanAndBuyStations';
import { RecentPurchases } from './recentPurchases/RecentPurchases';
import { getTicketSearch } from './tabs/searchRecords';
import { TicketTypesTabs, type TicketTypesTabsHandle } from './tabs/TicketTypesTabs';
import { type PlannerScreenProps, usePlannerParameters } from './usePlannerParameters';

export const PlanAndBuy = (screen: PlannerScreenProps) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const { mixpanelTrackEvent, mixpanelTimeEvent } = useMixpanel();
  const planner = useSelector(getJourneyPlanner);
  // Missing stations are reported only after a search was tried, so a form opened for the first
  // time shows no error.
  const [isMissingShown, setIsMissingShown] = useState(false);
  const header = useRef<View>(null);
  const page = useRef<ScrollView>(null);
  // Shared with usePlannerParameters, which gets the handle of the tabs next to the route's own
  // parameters.
  const tabs = useRef<TicketTypesTabsHandle>(null);
  const { forgetStations } = usePlannerParameters(screen, tabs);
  const { customerId } = useSession();
  const { orders, isLoading: loadingOrders, fetchOrders } = useOrders(customerId, 1, 10, true);
  // Loaded here rather than in the tab, because the refresh control and the recent purchases use
  // the same data.
  const favourites = useFavourites();
  const { favouriteTickets, loadingFavouriteTickets } = favourites;

  useOnLoadFocus(header);
  useStatusBarDynamicStyle(BarStyles.LIGHT, semantic.background.brand);
  useForceAppUpdate();
  useUpdateOffer(screen.route.name);
  // Runs on every focus and not just on mounting, so orders are fetched again when the customer
  // returns from another screen. The callback must stay memoised: a new function on each render
  // would repeat the request and the view event each time.
  useFocusEffect(
    useCallback(() => {
      fetchOrders();
      mixpanelTrackEvent(MIXPANEL_PROPERTY.JP_VIEWED);
      // Starts the clock for the search event; Mixpanel adds the elapsed time when recordSearch
      // tracks the event of the same name.
      mixpanelTimeEvent(MIXPANEL_PROPERTY.TICKET_SEARCH);
    }, [fetchOrders, mixpanelTrackEvent, mixpanelTimeEvent]),
  );

  const { from, to } = planner.stations;
  // A station without a name, or with an empty one, counts as not chosen.
  const isStationMissing = !from?.name || !to?.name;
  // Compared only when both names are there; otherwise two empty boxes would be reported as the
  // same station.
  const isSameStation = !isStationMissing && from.name === to.name;
  const stationError = isStationMissing || isSameStation;
  // Also decides on the refresh control and the recent purchases: favourites can be pulled to
  // refresh, the form cannot.
  const hasStations = planner.ticketType !== TicketTypes.FAVOURITES;

  const recordSearch = () => {
    // Recorded before the stations are checked, so attempts that fail on a station error are
    // counted too.
    mixpanelTrackEvent(MIXPANEL_PROPERTY.TICKET_SEARCH, getTicketSearch(planner));
    // Set from the current state, so a search with both stations also switches the message off.
    setIsMissingShown(isStationMissing);
    if (stationError) {
      // The search button sits below the station boxes, so their error could be out of sight.
      page.current?.scrollTo({ y: 0 });
    }
  };

  return (
    <Frame edges={['top']}>
      <PlanAndBuyHeader focusRef={header} />
      <Place behavior="padding" enabled={isAndroid()}>
        <Page
          ref={page}
          keyboardShouldPersistTaps="handled"
          // Handles the keyboard on iOS; Android needs the view around the page for it.
          automaticallyAdjustKeyboardInsets
          refreshControl={
            // iOS cannot disable a refresh control, and elsewhere the form would remount without
            // one.
            hasStations && isIOS() ? undefined : (
              <RefreshControl
                enabled={!hasStations}
                refreshing={favourites.removingId !== undefined}
                onRefresh={favourites.fetchFavouriteTickets}
              />
            )
          }
        >
          {hasStations && (
            <PlanAndBuyStations
              isStationMissing={isMissingShown && isStationMissing}
              isSameStation={isSameStation}
              firstStation={screen.route.params?.journeyPlannerStationType}
              onChoose={() => {
                // Clears the message after either choice, even if the other station is still
                // missing.
                setIsMissingShown(false);
                forgetStations();
              }}
            />
          )}
          <TicketTypesTabs
            ref={tabs}
            stationError={stationError}
            onFindTickets={recordSearch}
            favourites={<FavouritesTab {...favourites} />}
          />
          {Config.appTenant === AppTenants.PEMBERLO && (
            <Notice>{formatMessage('planScreen.relevantTickets')}</Notice>
          )}
          {hasStations && (
            <RecentPurchases
              orders={orders}
              loadingOrders={loadingOrders}
              favouriteTickets={favouriteTickets}
              loadingFavouriteTickets={loadingFavouriteTickets}
            />
          )}
        </Page>
      </Place>
    </Frame>
  );
};

/**
 * The safe area at the top takes the brand colour, so it matches the status bar style set above.
 */
const Frame = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.brand,
}));

const Place = styled(KeyboardAvoidingView)({ flex: 1 });

/**
 * Covers the brand colour of the frame, which would otherwise show behind the tabs and purchases.
 */
const Page = styled.ScrollView(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

const Notice = styled(BaseText)(({ theme }) => ({
  padding: theme.paddings.md,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
  textAlign: 'center',
}));
