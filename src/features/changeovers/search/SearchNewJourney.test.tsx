import { act, renderHook } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getQorbs } from '@/features/tickets/requests';
import { SearchNewJourney } from './SearchNewJourney';
import { useJourneyChoice } from './useJourneyChoice';

const backend = startBackend();
const [ashford, tonbridge] = [{ nlc: '5004' }, { nlc: '5230' }];

test('stations that are missing or equal are marked until others are chosen', () => {
  const { result } = renderHook(() => useJourneyChoice());
  const choose = (...[end, station]: ['origin' | 'destination', object]) =>
    act(() => result.current.choose(end)(station));
  const getMarks = () => Object.values(result.current.invalid);
  const check = () => {
    let isReady: boolean | undefined;
    act(() => {
      isReady = result.current.check();
    });
    return isReady;
  };
  expect([check(), getMarks()]).toEqual([false, [true, true]]);
  choose('origin', ashford);
  expect(getMarks()).toEqual([false, true]);
  choose('destination', ashford);
  expect(getMarks()).toEqual([true, true]);
  choose('destination', tonbridge);
  expect(getMarks()).toEqual([false, false]);
  expect(check()).toBe(true);
});

const refusal = (errorType: string) => ({ status: 400, body: { errors: { errorType } } });

test.each([
  [undefined, Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY],
  [refusal('CannotBeFulfilledAsQorbError'), Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED],
  [refusal('FareNotFoundError'), Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE],
  [{ drop: true }, Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE],
])('a search for the same stations that is answered with %p opens %s', async (fault, screen) => {
  const { id } = await signIn('claims@passenger.example');
  const currentTicket = (await getQorbs(id)).find(({ canBeChangedOver }) => canBeChangedOver);
  await openScreen(Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY, SearchNewJourney, { currentTicket });
  if (fault) {
    backend.faults.add({ path: /calculate$/, ...fault });
  }
  await press('Find tickets');
  const params = await waitForScreen(screen);
  if (screen === Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED) {
    expect(params).toEqual({ origin: 'Tonbridge', destination: 'London Terminals' });
  }
});
