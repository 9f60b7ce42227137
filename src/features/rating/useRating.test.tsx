import { renderHook, screen, waitFor } from '@testing-library/react';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { setOutsideFailing } from '@/platform/vendors/outsideCalls';
import { useRating } from './useRating';

const mockSend = jest.fn();
let mockFlags: object = {};
jest.mock('@/platform/installation', () => ({ applicationVersion: '3.0.17' }));
jest.mock('@/services/settings/useFeatureFlags', () => ({ useFeatureFlags: () => mockFlags }));
jest.mock('@/services/telemetry/useAnalytics', () => ({
  useAnalytics: () => ({ sendRatingAndReviewEvent: mockSend }),
}));
jest.mock('@/i18n/useFormatMessage', () => ({ useFormatMessage: () => (id: string) => id }));

const load = (onNegative?: () => void) =>
  renderHook(() => useRating({ onNegative })).result.current;
const store = async (visits: string, version: string) => {
  await secureStore.setItem(SecuredItem.RATING_APP_VISITS, visits);
  await secureStore.setItem(SecuredItem.RATING_APP_VERSION, version);
};
const getEvents = () => mockSend.mock.calls.map(([event]) => event);
const press = (id: string) =>
  screen.getByRole('button', { name: `feedback.alert.option.${id}` }).click();

beforeEach(() => {
  localStorage.clear();
  mockSend.mockClear();
  mockFlags = { enableRatingsAndReview: true };
});

test.each([
  ['the third start', '3', '', true, false],
  ['the fourth start', '4', '', true, true],
  ['an unreadable number of starts', 'many', '', true, false],
  ['a build without ratings', '4', '', undefined, false],
  ['asked in this version', '9', '3.0.17', true, false],
  ['asked in an earlier version', '9', '3.0.9', true, true],
  ['asked in a version with a lower last part', '9', '3.1.0', true, true],
  ['asked in a later version', '9', '3.1.17', true, false],
])('%s', async (_case, visits, version, enableRatingsAndReview, isAsked) => {
  mockFlags = { enableRatingsAndReview };
  await store(visits, version);
  await load().triggerRating();
  expect(screen.queryAllByRole('alertdialog')).toHaveLength(isAsked ? 1 : 0);
  if (isAsked) {
    press('notNow');
    await load().triggerRating();
    expect(getEvents()).toEqual(['R&R-firstscreen-Presented', 'R&R-firstscreen-Dismissed']);
  }
});

test('counts the starts', async () => {
  const { initialiseRating, getRatingDataFromStorage, resetRatingData } = load();
  await initialiseRating();
  await initialiseRating();
  expect(await getRatingDataFromStorage()).toEqual({ appVisits: 2, appVersion: '' });
  await resetRatingData();
  expect(await getRatingDataFromStorage()).toEqual({ appVisits: 0, appVersion: '' });
});

test('opens the feedback form or the store', async () => {
  const onNegative = jest.fn();
  const { showRatingAlert } = load();
  await showRatingAlert({ onNegative });
  press('no');
  expect(onNegative).toHaveBeenCalledTimes(1);

  setOutsideFailing('storeReview', true);
  await showRatingAlert({});
  press('yes');
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getEvents()).not.toContain('R&R-RateNow-Actioned');

  setOutsideFailing('storeReview', false);
  await showRatingAlert({});
  press('yes');
  await waitFor(() => expect(getEvents()).toContain('R&R-RateNow-Actioned'));
});
