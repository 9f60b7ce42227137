/*
 * Checks how rows of one train are merged and how a train becomes the row on the screen. The cases
 * start from one punctual train and change only the fields they are about. The last test sets the
 * clock, because the minutes to go depend on the present time.
 */
import { describeArrival, describeDeparture, getMinutesToGo } from './describeRow';
import { type LiveBoardService, mergeArrivals, mergeDepartures } from './liveBoard';

/**
 * These texts carry no offset. The last test sets its clock at +01:00 and expects them to be read
 * in that same zone.
 */
const at = (clock: string) => `2026-07-01T${clock}:00`;

/**
 * Runs from 10:00 to 11:00 at platform 3. The given fields replace whole values, so a new
 * destination needs its name as well as its code.
 */
const train = (fields: Partial<LiveBoardService> = {}): LiveBoardService => ({
  id: '1',
  origin: { crs: 'VIC', locationName: 'London Victoria' },
  destination: { crs: 'EBN', locationName: 'Eastbourne' },
  std: at('10:00'),
  sta: at('11:00'),
  platform: '3',
  ...fields,
});

test('a train has one row, which names its other part', () => {
  const seaford = { crs: 'SEF', locationName: 'Seaford' };
  const ore = { crs: 'ORE', locationName: 'Ore' };
  const hove = { crs: 'HOV', locationName: 'Hove' };
  const first = train();
  const other = train({ id: '2' });
  // The exact copy is dropped first. Seaford is then noted as the other part and replaced by Ore,
  // because the last differing row wins. Id 2 stays a train of its own.
  expect(
    mergeDepartures([
      first,
      { ...first },
      other,
      train({ destination: seaford }),
      train({ destination: ore }),
    ]),
  ).toEqual([{ ...first, destinationAdditional: ore }, other]);
  // Another origin changes nothing on a departures board, where only the destination and the
  // arrival time are compared. The same two rows give an additional origin on an arrivals board.
  expect(mergeDepartures([first, train({ origin: hove })])).toEqual([first]);
  expect(mergeArrivals([first, train({ origin: hove })])).toEqual([
    { ...first, originAdditional: hove },
  ]);
});

// Each case has a name, the changed fields, what the time must contain and, if needed, what the
// row must contain.
test.each<[string, Partial<LiveBoardService>, object, object?]>([
  ['on time', {}, { time: '10:00', newTime: undefined, isStruck: false, isPast: false }],
  ['late', { etd: at('10:04') }, { newTime: '10:04', isStruck: true, newTimeSeverity: 'minor' }],
  ['held', { isDelayed: true }, { newTime: undefined, isStruck: true, isPast: false }],
  [
    'cancelled',
    { isCancelled: true, etd: at('10:04') },
    { newTime: undefined, isStruck: true, isPast: true },
    { platform: undefined },
  ],
  [
    'left later than expected',
    { isDeparted: true, etd: at('10:00'), atd: at('10:05') },
    { newTime: '10:05', isStruck: true, isPast: true },
  ],
  ['without a platform', { platform: null }, {}, { platform: '-' }],
  ['a bus', { platform: 'BUS', category: 'BR' }, {}, { isBus: true, platform: undefined }],
])('departure: %s', (_, fields, time, row = {}) => {
  // No arrival is asked for, so exactly one time must come back.
  const view = describeDeparture(train(fields), false);
  expect(view).toMatchObject(row);
  expect(view.times).toEqual([expect.objectContaining(time)]);
});

test('a train that leaves out the stop of the customer is cancelled for them', () => {
  const row = describeDeparture(train({ to: { sta: at('11:00'), isCancelled: true } }), true);
  // The train itself is not cancelled and so keeps its platform; 2 is the cancelled status, which
  // only the customer's journey gets.
  expect(row).toMatchObject({ status: 0, journeyStatus: 2, platform: '3' });
  expect(row.times).toMatchObject([{ isStruck: false }, { time: '11:00', isStruck: true }]);
});

test('on an arrivals board the category alone makes a bus', () => {
  // The platform is still 3 here. A departure with these fields would not be a bus, as it needs
  // the platform to say so too.
  const row = describeArrival(train({ category: 'BS', eta: at('11:10') }));
  expect(row).toMatchObject({ isBus: true, station: 'London Victoria', severity: 'major' });
  expect(row.times).toMatchObject([{ time: '11:00', newTime: '11:10' }]);
});

// At 09:55:50 there are 4 minutes and 10 seconds left, which round up to 5. Exactly 60 minutes and
// exactly 0 both lie outside the range and give nothing.
test.each([
  ['09:55:50', 5],
  ['09:00:00', undefined],
  ['10:00:00', undefined],
])('at %s the train leaves in %s minutes', (now, minutes) => {
  jest.useFakeTimers({ now: new Date(`2026-07-01T${now}+01:00`) });
  expect(getMinutesToGo(train(), 'departures')).toBe(minutes);
  expect(getMinutesToGo(train({ std: 'soon' }), 'departures')).toBeUndefined();
  jest.useRealTimers();
});
