import { SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { useRedrawAfterAMinute } from './useRedrawAfterAMinute';

/** In minutes; more than one refresh has failed by then. */
const OLD = 2;

/** Warns that live data may no longer hold, for instance without a signal. */
export const LiveDataAge = ({ readAt }: { readAt: TimeText }) => {
  const formatMessage = useFormatMessage();
  useRedrawAfterAMinute();
  const time = new ServiceTime(readAt || '');
  const isOld = ServiceTime.now().diff(time, 'minutes').minutes >= OLD;
  return isOld ? (
    <SmallText>
      {formatMessage('tickets.lastUpdated', {
        date: time.formatLongDate(),
        time: time.formatTime(),
      })}
    </SmallText>
  ) : null;
};
