/*
 * Turns a target time into a translated text of the hours and minutes left. The minutes are worked
 * out anew from the current time each second instead of being counted down, so a late timer tick
 * causes no lasting error.
 */
import { useEffect, useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';

const MINUTE = 60_000;
/**
 * Both times are floored before they are subtracted: at 10:00:50, a time of 10:02:10 is 2 minutes
 * away, though only 80 seconds remain.
 */
const toMinute = (time: ServiceTime) => Math.floor(time.getTimestamp() / MINUTE);

/** From now to a time, counted as on clocks without seconds; 0 once that has passed. */
export const getTMJArrivalDifference = (time: string) =>
  Math.max(toMinute(new ServiceTime(time)) - toMinute(ServiceTime.now()), 0);

const texts = 'homeScreen.widgets.trackMyJourney.pinned.time';

/** Such as "1 hr 20 mins"; never less than "1 min". */
export const useCountdown = (time: string, isRunning: boolean) => {
  const formatMessage = useFormatMessage();
  const [left, setLeft] = useState(() => getTMJArrivalDifference(time));

  useEffect(() => {
    if (!isRunning) {
      return;
    }
    const update = () => setLeft(getTMJArrivalDifference(time));
    // The first tick comes after a second, so a changed time would show the old value until then.
    update();
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [time, isRunning]);

  // 80 gives 1 hour and 20 minutes; 120 gives 2 hours and an empty minutes text.
  const hours = Math.floor(left / 60);
  const minutes = left % 60;
  const minutesText =
    minutes > 1
      ? formatMessage(`${texts}.minutes.plural`, { time: minutes })
      : formatMessage(`${texts}.minutes.singular`, { time: 1 });
  return hours === 0
    ? minutesText
    : formatMessage(hours > 1 ? `${texts}.hours.plural` : `${texts}.hours.singular`, {
        time: hours,
        minutes: minutes > 0 ? minutesText : '',
      }).trim();
};
