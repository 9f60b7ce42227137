import {
  addDays,
  addMonths,
  addYears,
  differenceInCalendarDays,
  endOfDay,
  endOfHour,
  endOfMinute,
  endOfMonth,
  endOfYear,
  format,
  getDaysInMonth,
  max,
  min,
  set,
  startOfDay,
  startOfHour,
  startOfMinute,
  startOfMonth,
  startOfYear,
  subYears,
} from 'date-fns';

export type DateWheelMode = 'date' | 'time' | 'datetime';
export type DateWheelLimits<Value extends Date = Date> = {
  minimumDate?: Value;
  maximumDate: Value;
  /** The step between times, in minutes. */
  minuteInterval?: number;
};
export type DateWheelPart = 'day' | 'month' | 'year' | 'hour' | 'minute';
export type DateWheelColumn = {
  part: DateWheelPart;
  labels: string[];
  /** The date that results from choosing the label at the same index. */
  dates: Date[];
  selected: number;
};

const OLDEST_YEAR = 1900;

/** Seconds are dropped too: with them, "Depart after 11:00" would leave out the train at 11:00. */
const toStep = <Value extends Date>(
  date: Value,
  step: number,
  round: (steps: number) => number,
): Value =>
  set(date, { minutes: round(date.getMinutes() / step) * step, seconds: 0, milliseconds: 0 });

const boundsOf = <Value extends Date>({
  minimumDate,
  maximumDate,
  minuteInterval = 1,
}: DateWheelLimits<Value>) => ({
  first: minimumDate && toStep(minimumDate, minuteInterval, Math.ceil),
  last: toStep(maximumDate, minuteInterval, Math.floor),
});

/** Moves a date into the limits. */
export const fitDate = <Value extends Date>(date: Value, limits: DateWheelLimits<Value>): Value => {
  const { first, last } = boundsOf(limits);
  const fitted = min([toStep(date, limits.minuteInterval ?? 1, Math.ceil), last]);
  return first ? max([first, fitted]) : fitted;
};

type Unit = { start: (date: Date) => Date; end: (date: Date) => Date };
const units: Record<DateWheelPart, Unit> = {
  year: { start: startOfYear, end: endOfYear },
  month: { start: startOfMonth, end: endOfMonth },
  day: { start: startOfDay, end: endOfDay },
  hour: { start: startOfHour, end: endOfHour },
  minute: { start: startOfMinute, end: endOfMinute },
};

const count = (length: number) => Array.from({ length }, (_, index) => index);

/** The dates that each column could lead to from the current one. */
const candidates = {
  year: (shown: Date, { first, last }: ReturnType<typeof boundsOf>) => {
    const oldest = first?.getFullYear() ?? Math.min(OLDEST_YEAR, shown.getFullYear());
    return count(last.getFullYear() - oldest + 1).map((years) =>
      addYears(shown, oldest + years - shown.getFullYear()),
    );
  },
  month: (shown: Date) => count(12).map((month) => addMonths(shown, month - shown.getMonth())),
  dayOfMonth: (shown: Date) =>
    count(getDaysInMonth(shown)).map((day) => set(shown, { date: day + 1 })),
  day: (shown: Date, { first, last }: ReturnType<typeof boundsOf>) => {
    const earliest = first ?? min([shown, subYears(last, 2)]);
    const before = differenceInCalendarDays(shown, earliest);
    return count(differenceInCalendarDays(last, earliest) + 1).map((day) =>
      addDays(shown, day - before),
    );
  },
  hour: (shown: Date) => count(24).map((hours) => set(shown, { hours })),
  minute: (shown: Date, _bounds: unknown, step: number) =>
    count(Math.ceil(60 / step)).map((index) => set(shown, { minutes: index * step })),
};

type Column = { part: DateWheelPart; from: keyof typeof candidates; pattern: string };
const time = (has24Hours: boolean): Column[] => [
  { part: 'hour', from: 'hour', pattern: has24Hours ? 'HH' : 'h a' },
  { part: 'minute', from: 'minute', pattern: 'mm' },
];
const columns = (mode: DateWheelMode, has24Hours: boolean): Column[] =>
  ({
    date: [
      { part: 'day', from: 'dayOfMonth', pattern: 'd' },
      { part: 'month', from: 'month', pattern: 'MMMM' },
      { part: 'year', from: 'year', pattern: 'yyyy' },
    ] satisfies Column[],
    time: time(has24Hours),
    datetime: [
      { part: 'day', from: 'day', pattern: 'eee d MMM' } satisfies Column,
      ...time(has24Hours),
    ],
  })[mode];

/** Builds the wheel's columns, with only those options that are within the limits. */
export const toColumns = (
  mode: DateWheelMode,
  date: Date,
  limits: DateWheelLimits,
  has24Hours = true,
): DateWheelColumn[] => {
  const shown = fitDate(date, limits);
  const bounds = boundsOf(limits);
  const { first, last } = bounds;
  return columns(mode, has24Hours).map(({ part, from, pattern }) => {
    const { start, end } = units[part];
    const possible = candidates[from](shown, bounds, limits.minuteInterval ?? 1)
      .filter((candidate) => (!first || end(candidate) >= first) && start(candidate) <= last)
      // The hour skipped in spring would show up as a duplicate of the next one.
      .filter(
        (candidate, index, all) => !index || start(candidate) > start(all[index - 1] ?? last),
      );
    return {
      part,
      labels: possible.map((candidate) => format(candidate, pattern)),
      dates: possible.map((candidate) => fitDate(candidate, limits)),
      selected: possible.findIndex(
        (candidate) => start(candidate).getTime() === start(shown).getTime(),
      ),
    };
  });
};
