import { type NavigationAction, StackActions } from '@react-navigation/native';
import { act, renderHook, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getQorbs } from '@/features/tickets/requests';
import { navigationReference } from '@/services/navigation';
import { ResultsNewJourney } from '../results/ResultsNewJourney';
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

/** Opens the search for one of the tickets that the customer can exchange. */
const open = async () => {
  const { id } = await signIn('tickets@passenger.example');
  const [currentTicket, otherTicket] = (await getQorbs(id)).filter((one) => one.canBeChangedOver);
  await openScreen(
    Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY,
    SearchNewJourney,
    { currentTicket },
    { screens: { [Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY]: ResultsNewJourney } },
  );
  return { currentTicket, otherTicket };
};

const go = (action: NavigationAction) => act(async () => navigationReference.dispatch(action));
const findOffers = () => screen.findAllByRole('button', { name: /class ticket/ });

test.each([
  [undefined, Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY],
  [refusal('CannotBeFulfilledAsQorbError'), Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED],
  [refusal('FareNotFoundError'), Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE],
])('a search for the same stations that is answered with %p opens %s', async (fault, name) => {
  const { currentTicket } = await open();
  if (fault) {
    backend.faults.add({ path: /calculate$/, ...fault });
  }
  await press('Find tickets');
  const params = await waitForScreen(name);
  if (name === Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED) {
    const { origin, destination } = currentTicket ?? {};
    expect(params).toEqual({ origin: origin?.name, destination: destination?.name });
  }
});

test.each([{ drop: true }, { status: 500 }])(
  'after %p the customer can search again, and reads nothing about the route',
  async (fault) => {
    await open();
    backend.faults.add({ path: /calculate$/, ...fault });
    await press('Find tickets');
    await findAlert('Error');
    screen.getByText('There was an error with the network');
    await press('OK');
    backend.faults.clear();
    await press('Find tickets');
    await findOffers();
  },
);

test('a look at another screen does not disturb the search', async () => {
  await open();
  backend.faults.add({ path: /calculate$/, delayMs: 300 });
  await press('Find tickets');
  await go(StackActions.push(Routes.SETTINGS));
  await go(StackActions.pop());
  await findOffers();
});

test('results that another exchange has replaced lead back to their search', async () => {
  const { otherTicket } = await open();
  await press('Find tickets');
  await findOffers();
  await go(
    StackActions.push(Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY, { currentTicket: otherTicket }),
  );
  await press('Find tickets');
  await findOffers();
  await go(StackActions.pop(2));
  await waitForScreen(Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY);
  await press('Find tickets');
  await findOffers();
});
