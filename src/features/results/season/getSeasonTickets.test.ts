import { SeasonCustomTicket, SeasonTickets } from '@/config/seasonTickets';
import { getSeasonRequest, type SeasonSearch } from './getSeasonTickets';

const midnight = (day: string) => new Date(`${day}T00:00`).getTime();
const allLengths = (custom: string) => ['FLEXI', 'P7D', 'P1M', 'P12M', custom];
const aYear = { forMonths: 12, forDays: 0 };

const ask = (search: Partial<SeasonSearch>) =>
  getSeasonRequest({
    start: midnight('2026-01-10'),
    origin: '5520',
    destination: '1072',
    adult: true,
    durations: SeasonTickets,
    isCustom: false,
    ...search,
  });

test.each([
  // Columns: the day after the last one, travel days a week, and the durations and travel sent.
  [false, '2026-02-11', undefined, allLengths('P1M1D'), { daysPerWeek: 5, ...aYear }],
  [false, '2027-01-10', 2, allLengths('P1Y0M0D'), { daysPerWeek: 2, ...aYear }],
  [false, undefined, 5, allLengths(''), { daysPerWeek: 5, ...aYear }],
  [true, '2026-03-10', 3, ['P2M0D'], { daysPerWeek: 3, forMonths: 2, forDays: 3 / 7 }],
  [true, '2026-03-13', 5, ['P2M3D'], { daysPerWeek: 5, forMonths: 2, forDays: 15 / 7 }],
  [true, '2026-01-31', 7, ['P0M21D'], { daysPerWeek: 7, forMonths: 1, forDays: 21 }],
])('custom %s until %s on %s days a week: %j', (isCustom, end, daysPerWeek, duration, travel) => {
  const request = ask({
    isCustom,
    durations: isCustom ? SeasonCustomTicket : SeasonTickets,
    end: end ? midnight(end) : undefined,
    daysPerWeek,
  });
  expect(request).toMatchObject({ startDate: '2026-01-10', duration });
  expect(request.travelBehaviour).toEqual({
    ...travel,
    forDays: expect.closeTo(travel.forDays),
    forWeeks: 0,
  });
});

test('a railcard counts for adults alone', () => {
  expect(ask({ railcardCode: 'TSU' }).railcards).toEqual(['TSU']);
  expect(ask({ railcardCode: 'TSU', adult: false }).railcards).toBeNull();
  expect(ask({}).railcards).toBeNull();
});
