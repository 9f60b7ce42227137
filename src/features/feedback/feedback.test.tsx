import { screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { setPaidOrder } from '@/features/order/orderSlice';
import { Order } from '@/model/order/Order';
import { dispatch } from '@/store/handle';
import { developmentPassword } from '../../../backend/world/readyCustomers';
import { FeedbackModal } from './FeedbackModal';

const backend = startBackend();
const words = 'Please show the platform in larger letters.';

const open = () =>
  openScreen(Routes.FEEDBACK_MODAL, FeedbackModal, { event: 'PASSENGER_ASSIST_BOOKED' });
const write = async (text: string) => user.type(await screen.findByRole('textbox'), text);
const send = () => press('Send feedback');
const getParts = () =>
  Object.entries(backend.received(/add-review/).at(-1)?.body as Record<string, unknown>);

test('the review of a guest, without an address', async () => {
  await open();
  await send();
  await screen.findByText('Required');
  await write(words.slice(0, 19));
  await send();
  await screen.findByText(/Minimum 20 characters/);
  expect(backend.received(/add-review/)).toHaveLength(0);
  await write(words.slice(19));
  await send();
  await screen.findByText('Thank you for your feedback');
  expect(getParts()).toEqual([
    ['reviewText', words],
    ['deviceName', expect.stringMatching(/^\S.* \S/)],
    ['os', 'web'],
    ['osVersion', expect.any(String)],
    ['appVersion', expect.stringMatching(/^\d/)],
    ['screenSize', expect.stringMatching(/^\d+x\d+$/)],
    ['systemFontScale', '1'],
    ['buildNumber', '0'],
    ['isDarkMode', 'false'],
    ['isAuthenticated', 'false'],
    ['firstInstallDate', expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}$/)],
    ['event', 'PASSENGER_ASSIST_BOOKED'],
    ['doNotReply', 'true'],
  ]);
  await press('Close', 'link');
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('a customer who wants a reply', async () => {
  const { id, email } = await signIn('tickets@passenger.example');
  dispatch(setPaidOrder({ paidOrder: new Order({ id: '77' }) }));
  await open();
  await write(words);
  await press(/reply/, 'checkbox');
  const field = await screen.findByDisplayValue(email);
  await user.clear(field);
  await user.type(field, 'nowhere');
  await send();
  await screen.findByText('Must be a valid e-mail format');
  await user.type(field, '@passenger.example');
  await send();
  await waitFor(() => expect(backend.world.reviews).toHaveLength(1));
  expect(getParts().slice(-4)).toEqual([
    ['doNotReply', 'false'],
    ['email', 'nowhere@passenger.example'],
    ['customerId', `${id}`],
    ['orderId', '77'],
  ]);
});

test.each([
  ['half an address', 'nowhere', undefined],
  ['an address', 'ada@passenger.example', 'ada@passenger.example'],
])('who enters %s and then wants no reply', async (_, entered, email) => {
  await open();
  await write(words);
  await press(/reply/, 'checkbox');
  await user.type(await screen.findByRole('textbox', { name: /email/i }), entered);
  await press(/reply/, 'checkbox');
  await send();
  await screen.findByText('Thank you for your feedback');
  expect(Object.fromEntries(getParts())).toMatchObject({ doNotReply: 'true' });
  expect(Object.fromEntries(getParts()).email).toBe(email);
});

test('what was refused stays in the form', async () => {
  backend.faults.add({ path: /add-review/, status: 400, times: 1 });
  await open();
  await write(words);
  await send();
  await findAlert('There was an unknown error');
  await press('OK');
  await screen.findByDisplayValue(words);
  await send();
  await screen.findByText('Thank you for your feedback');
});

test('after an answer that says nothing the customer decides whether to send it again', async () => {
  backend.faults.add({ path: /add-review/, loseAnswer: true, status: 500, times: 1 });
  await open();
  await write(words);
  await send();
  const { textContent } = await findAlert('There was an unknown error');
  expect(textContent).toContain('There has been an error while sending your feedback.');
  expect(textContent).toContain('we may get it twice');
  await press('Send again');
  await screen.findByText('Thank you for your feedback');
  expect(backend.world.reviews).toHaveLength(2);
});

test('whose sign-in expires logs in again, and finds the words as they were', async () => {
  await signIn('tickets@passenger.example');
  await openApp(Routes.FEEDBACK_MODAL, { event: 'PASSENGER_ASSIST_BOOKED' });
  await write(words);
  backend.world.tokens.expireSignIns();
  await send();
  await findAlert('Please log in again');
  await press('Log in');
  await fillIn(/^Enter email address/, 'tickets@passenger.example');
  expect(screen.queryByText('Help us to improve')).toBeNull();
  await fillIn(/^Enter password/, developmentPassword);
  await press('Log in');
  await screen.findByDisplayValue(words);
  await send();
  await screen.findByText('Thank you for your feedback');
  expect(Object.fromEntries(getParts())).toMatchObject({
    event: 'PASSENGER_ASSIST_BOOKED',
    isAuthenticated: 'true',
  });
});
