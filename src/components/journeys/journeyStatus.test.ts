import {
  getJourneyStatus,
  getServiceStatusMessage,
  getSeverity,
  type LiveTimeRow,
} from './journeyStatus';

/** Takes "23:55", or "+00:10" for the day after. */
const at = (clock: string) =>
  clock.startsWith('+') ? `2026-07-02T${clock.slice(1)}` : `2026-07-01T${clock}`;

type Times = Partial<Record<'std' | 'etd' | 'atd' | 'sta' | 'eta' | 'ata', string>>;
const row = (times: Times, flags: LiveTimeRow = {}): LiveTimeRow => ({
  ...flags,
  ...Object.fromEntries(
    Object.entries(times).map(([name, clock]) => [
      name,
      at(clock.replace(/^(\+?\d\d:\d\d)$/, '$1:00')),
    ]),
  ),
});

test.each<[string, 'departures' | 'arrivals', Times, number, number, string, string]>([
  ['on time', 'departures', { std: '10:00' }, 0, 0, 'normal', 'onTime'],
  ['seconds late', 'departures', { std: '10:00', etd: '10:00:40' }, 0, 2 / 3, 'normal', 'onTime'],
  // Shown as 10:01, which is still no delay.
  [
    'into the next minute',
    'departures',
    { std: '10:00:30', etd: '10:01:10' },
    4,
    2 / 3,
    'normal',
    'onTime',
  ],
  ['2 minutes late', 'departures', { std: '10:00', etd: '10:02' }, 4, 2, 'minor', 'delayed'],
  ['5 minutes late', 'departures', { std: '10:00', etd: '10:05' }, 4, 5, 'major', 'delayed'],
  ['late over midnight', 'departures', { std: '23:55', etd: '+00:10' }, 4, 15, 'major', 'delayed'],
  ['early over midnight', 'arrivals', { sta: '+00:02', eta: '23:58' }, 0, -4, 'normal', 'onTime'],
  ['early', 'arrivals', { sta: '10:00', eta: '09:58' }, 0, -2, 'normal', 'onTime'],
  [
    'later than expected',
    'arrivals',
    { sta: '10:00', eta: '10:05', ata: '10:07' },
    4,
    7,
    'major',
    'delayed',
  ],
  [
    'left late, arrives on time',
    'arrivals',
    { std: '10:00', atd: '10:03', sta: '09:58', eta: '09:58' },
    4,
    0,
    'normal',
    'onTime',
  ],
  [
    'expected late, left on time',
    'departures',
    { std: '10:00', etd: '10:04', atd: '10:00' },
    4,
    0,
    'normal',
    'onTime',
  ],
  ['not in the timetable', 'departures', { etd: '10:04' }, 0, 0, 'normal', 'onTime'],
])('%s', (_, tab, times, status, minutes, grade, message) => {
  const live = row(times);
  const { severity, diff } = getSeverity(live, tab);
  expect(getJourneyStatus(live, tab)).toBe(status);
  expect(diff.minutes).toBeCloseTo(minutes);
  expect(severity).toBe(grade);
  expect(getServiceStatusMessage(status as 0 | 4, severity)).toBe(`tmj.${message}`);
});

test.each<[LiveTimeRow, number, string]>([
  [{ isCancelled: true, isDelayed: true, isDeparted: true }, 2, 'cancelled'],
  [{ isDelayed: true }, 3, 'delayed'],
  [{ isDeparted: true }, 1, 'departed'],
  [{ isDeparted: true, isDelayed: true }, 1, 'departed'],
])('the marks %j come before the times', (flags, status, message) => {
  const live = row({ std: '10:00', etd: '10:30' }, flags);
  expect(getJourneyStatus(live, 'departures')).toBe(status);
  expect(getServiceStatusMessage(status as 1 | 2 | 3)).toBe(`tmj.${message}`);
});

test('the new and the old time are given while both are known', () => {
  const { extra } = getSeverity(row({ std: '23:55', etd: '+00:10' }), 'departures').diff;
  expect([extra?.oldTime.formatTime(), extra?.newTime.formatTime()]).toEqual(['23:55', '00:10']);
  expect(getSeverity(row({ std: '10:00' }), 'departures').diff).toEqual({ minutes: 0 });
  expect(getSeverity({ std: 'soon', etd: at('10:00:00') }, 'departures').diff).toEqual({
    minutes: 0,
  });
});
