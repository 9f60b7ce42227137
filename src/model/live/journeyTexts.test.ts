/*
 * Checks the texts and keys that are derived from the legs of live and planned journeys, and the
 * small list and number helpers. Fixtures supply whole legs, so each case sets only the fields it
 * depends on.
 */
import type { TransitModes } from '@/config/journeys';
import {
  filterEmptyArrayItems,
  getDestinationPlatform,
  getJPOperatorNames,
  getNumberOfChanges,
  getNumberOfChangesJPJourney,
  getRealTimeJourneyUniqueKey,
  getServiceBulletins,
  getStartingPlatform,
  isNumeric,
} from './journeyTexts';
import { aLiveLeg, aPlannedLeg } from './liveFixtures';

// Walks are no rides, so Train, Walk, Train is two rides and one change. The live legs get their
// mode in capitals while the planned legs keep "Train", which proves that planned modes are
// compared without regard to case.
test.each<[TransitModes[], string, number]>([
  [['Train'], ' direct', 1],
  [['Walk'], ' direct', 0],
  [['Train', 'Walk', 'Train'], ' 1 change', 2],
  [['Train', 'Bus', 'Train'], ' 2 changes', 3],
])('changes of %s', (modes, changesCopy, changesNumber) => {
  const changes = { changesCopy, changesNumber };
  const live = modes.map((mode) => aLiveLeg({ mode: mode.toUpperCase() }));
  const planned = modes.map((mode) => aPlannedLeg({ serviceDetails: { mode } }));
  expect(getNumberOfChanges(live)).toEqual(changes);
  expect(getNumberOfChangesJPJourney(planned)).toEqual(changes);
});

test('a journey without legs is direct', () => {
  expect(getNumberOfChanges()).toEqual({ changesCopy: ' direct', changesNumber: undefined });
});

// A leg without an operator leaves no gap in the list, and the code stands in for a missing name.
test('operators of a planned journey', () => {
  const run = (toc?: { name?: string; code?: string }) => aPlannedLeg({ serviceDetails: { toc } });
  expect(getJPOperatorNames([run({ name: 'Northern' }), run()])).toBe('["Northern"]');
  expect(getJPOperatorNames([run({ name: 'Northern' }), run(), run({ code: 'XR' })])).toBe(
    '["Northern","and","XR"]',
  );
});

// The third bulletin is a fresh copy, so duplicates must be found by their texts and not by object
// identity.
test('duplicate bulletins are removed', () => {
  const bulletin = { title: 'Works', description: 'On Sunday' };
  const other = { ...bulletin, description: 'On Monday' };
  expect(getServiceBulletins([bulletin, other, { ...bulletin }])).toEqual([bulletin, other]);
});

test.each([
  ['7A', '7A', '7A'],
  ['BUS', '-', null],
  [null, '-', null],
])('platform %s', (platform, start, destination) => {
  const legs = [aLiveLeg({ originPlatform: platform, destinationPlatform: platform })];
  expect(getStartingPlatform(legs)).toEqual({ platform: start });
  expect(getDestinationPlatform(legs)).toEqual({ destinationPlatform: destination });
});

// An absent via and one without a code must give the same key, or a journey stored under one form
// would not be found under the other.
test('the key of a common journey', () => {
  const key = getRealTimeJourneyUniqueKey({ from: { nlc: '5631' }, to: { nlc: '5598' } });
  expect(key).toMatch(/^5631-5598-./);
  expect(getRealTimeJourneyUniqueKey({ from: { nlc: '5631' }, to: { nlc: '5598' }, via: {} })).toBe(
    key,
  );
});

test.each([7, '7', ' 12 '])('%p is numeric', (value) => expect(isNumeric(value)).toBe(true));
// The empty string matters here, since Number would turn it into 0.
test.each(['7A', 'A7', '', '-', null, undefined, Number.NaN])('%p is not numeric', (value) =>
  expect(isNumeric(value)).toBe(false),
);

test('empty entries are removed from lists', () => {
  expect(filterEmptyArrayItems(['a', '', null, 0, false, Number.NaN, 1])).toEqual(['a', 1]);
  expect(filterEmptyArrayItems(undefined)).toBeUndefined();
});
