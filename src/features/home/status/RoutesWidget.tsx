import { useNavigation } from '@react-navigation/native';
import { ConfigureLink, WidgetCard } from '@/components/layout/WidgetCard';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSelector } from '@/store/hooks';
import { getDashboard } from '../dashboardSlice';
import type { HomeNavigationProp } from '../homeParameters';
import { getRoutesWidgetPinnedRoutes, isRoutePinned } from '../routesWidgetSlice';
import { FeedNote } from './FeedNote';
import { RouteStripe } from './marks';
import type { RouteStatus } from './requests';
import { StatusRow } from './StatusRow';
import { getRouteSeverity } from './severity';
import { useRoutes } from './useStatuses';

const USUAL_ROUTES = 8;

/** How the operator's routes run: the pinned ones, or all. */
export const RoutesWidget = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<HomeNavigationProp>();
  const { showRoutesWidget = false } = useSelector(getDashboard);
  const pinned = useSelector(getRoutesWidgetPinnedRoutes);
  const { routes, readAt, loading } = useRoutes(showRoutesWidget);
  if (!showRoutesWidget) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.routes.title')}
      srTitle={formatMessage('homeScreen.widgets.routes.sr.title')}
      end={
        <ConfigureLink
          label={formatMessage('homeScreen.widgets.routes.sr.configure')}
          onPress={() => navigation.navigate(Routes.HOME_ROUTES_CONFIG)}
        />
      }
    >
      <FeedNote
        loading={loading}
        isHeld={routes !== undefined}
        rows={pinned.length || USUAL_ROUTES}
      />
      {readAt && <LiveDataAge readAt={readAt} />}
      {routes
        ?.filter(({ id }) => pinned.length === 0 || isRoutePinned(pinned, id))
        .map((route) => (
          <RouteItem key={route.id} route={route} />
        ))}
    </WidgetCard>
  );
};

const RouteItem = ({ route }: { route: RouteStatus }) => {
  const formatMessage = useFormatMessage();
  const { name, summary, color, state } = route;
  return (
    <StatusRow
      accessible
      aria-label={formatMessage('homeScreen.widgets.routes.sr.route', {
        routeName: name,
        statusSummary: summary,
      })}
      role="group"
      mark={<RouteStripe $color={color} />}
      name={name}
      status={summary}
      severity={getRouteSeverity(state)}
    />
  );
};
