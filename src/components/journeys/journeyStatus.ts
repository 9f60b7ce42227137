import { DelaySeverity } from '@/config/journeys';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import type { MessageId } from '@/i18n/dictionary';
import type { LiveCallingPoint, TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';

/** A train's times at one station: a stop of the train, or its row on a board. */
export interface LiveTimeRow
  extends Pick<LiveCallingPoint, 'std' | 'etd' | 'atd' | 'sta' | 'eta' | 'ata'> {
  readonly isCancelled?: boolean;
  /** Late by an unknown amount. */
  readonly isDelayed?: boolean;
  readonly isDeparted?: boolean;
}

export interface TimeDifference {
  /** Positive when late, and not rounded. */
  readonly minutes: number;
  /** Undefined while there is no new time. */
  readonly extra?: { readonly newTime: ServiceTime; readonly oldTime: ServiceTime };
}

const MINUTE = 60_000;

/** Passengers see no seconds, so a train is late only from the next minute on. */
const getMinute = (time: TimeText) =>
  time ? Math.floor(new ServiceTime(time).getTimestamp() / MINUTE) : Number.NaN;

const isLater = (time: TimeText, scheduled: TimeText) => getMinute(time) > getMinute(scheduled);

const hasLaterTime = ({ std, etd, atd, sta, eta, ata }: LiveTimeRow, tab: LiveTabs) =>
  isLater(atd, std) ||
  (tab === LiveTabs.DEPARTURES ? isLater(etd, std) : isLater(eta, sta) || isLater(ata, sta));

export const getJourneyStatus = (row: LiveTimeRow, tab: LiveTabs): JourneyLiveStatus => {
  if (row.isCancelled) return JourneyLiveStatus.CANCELLED;
  if (row.isDeparted) return JourneyLiveStatus.DEPARTED;
  if (row.isDelayed) return JourneyLiveStatus.DELAYED;
  return hasLaterTime(row, tab) ? JourneyLiveStatus.DELAYED_KNOWN_TIME : JourneyLiveStatus.NORMAL;
};

const getDifference = (row: LiveTimeRow, tab: LiveTabs): TimeDifference => {
  const [expected, actual, scheduled] =
    tab === LiveTabs.DEPARTURES ? [row.etd, row.atd, row.std] : [row.eta, row.ata, row.sta];
  const newTime = new ServiceTime(actual || expected || '');
  const oldTime = new ServiceTime(scheduled || '');
  return newTime.isValid && oldTime.isValid
    ? { minutes: newTime.diff(oldTime, 'minutes').minutes, extra: { newTime, oldTime } }
    : { minutes: 0 };
};

/** In minutes: from the first a train is late, from the second very late. */
const LATE = 1;
const VERY_LATE = 5;

const gradeDelay = (minutes: number) => {
  if (minutes < LATE) return DelaySeverity.NORMAL;
  return minutes < VERY_LATE ? DelaySeverity.MINOR : DelaySeverity.MAJOR;
};

export const getSeverity = (row: LiveTimeRow, tab: LiveTabs) => {
  const diff = getDifference(row, tab);
  return { severity: gradeDelay(diff.minutes), diff };
};

const messages: Readonly<Record<JourneyLiveStatus, MessageId>> = {
  [JourneyLiveStatus.NORMAL]: 'tmj.onTime',
  [JourneyLiveStatus.DEPARTED]: 'tmj.departed',
  [JourneyLiveStatus.CANCELLED]: 'tmj.cancelled',
  [JourneyLiveStatus.DELAYED]: 'tmj.delayed',
  [JourneyLiveStatus.DELAYED_KNOWN_TIME]: 'tmj.delayed',
};

export const getServiceStatusMessage = (
  status: JourneyLiveStatus | undefined,
  severity?: DelaySeverity,
): MessageId => {
  const isLate = severity === DelaySeverity.MINOR || severity === DelaySeverity.MAJOR;
  return status === undefined || (status === JourneyLiveStatus.DELAYED_KNOWN_TIME && !isLate)
    ? 'tmj.onTime'
    : messages[status];
};
