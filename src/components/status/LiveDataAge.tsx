import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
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
    <Text>
      {formatMessage('tickets.lastUpdated', {
        date: time.formatLongDate(),
        time: time.formatTime(),
      })}
    </Text>
  ) : null;
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));
