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
export type DateWheelLimits = {
  minimumDate?: Date;
  maximumDate: Date;
  /** Minutes from one time to the next. */
  minuteInterval?: number;
};
export type DateWheelPart = 'day' | 'month' | 'year' | 'hour' | 'minute';
export type DateWheelColumn = {
  part: DateWheelPart;
  labels: string[];
  /** What the wheel shows once the label of the same place is chosen. */
  dates: Date[];
  selected: number;
};

const OLDEST_YEAR = 1900;

const toStep = (date: Date, step: number, round: (steps: number) => number) => {
  const minutes = date.getMinutes();
  return minutes % step === 0
    ? date
    : set(date, { minutes: round(minutes / step) * step, seconds: 0, milliseconds: 0 });
};

const boundsOf = ({ minimumDate, maximumDate, minuteInterval = 1 }: DateWheelLimits) => ({
  first: minimumDate && toStep(minimumDate, minuteInterval, Math.ceil),
  last: toStep(maximumDate, minuteInterval, Math.floor),
});

/** The date that a wheel with these limits shows in place of the given one. */
export const fitDate = (date: Date, limits: DateWheelLimits) => {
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

/** Every date that a column could lead to, from the one that is shown. */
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

/** The columns of a wheel that shows a date: each offers only what lies within the limits. */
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
      // In spring the clocks leave out an hour, which then reads as the next one.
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
