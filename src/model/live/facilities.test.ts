/*
 * Checks the toilet summaries, the loading bands and the step-free grades. The toilet rows run
 * through two functions in turn: a short text becomes coaches, getServiceToilets counts them, and
 * calculateFacilities turns the six counts into an icon, a text key and an alert flag. The other
 * tests use literal values, chosen at the band limits or where data is missing.
 */
import {
  calculateFacilities,
  getLowestStepFree,
  getServiceToilets,
  getStepFree,
  getTsa,
  hasTsaData,
} from './facilities';

/**
 * Makes one coach per word: "S" has a standard toilet, "A" an accessible one; "+" means working,
 * "-" broken, "?" unknown.
 */
const coaches = (text: string) =>
  text.split(' ').map((word) => ({
    toilet: {
      type: word.startsWith('S') ? 'Standard' : 'Accessible',
      status: { '+': 'InService', '-': 'NotInService' }[word.slice(1)],
    },
  }));

// The first fifteen rows pair none, working, broken and partial for both kinds of toilet, leaving
// out only none with none. The last two rows hold a toilet of unknown status. In "S? S-" one of
// two toilets is broken and none is known to work, so no summary may be shown, although the same
// state with a working toilet would give one.
test.each([
  ['S- A-', 'NoWorkingToilets', 'allToiletsNotWorking', true],
  ['S+ A+', 'AccessibleToiletsAvailable', 'allToiletsWorking', undefined],
  ['S- S-', 'NoWorkingStandardToilets', 'standardToiletsNotWorking', true],
  ['S+ S-', 'StandardToiletsAvailable', 'standardToiletsPartial', true],
  ['S+ S+', 'StandardToiletsAvailable', 'standardToiletsWorking', true],
  ['A-', 'NoWorkingToilets', 'accessibleToiletsNotWorking', true],
  ['A+ A-', 'AccessibleToiletsAvailable', 'accessibleToiletsPartial', true],
  ['A+', 'AccessibleToiletsAvailable', 'accessibleToiletsWorking', undefined],
  ['S+ S- A+ A-', 'AccessibleToiletsAvailable', 'allToiletsPartialWorking', true],
  [
    'S+ A-',
    'StandardToiletsAvailableAccessibleToiletsNotAvailable',
    'standardToiletsWorkingAccessibleToiletsNotWorking',
    true,
  ],
  [
    'S+ S- A-',
    'StandardToiletsAvailable',
    'standardToiletsPartialAccessibleToiletsNotWorking',
    true,
  ],
  ['S+ A+ A-', 'AccessibleToiletsAvailable', 'standardWorkingAccessibleToiletsPartial', true],
  [
    'S- A+',
    'AccessibleToiletsAvailableStandardToiletsNotAvailable',
    'accessibleToiletsWorkingStandardToiletsNotWorking',
    true,
  ],
  [
    'S- A+ A-',
    'AccessibleToiletsAvailableStandardToiletsNotAvailable',
    'accessibleToiletsPartialStandardToiletsNotWorking',
    true,
  ],
  [
    'S+ S- A+',
    'AccessibleToiletsAvailable',
    'accessibleToiletsWorkingStandardToiletsPartial',
    true,
  ],
  ['S?', undefined, undefined, undefined],
  ['S? S-', undefined, undefined, undefined],
])('toilets %s', (text, toiletIcon, infoKey, statusAlert) => {
  // The counts are passed on by name because getServiceToilets returns them in another order than
  // calculateFacilities takes them. All six are numbers, so the compiler would not notice a swap.
  const counts = getServiceToilets(coaches(text));
  expect(
    calculateFacilities(
      counts.standard,
      counts.standardInService,
      counts.standardNotInService,
      counts.accessible,
      counts.accessibleInService,
      counts.accessibleNotInService,
    ),
  ).toEqual({ toiletIcon, infoKey, statusAlert });
});

// Without a coach list each count is undefined, meaning unknown, and calculateFacilities then
// falls back to its defaults of 0. A coach that merely lacks a toilet is known, and so counts as
// 0.
test('a train with unknown coaches', () => {
  expect(Object.values(getServiceToilets())).toEqual(Array(6).fill(undefined));
  expect(calculateFacilities().infoKey).toBeUndefined();
  expect(getServiceToilets([{}]).standard).toBe(0);
});

// The row for 40.5 shows that a band reaches right up to the next limit, with no gap between whole
// numbers. Loadings of 0, 101 and undefined belong to no band, yet the loading itself is still
// handed back unchanged.
test.each([
  [0, null, ''],
  [1, 'TsaGreenDark', 'tsaGreenDark'],
  [40.5, 'TsaGreenDark', 'tsaGreenDark'],
  [41, 'TsaGreenLight', 'tsaGreenLight'],
  [61, 'TsaYellow', 'tsaYellow'],
  [81, 'TsaOrange', 'tsaOrange'],
  [91, 'TsaRed', 'tsaRed'],
  [100, 'TsaRed', 'tsaRed'],
  [101, null, ''],
  [undefined, null, ''],
])('a loading of %s', (tsa, tsaIcon, tsaInfoKey) => {
  expect(getTsa(tsa)).toEqual({ tsaIcon, tsa, tsaInfoKey });
});

// An average of 0 counts as no data, so a list needs at least one other number to pass.
test('whether any stop has a loading', () => {
  expect(hasTsaData([{ avgLoading: 0 }, { avgLoading: 12 }])).toBe(true);
  expect(hasTsaData([{ avgLoading: 0 }, {}])).toBe(false);
  expect(hasTsaData(undefined)).toBe(false);
});

test('step-free access', () => {
  const whole = { stepFreeAccessCoverage: 'wholeStation' } as const;
  const partial = { stepFreeAccessCoverage: 'partialStation' } as const;
  expect(getStepFree('partialStation')).toEqual({
    stepFreeKey: 'stepFreeOrange',
    stepFreeIcon: 'StepFreeOrange',
  });
  expect(getStepFree('wholeStation').stepFreeKey).toBe('stepFreeGreen');
  expect(getStepFree(undefined).stepFreeKey).toBe('stepFreeRed');
  // A station without data is skipped and does not pull the result down.
  expect(getLowestStepFree([whole, undefined])).toBe('wholeStation');
  expect(getLowestStepFree([whole, partial])).toBe('partialStation');
  // Here no station matches at all, so the result comes from the fallback.
  expect(getLowestStepFree([])).toBe('noPartOfStation');
});
