import { API_FORMAT } from '@/config/dates';
import { ServiceTime } from '@/model/ServiceTime';
import type { PromotionalMessage } from './promotionalMessage';

/** What the phone remembers of earlier showings. */
export interface DisplayRecord {
  /** The last message that was new. */
  readonly shownNumber: number | null;
  /** The day from which the message shows again, "2026-07-01". */
  readonly nextDisplayDate: string | null;
  /** How many starts are yet to pass before the message shows again. */
  readonly coldStartsToDisplay: number | null;
}

export const isInDisplayWindow = ({ displayWindow }: PromotionalMessage) => {
  if (!displayWindow) {
    return true;
  }
  const now = ServiceTime.now();
  const { start, end } = displayWindow;
  return now >= new ServiceTime(start, API_FORMAT) && now <= new ServiceTime(end, API_FORMAT);
};

const isNew = (
  { msgNumber, forceReplace, isForceMessage }: PromotionalMessage,
  { shownNumber }: DisplayRecord,
) =>
  isForceMessage === true ||
  (forceReplace === true && shownNumber !== msgNumber) ||
  !shownNumber ||
  shownNumber < msgNumber;

/** Whether the message shows at this start, and what is to be remembered of it. */
export const decideDisplay = (message: PromotionalMessage, record: DisplayRecord) => {
  const { coldStarts = 0, days = 0 } = message.displayFrequency ?? {};
  const { nextDisplayDate, coldStartsToDisplay } = record;
  const isShownAsNew = isNew(message, record);

  const hasWaitedStarts = coldStarts > 0 && coldStartsToDisplay === 0;
  const hasWaitedDays =
    days > 0 && (!nextDisplayDate || nextDisplayDate <= ServiceTime.now().formatDate());
  const isShownAgain = hasWaitedStarts || hasWaitedDays;

  const countDown = () => {
    if (coldStarts <= 0) {
      // A count that has ended waits for the rule to come back.
      return coldStartsToDisplay === 0 ? 0 : null;
    }
    return !isShownAgain && coldStartsToDisplay ? coldStartsToDisplay - 1 : coldStarts - 1;
  };
  const getNextDate = () => {
    if (days <= 0) {
      return null;
    }
    return isShownAgain ? ServiceTime.now().plus({ days }).formatDate() : nextDisplayDate;
  };

  return {
    isDue: isShownAsNew || isShownAgain,
    record: {
      shownNumber: isShownAsNew ? message.msgNumber : record.shownNumber,
      nextDisplayDate: getNextDate(),
      coldStartsToDisplay: countDown(),
    } satisfies DisplayRecord,
  };
};
