import { act, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press } from '@/app/testing/user';
import { MenuRoutes, Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import { RequestNewVexoCard } from './RequestNewVexoCard';

const backend = startBackend();
const PATH = '/customers/100002/smartcard/replacement';
const submit = 'Request a new Vexo card';
const progress = 'Application status';

const open = async () => {
  await signIn('tickets@passenger.example');
  await openScreen(MenuRoutes.REQUEST_NEW_VEXO_CARD, RequestNewVexoCard);
  await screen.findByRole('button', { name: submit });
};

const getSent = () => backend.received(/^POST/).map(({ body }) => body);

test('a card is replaced for the chosen reason, and its progress follows', async () => {
  await open();
  await press(/replacement reason/, 'radiogroup');
  await press('My card was stolen', 'radio');
  await press(submit);
  await screen.findByText(progress);
  expect(getSent()).toEqual([{ reason: 'stolen' }]);
});

test('a refused request returns to the form, and no more is read', async () => {
  await open();
  backend.faults.add({ path: PATH, status: 500, times: 1 });
  await press(submit);
  await findAlert('Error');
  await press('OK');
  await screen.findByRole('button', { name: submit });
  const reads = () => backend.received(/^GET .*smartcard$/).length;
  const before = reads();
  await act(() => new Promise((resolve) => setTimeout(resolve, 2300)));
  expect(reads()).toBe(before);
});

test('a customer whose sign-in has expired learns why no card is made', async () => {
  await open();
  backend.world.tokens.expireSignIns();
  await press(submit);
  await findAlert('Please log in again');
});

test('a request whose answer is lost shows in the record', async () => {
  await open();
  backend.faults.add({ path: PATH, loseAnswer: true });
  await press(submit);
  await screen.findByText(progress);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('the wait pauses behind another screen, and ends for a card that no record shows', async () => {
  await open();
  backend.faults.add({ path: PATH, status: 200, body: {} });
  const real = ['Date', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate', 'setTimeout'];
  jest.useFakeTimers({ doNotFake: real as 'Date'[] });
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  const pass = async (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    await settle();
  };
  const reads = () => backend.received(/^GET .*smartcard$/).length;
  await press(submit);
  await settle();
  expect(getSent()).toHaveLength(1);
  const before = reads();
  await act(async () => navigate(Routes.AUTH_NAVIGATION));
  await pass(10);
  expect(reads()).toBe(before);
  await goBack();
  await pass(2);
  expect(reads()).toBe(before + 1);
  expect(screen.queryByText(progress)).toBeNull();
  await pass(60);
  await screen.findByText(progress);
});
