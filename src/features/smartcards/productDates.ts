import { tz } from '@date-fns/tz';
import { addMinutes, format, isValid, parse } from 'date-fns';

/*
 * The card tells what clocks show, without a zone. Such times are kept as if they were UTC, where no hour is
 * missing or comes twice.
 */

const DATE = 'dd/MM/yyyy';
const DATE_TIME = 'dd/MM/yyyy HH:mm';
const utc = { in: tz('UTC') };

type CardNumber = number | string | null | undefined;

const toNumber = (value: CardNumber) => (value === '' ? NaN : Number(value ?? NaN));

/** The first moment of the day on the phone's clock. */
export const readDay = (text?: string | null) => parse(text ?? '', DATE, new Date());

/** What the phone's clock shows now. */
export const getClockTime = () => {
  const now = new Date();
  return new Date(+now - now.getTimezoneOffset() * 60_000);
};

/** Returns what cannot be written as it is. */
export const getTimezoneDateTimeFromDate = (time: Date, pattern = DATE_TIME): string | Date =>
  isValid(time) ? format(time, pattern, utc) : time;

/** Returns a text that cannot be read as it is. */
export const getTimezoneDateTime = (text?: string, pattern = DATE_TIME) => {
  const time = parse(text ?? '', DATE_TIME, new Date(), utc);
  return isValid(time) ? format(time, pattern, utc) : text;
};

/** An invalid date if either cannot be read. */
export const getFlexiPassExpiryDate = (text: string | undefined, minutes: CardNumber) =>
  new Date(+addMinutes(parse(text ?? '', DATE_TIME, new Date(), utc), toNumber(minutes)));

const asText = (written: string | Date) => (typeof written === 'string' ? written : undefined);

export const getFlexiPassExpiry = (text: string | undefined, minutes: CardNumber) =>
  asText(getTimezoneDateTimeFromDate(getFlexiPassExpiryDate(text, minutes)));

/** Writes minutes after midnight as a time of day. */
export const getExpiryTime = (minutes: CardNumber) =>
  asText(getTimezoneDateTimeFromDate(new Date(toNumber(minutes) * 60_000), 'HH:mm')) ?? '';
