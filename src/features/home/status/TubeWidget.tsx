import { useNavigation } from '@react-navigation/native';
import { ConfigureLink, WidgetCard } from '@/components/layout/WidgetCard';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSelector } from '@/store/hooks';
import { getDashboard } from '../dashboardSlice';
import type { HomeNavigationProp } from '../homeParameters';
import { getTflWidgetPinnedLines } from '../tflWidgetSlice';
import { FeedNote } from './FeedNote';
import { isDisrupted } from './severity';
import { TubeItem } from './TubeItem';
import { TubeItemModal } from './TubeItemModal';
import { useTflRoutes } from './useStatuses';

const USUAL_LINES = 15;

/** How the lines of London run: the pinned ones, or all. */
export const TubeWidget = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<HomeNavigationProp>();
  const { showTflWidget = false } = useSelector(getDashboard);
  const pinned = useSelector(getTflWidgetPinnedLines);
  const { tflRoutes, readAt, loading } = useTflRoutes(showTflWidget);
  if (!showTflWidget) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.tube.title')}
      srTitle={formatMessage('homeScreen.widgets.tube.sr.title')}
      end={
        <ConfigureLink
          label={formatMessage('homeScreen.widgets.tube.sr.configure')}
          onPress={() => navigation.navigate(Routes.HOME_TUBE_CONFIG)}
        />
      }
    >
      <FeedNote
        loading={loading}
        isHeld={tflRoutes !== undefined}
        rows={pinned.length || USUAL_LINES}
      />
      {readAt && <LiveDataAge readAt={readAt} />}
      {tflRoutes
        ?.filter(({ id }) => pinned.length === 0 || pinned.includes(id))
        .map((line) =>
          isDisrupted(line) ? (
            <TubeItemModal key={line.id} line={line}>
              <TubeItem line={line} accessible={false} />
            </TubeItemModal>
          ) : (
            <TubeItem key={line.id} line={line} />
          ),
        )}
    </WidgetCard>
  );
};
