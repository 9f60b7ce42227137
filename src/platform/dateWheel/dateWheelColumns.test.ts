import { format } from 'date-fns';
import { type DateWheelLimits, type DateWheelMode, fitDate, toColumns } from './dateWheelColumns';

const at = (text: string) => new Date(text);
const show = (date?: Date) => date && format(date, 'yyyy-MM-dd HH:mm');

const planner: DateWheelLimits = {
  minimumDate: at('2024-02-05T14:32:17'),
  maximumDate: at('2024-04-29T14:32:17'),
  minuteInterval: 5,
};

test.each([
  ['2024-02-05T09:00', '2024-02-05 14:35'],
  ['2024-02-05T14:58', '2024-02-05 15:00'],
  ['2024-02-06T09:30', '2024-02-06 09:30'],
  ['2025-01-01T00:00', '2024-04-29 14:30'],
])('%s fits as %s', (date, fitted) => {
  expect(show(fitDate(at(date), planner))).toBe(fitted);
});

type Case = [
  what: string,
  mode: DateWheelMode,
  date: string,
  limits: DateWheelLimits,
  columns: [first: string, selected: string, last: string, count: number][],
];
test.each<Case>([
  [
    'the first day begins now',
    'datetime',
    '2024-02-05T14:32:17',
    planner,
    [
      ['Mon 5 Feb', 'Mon 5 Feb', 'Mon 29 Apr', 85],
      ['14', '14', '23', 10],
      ['35', '35', '55', 5],
    ],
  ],
  [
    'a later day is whole',
    'datetime',
    '2024-02-06T09:30',
    planner,
    [
      ['Mon 5 Feb', 'Tue 6 Feb', 'Mon 29 Apr', 85],
      ['00', '09', '23', 24],
      ['00', '30', '55', 12],
    ],
  ],
  [
    'a date of birth',
    'date',
    '1980-02-29T12:00',
    { maximumDate: at('2008-02-05T12:00') },
    [
      ['1', '29', '29', 29],
      ['January', 'February', 'December', 12],
      ['1900', '1980', '2008', 109],
    ],
  ],
  [
    'the last month ends with the latest date',
    'date',
    '2008-02-05T12:00',
    { maximumDate: at('2008-02-05T12:00') },
    [
      ['1', '5', '5', 5],
      ['January', 'February', 'February', 2],
      ['1900', '2008', '2008', 109],
    ],
  ],
  [
    'a time',
    'time',
    '2024-02-05T09:05',
    { maximumDate: at('2025-02-05T09:05') },
    [
      ['00', '09', '23', 24],
      ['00', '05', '59', 60],
    ],
  ],
])('%s', (_, mode, date, limits, columns) => {
  expect(
    toColumns(mode, at(date), limits).map(({ labels, selected }) => [
      labels[0],
      labels[selected],
      labels.at(-1),
      labels.length,
    ]),
  ).toEqual(columns);
});

test('choosing one part of a date keeps the others, if that date exists', () => {
  const [days, hours] = toColumns('datetime', at('2024-02-06T09:30'), planner);
  expect(show(days?.dates[0])).toBe('2024-02-05 14:35');
  expect(show(hours?.dates[23])).toBe('2024-02-06 23:30');

  const [, months, years] = toColumns('date', at('2024-03-31T12:00'), {
    maximumDate: at('2030-01-01T12:00'),
  });
  expect(show(months?.dates[1])).toBe('2024-02-29 12:00');
  expect(show(years?.dates[years.selected + 1])).toBe('2025-03-31 12:00');
});

test('a phone with a 12-hour clock', () => {
  const [hours] = toColumns('time', at('2024-02-05T21:05'), planner, false);
  expect(hours?.labels[hours.selected]).toBe('9 PM');
});
