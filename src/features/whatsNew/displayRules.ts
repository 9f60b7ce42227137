import { API_FORMAT } from '@/config/dates';
import { ServiceTime } from '@/model/ServiceTime';
import type { PromotionalMessage } from './promotionalMessage';

/** Saved on the phone to decide when to show the message again. */
export interface DisplayRecord {
  /** The number of the last new message. */
  readonly shownNumber: number | null;
  /** The date from which the message shows again, such as "2026-07-01". */
  readonly nextDisplayDate: string | null;
  /** How many more app starts it takes until the message shows again. */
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

/** Decides whether to show the message at this start, and what to save about it. */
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
      // Keeps a finished countdown at 0 in case the rule returns.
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
