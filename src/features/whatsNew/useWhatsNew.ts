/*
 * Decides at an app start whether the published message shows, and saves what the next start needs
 * to know. The trigger checks the message and its display window, reads the saved record, has
 * `decideDisplay` judge both and writes the new record before it answers. A call can use up one
 * start of the countdown, so it is not a question to ask twice.
 */
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { deleteItem, getItem, setItem } from '@/services/storage';
import { type DisplayRecord, decideDisplay, isInDisplayWindow } from './displayRules';
import { type PromotionalMessage, usePromotionalMessage } from './promotionalMessage';

const { MSG_DATE_UID } = SecuredItem;
const { MSG_NEXT_DISPLAY_DATE, MSG_COLD_STARTS_TO_DISPLAY } = StoredItem;

/**
 * Missing or unreadable text becomes null instead of NaN, so the rules treat it as not saved.
 */
const readNumber = (text: string | null) => {
  const number = Number.parseInt(text ?? '', 10);
  return Number.isNaN(number) ? null : number;
};

const readRecord = async (): Promise<DisplayRecord> => {
  const [shownNumber, nextDisplayDate, coldStartsToDisplay] = await Promise.all([
    secureStore.getItem(MSG_DATE_UID),
    getItem(MSG_NEXT_DISPLAY_DATE),
    getItem(MSG_COLD_STARTS_TO_DISPLAY),
  ]);
  return {
    shownNumber: readNumber(shownNumber),
    nextDisplayDate,
    coldStartsToDisplay: readNumber(coldStartsToDisplay),
  };
};

/**
 * Null removes the item, because stored as text it would read back as the word "null".
 */
const write = (key: StoredItem, value: string | number | null) =>
  value === null ? deleteItem(key) : setItem(key, value);

const decideAndRemember = async (message: PromotionalMessage) => {
  const { isDue, record } = decideDisplay(message, await readRecord());
  await Promise.all([
    secureStore.setItem(MSG_DATE_UID, `${record.shownNumber}`),
    write(MSG_NEXT_DISPLAY_DATE, record.nextDisplayDate),
    write(MSG_COLD_STARTS_TO_DISPLAY, record.coldStartsToDisplay),
  ]);
  return isDue;
};

/** `triggerWhatsNew` resolves with whether to show the message. Call it once per app start. */
export const useWhatsNew = () => {
  const message = usePromotionalMessage();
  const triggerWhatsNew = async () => {
    try {
      // The order matters: outside the display window the record is neither read nor written, so
      // the countdown stands still.
      return message !== null && isInDisplayWindow(message) && (await decideAndRemember(message));
    } catch {
      // If reading or saving fails, the start goes on without the message.
      return false;
    }
  };
  return { triggerWhatsNew };
};
