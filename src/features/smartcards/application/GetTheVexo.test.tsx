import { screen } from '@testing-library/react';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, user } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import type { SmartcardStatus } from '@/config/smartcards';
import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { GetTheVexo } from './GetTheVexo';
import { SmartcardProgress } from './SmartcardProgress';

const backend = startBackend();
const POST = { method: 'POST', path: /smartcard$/ };
const submit = 'Get the Vexo Smartcard';
const progress = 'Application status';

const openFilled = async () => {
  await signIn('new@passenger.example');
  await openScreen(Routes.GET_THE_VEXO, GetTheVexo);
  await press('Or enter address manually', 'link');
  await fillIn(/Address line 1/, '1 Mill Lane');
  await fillIn(/Town/, 'York');
  await fillIn(/Enter Postcode/, 'YO24 1AB');
  await press(submit);
  expect((await findAlert('Invalid information')).textContent).toContain('date of birth');
  await press('OK');
  await press(/pick your date of birth/, 'link');
  await user.click(await screen.findByText('1990'));
  await press('Confirm');
};

test('an application shows how far it is, although the records after it cannot be read', async () => {
  await openFilled();
  backend.faults.add({ method: 'GET', path: /^\/customers\/\d+/, status: 500 });
  await press(submit);
  await screen.findByText(progress);
  expect(backend.received(/^POST .*smartcard$/).map(({ body }) => body)).toEqual([
    {
      contactName: 'Ms Nora Newell',
      line1: '1 Mill Lane',
      town: 'York',
      postCode: 'YO24 1AB',
      country: 'GBR',
      autoDrOptedIn: 'false',
    },
  ]);
  expect(getSession(store.getState()).smartcardRegistered).toBe(true);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('a customer whose sign-in has expired learns that no application was sent', async () => {
  await openFilled();
  backend.world.tokens.expireSignIns();
  for (const _press of ['first', 'second']) {
    await press(submit);
    await findAlert('Please log in again');
    await press('Log in');
    await goBack();
  }
  expect(screen.queryByText(progress)).toBeNull();
});

test('a refused application can be sent again, and a lost answer is no refusal', async () => {
  await openFilled();
  backend.faults.add({ ...POST, status: 500, times: 1 });
  await press(submit);
  await findAlert('Error');
  await press('OK');
  backend.faults.add({ ...POST, loseAnswer: true, times: 1 });
  await press(submit);
  await screen.findByText('Completed');
  expect(backend.received(/^POST .*smartcard$/)).toHaveLength(2);
});

test('a corrected address is not called sent if the card had been ordered before', async () => {
  await openFilled();
  backend.faults.add({ method: 'GET', path: /^\/customers\/\d+/, status: 500, times: 3 });
  backend.faults.add({ ...POST, loseAnswer: true, times: 1 });
  await press(submit);
  await findAlert('Error');
  await press('OK');
  backend.faults.clear();
  await fillIn(/Address line 1/, '2 Mill Lane');
  await press(submit);
  await findAlert('Your Vexo smartcard had already been ordered');
  await screen.findByText(progress);
  expect(backend.received(/^POST .*smartcard$/)).toHaveLength(1);
});

test.each<[SmartcardStatus | undefined, string[]]>([
  ['ACKNOWLEDGED', ['Completed', 'In progress', 'Pending', 'Pending']],
  ['ACCEPTED', ['Completed', 'Completed', 'In progress', 'Pending']],
  ['PENDING', ['In progress', 'Pending', 'Pending', 'Pending']],
  [undefined, ['In progress', 'Pending', 'Pending', 'Pending']],
])('the steps of an application that is %s', async (smartcardStatus, states) => {
  await showElement(<SmartcardProgress smartcardStatus={smartcardStatus} />);
  const shown = screen.getAllByText(/^(Completed|In progress|Pending)$/);
  expect(shown.map(({ textContent }) => textContent)).toEqual(states);
});

test.each([
  [{ cardStatus: 'ACTIVE', replacementInProgress: true }, true],
  [{ cardStatus: 'ACTIVE', replacementInProgress: false }, false],
])('with a card that is %p, the progress shows: %p', async (card, isShown) => {
  Object.assign(backend.world.smartcards.of(100002) ?? {}, card);
  await signIn('tickets@passenger.example');
  await openScreen(Routes.GET_THE_VEXO, GetTheVexo);
  await (isShown ? screen.findByText(progress) : screen.findByRole('button', { name: submit }));
});
