import { CarParkAvailabilityName } from '@/config/stations';

/** One text for each period; a day without any is left out or has an empty list. */
export type OpeningHours = Readonly<Partial<Record<CarParkAvailabilityName, readonly string[]>>>;

const dayNames: Readonly<Record<string, string>> = {
  mondayToFriday: 'Monday to Friday',
  mondayToSunday: 'Monday to Sunday',
  weekend: 'Weekend',
  monday: 'Monday',
  tuesday: 'Tuesday',
  wednesday: 'Wednesday',
  thursday: 'Thursday',
  friday: 'Friday',
  saturday: 'Saturday',
  sunday: 'Sunday',
};

/**
 * One line for each day that has hours: "Weekend: 08:00-12:00, 13:00-17:00". They may also come as one text
 * a day.
 */
export const getAvailability = (hours: OpeningHours = {}) =>
  Object.entries(hours)
    .filter(([, periods]) => periods.length > 0)
    .map(([day, periods]) => `${dayNames[day] ?? day}: ${periods}`.replaceAll(',', ', '))
    .join('\n')
    .replace(/[\r\n]+/g, '\n')
    .trim();

const hasSameTexts = (one: readonly string[], other: readonly string[]) =>
  one.every((text) => other.includes(text)) && other.every((text) => one.includes(text));

const ALL_DAY = 'TwentyFourHours';

const formatCarParkingAvailabilityOpeningHours = (periods: readonly string[]) =>
  periods.map((text) => (text === ALL_DAY ? '00:00 - 23:59' : text.trim())).filter(Boolean);

/** Null without any hours; a Saturday and a Sunday that are alike become one weekend. */
export const formatCarParkHours = (hours?: OpeningHours | null): OpeningHours | null => {
  if (!hours || Object.values(hours).every((periods) => !periods?.length)) {
    return null;
  }
  const { saturday = [], sunday = [] } = hours;
  const isOneWeekend = saturday.length > 0 && sunday.length > 0 && hasSameTexts(saturday, sunday);
  const merged = isOneWeekend ? { ...hours, saturday: [], sunday: [], weekend: saturday } : hours;
  return Object.fromEntries(
    Object.values(CarParkAvailabilityName).map((day) => [
      day,
      formatCarParkingAvailabilityOpeningHours(merged[day] ?? []),
    ]),
  );
};
