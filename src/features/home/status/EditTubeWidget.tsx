import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { getTflWidgetPinnedLines, toggleLine } from '../tflWidgetSlice';
import { FeedNote } from './FeedNote';
import { LineBlock } from './marks';
import { PinList, PinRow } from './PinList';
import { useTflRoutes } from './useStatuses';

export const EditTubeWidget = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const pinned = useSelector(getTflWidgetPinnedLines);
  const { tflRoutes, loading } = useTflRoutes();
  return (
    <PinList
      title={formatMessage('configureTubeScreen.title')}
      srTitle={formatMessage('configureTubeScreen.sr.title')}
      srGoBack={formatMessage('configureTubeScreen.sr.goBack')}
    >
      <FeedNote loading={loading} isHeld={tflRoutes !== undefined} />
      {tflRoutes?.map(({ id, name }) => {
        const isPinned = pinned.includes(id);
        return (
          <PinRow
            key={id}
            mark={<LineBlock id={id} />}
            name={name}
            isPinned={isPinned}
            label={formatMessage('configureTubeScreen.routeItem', { lineName: name, isPinned })}
            onPress={() => dispatch(toggleLine(id))}
          />
        );
      })}
    </PinList>
  );
};
