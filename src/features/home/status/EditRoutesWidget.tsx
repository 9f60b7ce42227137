import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { getRoutesWidgetPinnedRoutes, isRoutePinned, toggleRoute } from '../routesWidgetSlice';
import { FeedNote } from './FeedNote';
import { RouteStripe } from './marks';
import { PinList, PinRow } from './PinList';
import { useRoutes } from './useStatuses';

export const EditRoutesWidget = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const pinned = useSelector(getRoutesWidgetPinnedRoutes);
  const { routes, loading } = useRoutes();
  return (
    <PinList
      title={formatMessage('configureRoutesScreen.title')}
      srTitle={formatMessage('configureRoutesScreen.sr.title')}
      srGoBack={formatMessage('configureRoutesScreen.sr.goBack')}
    >
      <FeedNote loading={loading} isHeld={routes !== undefined} />
      {routes?.map(({ id, name, color }) => {
        const isPinned = isRoutePinned(pinned, id);
        return (
          <PinRow
            key={id}
            mark={<RouteStripe $color={color} />}
            name={name}
            isPinned={isPinned}
            label={formatMessage('configureRoutesScreen.routeItem', { routeName: name, isPinned })}
            onPress={() => dispatch(toggleRoute(id))}
          />
        );
      })}
    </PinList>
  );
};
