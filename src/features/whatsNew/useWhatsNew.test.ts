/*
 * Plays through app starts under a fake clock and checks at which ones the message shows and what
 * is saved. `start` publishes a message, renders the hook afresh and triggers it once, so the
 * saved record is what links one start to the next. The clock moves between starts only if
 * `getShowings` is told by how much.
 */
import { renderHook } from '@testing-library/react';
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { getItem, setItem } from '@/services/storage';
import { useWhatsNew } from './useWhatsNew';

let mockPublished: object | null = {};
jest.mock('@/services/remoteConfig', () => ({ useFirebaseRemoteConfig: () => mockPublished }));

const message = { msgNumber: 5, messageTitle: 'New', primaryCopy: '<p>Look</p>' };
const DAY = 24 * 60 * 60 * 1000;

const start = (published: object | null) => {
  mockPublished = published;
  return renderHook(useWhatsNew).result.current.triggerWhatsNew();
};
/** Returns the app starts, counted from 1, at which the message shows. */
const getShowings = async (published: object, starts: number, timeBetween = 0) => {
  const showings: number[] = [];
  for (let count = 1; count <= starts; count += 1) {
    if (await start(published)) {
      showings.push(count);
    }
    // Moves the clock after the trigger, so the first start happens at the time set in
    // `beforeEach`.
    jest.setSystemTime(Date.now() + timeBetween);
  }
  return showings;
};
/**
 * Reads the stored text as it is: numbers come back as strings, and an item that was not saved as
 * null.
 */
const readRecord = async () => [
  await secureStore.getItem(SecuredItem.MSG_DATE_UID),
  await getItem(StoredItem.MSG_NEXT_DISPLAY_DATE),
  await getItem(StoredItem.MSG_COLD_STARTS_TO_DISPLAY),
];

beforeEach(() => {
  localStorage.clear();
  // 00:30 in London is still the day before in UTC.
  jest.useFakeTimers({ now: new Date('2026-06-30T23:30:00Z'), doNotFake: ['queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['nothing is published', null],
  ['an empty record', {}],
  ['no number', { ...message, msgNumber: 0 }],
  ['no title', { ...message, messageTitle: '' }],
  [
    'its time is over',
    { ...message, displayWindow: { start: '2026-06-01 00:00:00', end: '2026-06-30 23:59:59' } },
  ],
  [
    'its time is yet to come',
    { ...message, displayWindow: { start: '2026-07-01 00:30:01', end: '2026-07-02 00:00:00' } },
  ],
  ['its time cannot be read', { ...message, displayWindow: { start: 'soon', end: 'later' } }],
])('shows and remembers nothing: %s', async (_case, published) => {
  expect(await start(published)).toBe(false);
  // A message that may not show must leave the record alone, or its starts would be counted down
  // too early.
  expect(await readRecord()).toEqual([null, null, null]);
});

test.each([
  ['a new message', null, {}, [1]],
  [
    'one in its time',
    null,
    { displayWindow: { start: '2026-07-01 00:30:00', end: '2026-07-01 00:30:00' } },
    [1],
  ],
  ['a newer message', '4', {}, [1]],
  ['an older message', '7', {}, []],
  ['an older message that replaces', '7', { forceReplace: true }, [1]],
  ['a forced message', '5', { isForceMessage: true }, [1, 2, 3, 4, 5, 6, 7, 8]],
  ['every third start', '5', { displayFrequency: { coldStarts: 3 } }, [4, 7]],
  ['every start', '5', { displayFrequency: { coldStarts: 1 } }, [2, 3, 4, 5, 6, 7, 8]],
  ['once a week', '5', { displayFrequency: { days: 7 } }, [1]],
  [
    'both, the starts being sooner',
    '5',
    { displayFrequency: { coldStarts: 3, days: 7 } },
    [1, 4, 7],
  ],
])('%s, after message %s', async (_case, shown, details, showings) => {
  // Null stands for a phone that has not shown a message yet.
  if (shown) {
    await secureStore.setItem(SecuredItem.MSG_DATE_UID, shown);
  }
  // For every third start, the first start finds no countdown and saves 2, the next two save 1 and
  // 0, and the fourth finds 0, shows the message and saves 2 again; hence 4 and 7. A rule in days
  // has no date at first, so it shows at start 1.
  expect(await getShowings({ ...message, ...details }, 8)).toEqual(showings);
});

// The first start is on 1 July in London, shows the message and saves 3 July and a countdown of 8.
// The second only lowers that to 7. Showings on 3 and 5 July set it back to 8, so the sixth start,
// on 6 July, leaves 7 and the date 7 July.
test('days count from midnight in London, and reset the count of starts', async () => {
  await secureStore.setItem(SecuredItem.MSG_DATE_UID, '5');
  const published = { ...message, displayFrequency: { days: 2, coldStarts: 9 } };
  expect(await getShowings(published, 6, DAY)).toEqual([1, 3, 5]);
  expect(await readRecord()).toEqual(['5', '2026-07-07', '7']);
});

// The first start saves a date and a countdown of 2, and both go once the rule is gone. A
// countdown that has reached 0 stays, so the message would be due at once if the rule came back.
test('a withdrawn rule is forgotten, except for a finished countdown', async () => {
  await start({ ...message, displayFrequency: { days: 7, coldStarts: 3 } });
  await start(message);
  expect(await readRecord()).toEqual(['5', null, null]);
  await setItem(StoredItem.MSG_COLD_STARTS_TO_DISPLAY, 0);
  await start(message);
  expect(await readRecord()).toEqual(['5', null, '0']);
});
