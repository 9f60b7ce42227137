import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getRtRaw } from '@/model/live/callingPoints';
import type { LiveCallingPoint } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import type { TrackMyJourneyState } from '../trackMyJourneySlice';
import { Info, Sentence } from './Info';

type Arrival = NonNullable<TrackMyJourneyState['arrived']>;

/** How the journey has ended. */
export const ArrivedInfo = ({ arrived: { cause, lastStationInfo } }: { arrived: Arrival }) => {
  const formatMessage = useFormatMessage();
  const { locationName } = lastStationInfo;
  if (cause === 'canceled') {
    return (
      <Sentence
        locationName={locationName}
        ending="pinJourneyWidget.pinned.cancelled.ending"
        badgeText={formatMessage('trackMyJourney.journeyInfo.cancelled')}
        variant="negative"
      />
    );
  }
  const time = new ServiceTime(getRtRaw(lastStationInfo as LiveCallingPoint, false));
  return (
    <Info
      title="pinJourneyWidget.pinned.arrivedAtLocation"
      locationName={locationName}
      time={time.isValid ? time.formatTime() : ''}
      badgeText={formatMessage('trackMyJourney.journeyInfo.arrived')}
      variant="positive"
    />
  );
};
