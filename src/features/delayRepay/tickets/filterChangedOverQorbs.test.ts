import { filterChangedOverQorbs } from './filterChangedOverQorbs';

const ticket = (transaction: string, transactionNumber: string, startDate = '2026-07-01') => ({
  transaction,
  transactionNumber,
  startDate,
});

test.each([
  ['2026-07-09', ['100-1', '7-1']],
  ['2026-07-10', ['100-1', '7-2', '7-1']],
  ['2026-07-11', ['100-1', '7-2']],
])('on %s the tickets %p were valid', (date, expected) => {
  const tickets = [
    ticket('Changed Over', '7-1'),
    ticket('Changeover', '7-2', '2026-07-10'),
    ticket('Issue', '100-1'),
  ];
  const valid = filterChangedOverQorbs(tickets, date);
  expect(valid.map(({ transactionNumber }) => transactionNumber)).toEqual(expected);
});

test('an old ticket whose successor is missing stays', () => {
  const tickets = [ticket('Changed Over', '7-1')];
  expect(filterChangedOverQorbs(tickets, '2026-07-09')).toEqual(tickets);
});
