import {
  serializeChangeoverOptions,
  serializeChangeoverRefundCalculation,
} from './changeoverRecords';

const offer = (code: string, price: number, isFirstClass = false) => ({
  origin: '1',
  destination: '2',
  originName: 'BRIGHTON',
  destinationName: null,
  routeDetails: { code },
  price,
  isFirstClass,
  changeoverCalculation: { payDifference: 0, daysRemaining: 1 },
});

test('offers are grouped into routes with their classes, cheapest standard class first', () => {
  const options = serializeChangeoverOptions([
    offer('A', 12000, true),
    offer('A', 9000),
    offer('B', 7000),
    offer('C', 99000, true),
  ]);
  expect(
    options.map(({ customId, classOptions }) => [customId, ...classOptions.map((o) => o.price)]),
  ).toEqual([
    ['1-2-C', 99000],
    ['1-2-B', 7000],
    ['1-2-A', 9000, 12000],
  ]);
  expect(options[0]).toMatchObject({ originName: 'brighton', destinationName: '' });
});

test('a refund has one line for all vouchers, and none for amounts of 0', () => {
  const lines = serializeChangeoverRefundCalculation([
    { type: 'voucher', originalAmount: 500, amountToRefund: 500 },
    { type: 'card', originalAmount: 1000, amountToRefund: 800 },
    { type: 'voucher', originalAmount: 300, amountToRefund: 300 },
    { type: 'paypal', originalAmount: 200, amountToRefund: 0 },
  ]);
  expect(lines).toEqual([
    { type: 'voucher', originalAmount: 800, amountToRefund: 800, uniqueKey: 'voucher-800-800-0' },
    { type: 'card', originalAmount: 1000, amountToRefund: 800, uniqueKey: 'card-1000-800-1' },
  ]);
});
