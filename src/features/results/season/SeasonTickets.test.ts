import { SeasonTicket } from './SeasonTicket';
import { SeasonTickets } from './SeasonTickets';
import { getCheapest, getCustomGroup, groupSeasonTickets } from './seasonGroups';

type Length = { months?: number; days?: number };
const aFare = (id: string, price: number | string, period: Length, others: object = {}) => ({
  id,
  totalPrice: price,
  origin: { nlc: '5004', name: 'Ashford International' },
  destination: { nlc: '1072', name: 'London Terminals' },
  route: { code: '00000', description: '.' },
  ticketType: { code: 'PSS', name: 'Season', isFirstClass: false },
  outwardValidity: { from: '2026-07-06', until: JSON.stringify(period), period },
  ...others,
});
const first = { ticketType: { code: 'PSF', name: 'First season', isFirstClass: true } };
const month = { months: 1 };

test.each([
  ['7DS', { days: 7, months: 0 }, 'Weekly Season'],
  ['PSS', { months: 1 }, 'Monthly Season'],
  ['FL1', { days: 28 }, 'Flexi Season'],
  ['PSS', { months: 12 }, 'Annual Season'],
  ['PSF', { months: 1 }, '1 Month '],
  ['PSF', { months: 12 }, '12 Months '],
  ['PSS', { days: 28 }, '28 Days'],
  ['PSS', { months: 1, days: 1 }, '1 Month 1 Day'],
  ['PSS', { months: 2, days: 3 }, '2 Months 3 Days'],
  ['PSS', { months: 0, days: 0 }, 'Season'],
  ['PSS', undefined, 'Season'],
])('%s for %j is called "%s"', (code, period, name) => {
  const ticketType = { code, name: 'Season' };
  const fare = new SeasonTicket({ ticketType, outwardValidity: period && { period } });
  expect(fare.ticketType?.name).toBe(name);
});

const list = (fares: readonly SeasonTicket[]) =>
  fares.map(({ id, ticketToCompareWith: twin }) => (twin ? `${id}+${twin.id}` : id));

test('sorts standard fares by price, paired with their first-class fare, before unpaired ones', () => {
  const found = new SeasonTickets({
    fares: [
      aFare('year', 400000, { months: 12 }),
      aFare('month', '40000', month),
      aFare('month again', 40000, month, { route: { code: '00700', description: 'Not HS1' } }),
      aFare('dear', 70000, month, first),
      aFare('less dear', 60000, month, first),
      aFare('alone', 900, { days: 7 }, first),
    ],
  });
  const listed = ['month+dear', 'month again', 'year', 'alone'];
  expect(list(found.getFares())).toEqual(listed);
  expect(list(found.getFares())).toEqual(listed);
  expect(found.getCheapestFirstClass()?.id).toBe('alone');
  expect(found.getRoutes()).toEqual([
    { code: '00000', description: '.', selected: true },
    { code: '00700', description: 'Not HS1', selected: true },
  ]);
  expect(found.getDurations().map(({ name }) => name)).toEqual([
    'Monthly Season',
    'Annual Season',
    '7 Days',
  ]);
});

test('groups months and years, and finds the requested length', () => {
  const fares = new SeasonTickets({
    fares: [
      aFare('month', 40000, month),
      aFare('first month', 60000, month, { ...first, route: { code: '00700' } }),
      aFare('custom', 50000, { months: 1, days: 1 }),
      aFare('dear custom', 80000, { months: 1, days: 1 }, { route: { code: '00700' } }),
    ],
  }).getFares();
  const groups = groupSeasonTickets(fares);
  expect([...groups].map(([name, group]) => [name, list(group)])).toEqual([
    ['Monthly Season', ['month', 'first month']],
    ['1 Month 1 Day', ['custom', 'dear custom']],
  ]);
  expect(groups.get('Monthly Season')?.[1]?.ticketType?.name).toBe('Monthly Season');
  expect(fares.at(-1)?.ticketType?.name).toBe('1 Month ');
  expect(list(getCustomGroup(fares))).toEqual(['custom', 'dear custom']);
  expect(getCustomGroup(fares.slice(0, 1))).toEqual([]);
  expect(getCheapest(groups.get('1 Month 1 Day'))?.id).toBe('custom');
});
