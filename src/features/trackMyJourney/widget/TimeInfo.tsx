import { DelaySeverity } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getCallingPointInformationForTMJ } from '@/model/live/callingPoints';
import type { LiveCallingPoint } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import type { DestinationRow } from '../trackMyJourneySlice';
import { WarningBoldText } from '../trainTexts';
import { Info, Sentence, TextTitle } from './Info';
import { useCountdown } from './useCountdown';

interface TimeInfoProps {
  row?: DestinationRow;
  /** False for an old reading, which does not tell how long it takes. */
  isLive: boolean;
  isFocused?: boolean;
}

/** When the train reaches the destination, and how late it is. */
export const TimeInfo = ({ row, isLive, isFocused = false }: TimeInfoProps) => {
  const formatMessage = useFormatMessage();
  // The times of a saved row are dates, which are read like texts.
  const details = row && getCallingPointInformationForTMJ(row as LiveCallingPoint, false);
  const { severity, rtRaw = '' } = details && 'rtRaw' in details ? details : {};
  const isMinor = severity === DelaySeverity.MINOR;
  const isLate = isMinor || severity === DelaySeverity.MAJOR;
  const countdown = useCountdown(rtRaw, isLive && isFocused && isLate);
  const locationName = row?.locationName;

  if (!locationName || !rtRaw) {
    return <TextTitle>{formatMessage('errorScreen.defaultMessage')}</TextTitle>;
  }
  if (row.isCancelled) {
    return (
      <Sentence
        locationName={locationName}
        ending="pinJourneyWidget.pinned.cancelled.ending"
        badgeText={formatMessage('homeScreen.widgets.trackMyJourney.pinned.canceled')}
        variant="negative"
      />
    );
  }
  if (row.isDelayed) {
    return (
      <Sentence
        locationName={locationName}
        ending="pinJourneyWidget.pinned.delayed.ending"
        badgeText={formatMessage('homeScreen.widgets.trackMyJourney.pinned.delayed')}
        variant="negative"
      />
    );
  }
  const time = new ServiceTime(rtRaw).formatTime();
  const title = 'pinJourneyWidget.pinned.arrivingAtLocation';
  if (!isLate) {
    return (
      <Info
        title={title}
        locationName={locationName}
        time={time}
        badgeText={formatMessage('homeScreen.widgets.trackMyJourney.pinned.onTime')}
        variant="positive"
      />
    );
  }
  const delayed = formatMessage('tmj.delayed');
  return (
    <Info
      title={title}
      locationName={locationName}
      time={`${time}, `}
      extraTimeInfo={<WarningBoldText>{delayed}</WarningBoldText>}
      badgeText={isLive ? countdown : delayed}
      variant={isMinor ? 'notice' : 'negative'}
    />
  );
};
