import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { persistor } from '@/app/persistence/persistor';
import { askForHelp, payForHelp, payOutside } from '@/app/testing/assistance';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getStore, startStore } from '@/app/testing/startStore';
import { findAlert, press } from '@/app/testing/user';
import { checkOrder } from '@/features/order/checkOrder';
import { secureStore } from '@/platform/storage/secureStore';
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { AssistanceBookings } from './AssistanceBookings';
import { assistanceTimes, bookWishes } from './bookWishes';

const backend = startBackend();
const getBooked = () => backend.world.assistance.bookedBy(100002);

const entered: AccessibilityProfile = {
  title: 'Mx',
  firstNames: 'Sam',
  surname: 'Secret',
  contactNumber: '07700900999',
  addressLine1: '1 Hidden Lane',
  town: 'Ashford',
  postCode: 'TN23 1PP',
  contactMethod: 'email',
  assistanceLocation: 'all_points',
  reasonForAssistance: ['Visually Impaired'],
  participateSurvey: 'no',
  participateImprovementSurvey: 'no',
};

const start = async () => {
  persistor.follow(getStore());
  await showElement(<AssistanceBookings />);
};

const restart = async () => {
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  cleanup();
  startStore(persistor.restore());
  await start();
};

const getSaved = (name: RegExp) =>
  Object.entries(localStorage)
    .filter(([key]) => name.test(key))
    .map(([, text]) => text)
    .join();

beforeEach(async () => {
  jest.replaceProperty(assistanceTimes, 'shownInList', 50);
  await signIn('tickets@passenger.example');
  await start();
});

test('help is booked once by an app that was closed during the payment, with the needs entered for it', async () => {
  await act(() => askForHelp('both', entered));
  payOutside();
  await restart();
  expect(getSaved(/quv_root/)).toContain('isBookingAssistance');
  expect(getSaved(/^(?!secure)/)).not.toMatch(/Secret|Hidden|Impaired/);

  await act(() => checkOrder());
  await waitFor(() => expect(getBooked()).toHaveLength(1));
  expect(getBooked()[0]?.personalDetails.lastName).toBe('Secret');
  await waitFor(() => expect(getSaved(/^secure/)).not.toContain('Secret'));
  await restart();
  expect(backend.received(/create-many$/)).toHaveLength(1);
});

test('a failure is told until the customer has seen it', async () => {
  backend.faults.add({ path: /create-many$/, status: 400 });
  await act(() => askForHelp());
  await act(() => payForHelp());
  await screen.findByText(/unable to book/);
  backend.faults.clear();
  await restart();
  await screen.findByText(/unable to book/);
  await press('OK');
  await restart();
  expect(screen.queryByText(/unable to book/)).toBeNull();
  expect(getBooked()).toEqual([]);
});

test('that help is not booked yet is told once, also if two looks end together', async () => {
  backend.faults.add({ path: /assisted-travel/, drop: true });
  await act(() => askForHelp());
  await act(() => payForHelp());
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  expect((await findAlert('There was a problem.')).textContent).toContain('not booked yet');
  await press('OK');
  await restart();
  await act(() => bookWishes(100002));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('entered needs survive a restart, also one after which they cannot be read at first, but not a sign-out', async () => {
  await act(() => askForHelp('both', entered));
  const read = jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error('busy'));
  await restart();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  read.mockRestore();
  await restart();
  await waitFor(() => expect(store.getState().passengerAssist.customA11yProfile).toEqual(entered));
  await act(() => dispatch(logout()));
  await waitFor(() => expect(getSaved(/./)).not.toContain('Secret'));
  expect(store.getState().passengerAssist.customA11yProfile).toBeNull();
});
