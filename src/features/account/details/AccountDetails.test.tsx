/*
 * Drives the account details screen as a customer would, against a simulated back end that can be
 * told to misbehave. A fault picks requests by method and path, then drops them, delays them,
 * loses their answer or answers with a given status or body. The tests compare what the screen
 * shows with what the back end received and now holds, since a change may have been saved although
 * no answer came. The table at the end calls the resolver of the profile form directly, without a
 * screen.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { MenuRoutes, Routes } from '@/config/routes';
import { getSession, resetSessionState } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { EditAddress } from '../addresses/EditAddress';
import { AccountDetails } from './AccountDetails';
import { getDraft, getProfileResolver, type ProfileField } from './profileForm';

/**
 * The password the signed-in customers start with. A second one is needed to see which of the two
 * the app checks after a change.
 */
const PASSWORD = 'Passenger1';
const NEW_PASSWORD = 'Passenger2';
const backend = startBackend();
const session = () => getSession(store.getState());
/**
 * The bodies of the profile changes that were sent. The pattern ends after the customer's number,
 * so a PUT to a longer path, such as one for an address, is not counted.
 */
const puts = () => backend.received(/^PUT \/customers\/\d+$/).map(({ body }) => body);

/**
 * The menu lies below the screen so that going back has somewhere to arrive, and the address form
 * is registered so that the edit buttons can open it.
 */
const openDetails = () =>
  openScreen(MenuRoutes.ACCOUNT_DETAILS, AccountDetails, undefined, {
    below: [Routes.MENU_MAIN],
    screens: { [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: EditAddress },
  });
/**
 * Returns the back end's own record of the customer, which the tests change and read to see what
 * was really stored.
 */
const open = async (email: string) => {
  const customer = await signIn(email);
  await openDetails();
  return customer;
};

/**
 * Looks inside the dialog only, because the page behind it has password fields and buttons of its
 * own.
 */
const confirmWith = async (password: string) => {
  const dialog = within(await screen.findByTestId('CONFIRMATION_MODAL'));
  await user.type(dialog.getByLabelText(/^Enter your password/), password);
  await user.click(dialog.getByRole('button', { name: 'Confirm' }));
};

it('saves a new e-mail address and password, with which the next password is checked', async () => {
  await open('tickets@passenger.example');
  await press('Edit Email');
  await fillIn(/^Enter Email/, 'tom@passenger.example');
  // One letter differs from the address above, so Save has to stop at the form before any password
  // is asked for.
  await fillIn(/^Confirm Email/, 'tim@passenger.example');
  await press('Edit Password');
  await fillIn(/^New password/, NEW_PASSWORD);
  await fillIn(/^Confirm password/, NEW_PASSWORD);
  await press('Save');
  await screen.findByText('Email fields do not match');
  await fillIn(/^Confirm Email/, 'tom@passenger.example');
  await press('Save');
  await confirmWith('Wrong');
  await screen.findByText('Authentication failed. Please check and try again.');
  await press('Close', 'link');
  // A wrong password must stop the change before it is sent.
  expect(puts()).toEqual([]);

  // The back end saves the change but its answer is lost, so the app has to find out for itself
  // that it went through.
  backend.faults.add({ method: 'PUT', path: /^\/customers/, loseAnswer: true });
  await press('Save');
  await confirmWith(PASSWORD);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  // Only the two edited fields are sent, and only once.
  expect(puts()).toEqual([{ email: 'tom@passenger.example', password: NEW_PASSWORD }]);
  expect(session().email).toBe('tom@passenger.example');

  // The check before the deletion has to use the new e-mail address and password, as the old pair
  // no longer signs in.
  await press('Press to Delete my account');
  await confirmWith(NEW_PASSWORD);
  await screen.findByRole('button', { name: /^Press to cancel/ });
});

// With the answer to the PUT lost and the reads dropped too, the app cannot tell whether the
// change was saved and has to report an error. Once reading works again, the next attempt must
// discover it.
it.each([
  ['Password', /^New password/, /^Confirm password/, NEW_PASSWORD],
  ['Email', /^Enter Email/, /^Confirm Email/, 'tom@passenger.example'],
])('finds out that a new %s was saved after all', async (field, first, repeated, text) => {
  const customer = await open('tickets@passenger.example');
  await press(`Edit ${field}`);
  await fillIn(first, text);
  await fillIn(repeated, text);
  backend.faults.add({ method: 'GET', path: /^\/customers/, drop: true });
  backend.faults.add({ method: 'PUT', path: /^\/customers/, loseAnswer: true });
  await press('Save');
  await confirmWith(PASSWORD);
  await findAlert('Error');
  await press('OK');
  backend.faults.clear();

  // The old password is still what the customer may type here. The app has to say that it was
  // replaced instead of calling it wrong.
  if (field === 'Password') {
    await press('Press to Delete my account');
    await confirmWith(PASSWORD);
    await screen.findByText('Your password has been changed. Please enter the new one.');
    await press('Cancel', 'link');
  }
  await press('Save');
  await confirmWith(PASSWORD);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  // Still one PUT after the second Save: the app recognised the change as saved and did not send
  // it again. No attempt counts as a wrong password at the back end either, as such attempts are
  // tallied there.
  expect(puts()).toHaveLength(1);
  expect(customer.wrongPasswords).toBe(0);
});

// After a save with an unknown outcome either password may be the right one, so the app may also
// try the new one, but not again at each later attempt.
it('tries a new password once that was not saved', async () => {
  const customer = await open('tickets@passenger.example');
  await press('Edit Password');
  await fillIn(/^New password/, NEW_PASSWORD);
  await fillIn(/^Confirm password/, NEW_PASSWORD);
  // Names no method, so reads and changes are both dropped. The digit in the pattern leaves the
  // password check at /customers/auth working.
  backend.faults.add({ path: /^\/customers\/\d/, drop: true });
  await press('Save');
  await confirmWith(PASSWORD);
  await findAlert('Error');
  await press('OK');
  await press('Save');
  for (const _ of ['with the new one', 'alone']) {
    await confirmWith('Wrong');
    await screen.findByText('Authentication failed. Please check and try again.');
  }
  // The first round costs two attempts, the typed password and the new one, and the second round
  // one: 2 + 1 = 3.
  expect(customer.wrongPasswords).toBe(3);
});

// A check that could not be made is not a failed check: the message has to name the network or an
// unknown error, and nothing may be changed or deleted.
it.each([
  ['nothing', { drop: true }, 'There was an error with the network'],
  ['that it has failed', { status: 500 }, 'There was an unknown error'],
])('calls no password wrong when the back end answers %s', async (_what, fault, text) => {
  await open('tickets@passenger.example');
  backend.faults.add({ path: '/customers/auth', ...fault });
  await fillIn(/^Enter First Name/, 'Tim');
  await press('Save');
  await confirmWith(PASSWORD);
  await screen.findByText(text);
  await press('Close', 'link');
  await press('Press to Delete my account');
  await confirmWith(PASSWORD);
  await screen.findByText(text);
  // Matches a PUT of any kind and a path that ends in "deactivate", so neither the save nor the
  // deletion got past the check.
  expect(backend.received(/^PUT|deactivate$/)).toEqual([]);
});

// Covers an empty password, a lost answer to the request and a failed attempt to take it back, in
// that order.
it('asks for the deletion once, and takes it back', async () => {
  const customer = await open('claims@passenger.example');
  await press('Press to Delete my account');
  await press('Confirm');
  await screen.findByText('Enter password to confirm your change please');
  backend.faults.add({ path: /deactivate$/, loseAnswer: true });
  await confirmWith(PASSWORD);
  await press(/^Press to cancel/);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // The dialog for taking the request back must not show the password that was typed for the
  // deletion.
  expect(screen.getByLabelText<HTMLInputElement>(/^Enter your password/).value).toBe('');

  // Fails once only, so the same steps repeated below succeed.
  backend.faults.add({ path: /cancel$/, status: 500, times: 1 });
  await confirmWith(PASSWORD);
  await findAlert('Error');
  await press('OK');
  await press(/^Press to cancel/);
  await confirmWith(PASSWORD);
  await screen.findByRole('button', { name: 'Press to Delete my account' });
  // A single entry proves that the lost answer did not lead to a second request.
  expect(customer.deactivationRequests).toEqual([{ id: expect.anything(), state: 'CANCELLED' }]);
});

it('takes back every request for the deletion, as a browser may have sent it twice', async () => {
  // Signs in without opening the screen, so that the requests are in place before the screen reads
  // them.
  const customer = await signIn('claims@passenger.example');
  customer.deactivationRequests = [
    { id: 1, state: 'PENDING' },
    { id: 2, state: 'COMPLETED' },
    { id: 3, state: 'PENDING' },
  ];
  await openDetails();
  await press(/^Press to cancel/);
  // Has no limit, so the answer to every cancellation is lost and the app must go by the state it
  // reads afterwards.
  backend.faults.add({ path: /cancel$/, loseAnswer: true });
  await confirmWith(PASSWORD);
  await screen.findByRole('button', { name: 'Press to Delete my account' });
  const states = customer.deactivationRequests.map(({ state }) => state);
  // Both pending requests are cancelled, and the completed one between them is left alone.
  expect(states).toEqual(['CANCELLED', 'COMPLETED', 'CANCELLED']);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

it('calls no address missing before the account has been read', async () => {
  const { id } = await signIn('tickets@passenger.example');
  // Drops the profile and whatever else lies below the customer's path.
  backend.faults.add({ method: 'GET', path: RegExp(`^/customers/${id}`), drop: true });
  await openDetails();
  // Finding a text this way fails if it occurs twice, so this also proves that one error is shown
  // and not one each for the profile and the addresses.
  await screen.findByText('Something went wrong');
  expect(screen.queryByText(/^You don’t have a saved address/)).toBeNull();

  backend.faults.clear();
  // One press has to read both the profile and the addresses again.
  await press('Try again');
  await screen.findByDisplayValue('Tom');
  await screen.findByText('Home');
});

// Neither answer holds the customer's number or e-mail address. Copying it into the session as it
// stands would lose both and sign the customer out.
it.each([{ result: { title: 'Mr' } }, null])(
  'keeps the customer signed in when a saved change is answered with %j',
  async (body) => {
    const { id } = await open('tickets@passenger.example');
    backend.faults.add({ method: 'PUT', path: /^\/customers/, body });
    await fillIn(/^Enter First Name/, 'Tim');
    await press('Save');
    await confirmWith(PASSWORD);
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
    expect(session()).toMatchObject({ customerId: id, email: 'tickets@passenger.example' });
    expect(screen.queryByRole('alertdialog')).toBeNull();
  },
);

// "No" declines to save: the screen is left and nothing is sent.
it('asks about unsaved changes on the way back', async () => {
  await open('tickets@passenger.example');
  await fillIn(/^Enter First Name/, 'Tim');
  await press('Navigate back');
  await press('No', 'link');
  await waitForScreen(Routes.MENU_MAIN);
  expect(puts()).toEqual([]);
});

it('keeps what was typed when the sign-in expires, which the password renews', async () => {
  const customer = await open('tickets@passenger.example');
  await fillIn(/^Enter First Name/, 'Tim');
  // Ends the session while the form is open. The typed name has to stay, and the password asked
  // for by Save signs the customer in again.
  await act(() => dispatch(resetSessionState({ isUnasked: true })));
  await press('Save');
  await confirmWith(PASSWORD);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  expect([customer.firstNames, session().customerId]).toEqual(['Tim', customer.id]);
  await screen.findByDisplayValue('Tim');

  await fillIn(/^Enter First Name/, 'Tom');
  // Leaving without saving must work while signed out too, without asking for the password.
  await act(() => dispatch(resetSessionState({ isUnasked: true })));
  await press('Navigate back');
  await press('No', 'link');
  await waitForScreen(Routes.MENU_MAIN);
});

// Opting out takes effect although deleting the address fails, so the error has to mention it;
// otherwise the customer would not know that part of the action was carried out.
it('tells that One Click Delay Repay has ended although its address could not be deleted', async () => {
  const customer = await signIn('tickets@passenger.example');
  customer.autoDrOptedIn = true;
  await signIn('tickets@passenger.example');
  await openDetails();
  backend.faults.add({ method: 'DELETE', path: /addresses/, status: 500 });
  backend.faults.add({ method: 'DELETE', path: /subscribe$/, loseAnswer: true });
  await press('Delete Home');
  await press('Confirm');
  expect((await findAlert('Error')).textContent).toContain('you have been opted out');
  expect(customer.autoDrOptedIn).toBe(false);
});

it("changes the smartcard's address, and ends One Click Delay Repay with the default one", async () => {
  const customer = await open('tickets@passenger.example');
  customer.autoDrOptedIn = true;
  await press('Edit Smartcard');
  // Ends with an empty field, which the form must name in its message.
  await fillIn(/^Enter Town/, ' ');
  await user.clear(screen.getByLabelText(/^Enter Town/));
  await press('Confirm');
  expect((await findAlert('Invalid information')).textContent).toContain('inputs: Town');
  await press('OK');
  await fillIn(/^Enter Town/, 'York');
  await press('Confirm');
  await waitForScreen(MenuRoutes.ACCOUNT_DETAILS);
  await screen.findByText('York');

  // The address is gone at the back end although the answer is lost, so the screen has to drop it
  // without an alert.
  backend.faults.add({ method: 'DELETE', path: /addresses/, loseAnswer: true });
  await press('Delete Home');
  await screen.findByText(/you will be opted out of One Click Delay Repay/);
  await press('Confirm');
  await waitFor(() => expect(screen.queryByText('Home')).toBeNull());
  // Home was the default address. Deleting it ends the scheme and leaves the smartcard's address
  // as the only one.
  expect(customer).toMatchObject({ autoDrOptedIn: false, addresses: [{ name: 'Smartcard' }] });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

/**
 * Does not wait for the answer, so a test can go back or start another change while this one is
 * still under way.
 */
const change = async (town: string) => {
  await press('Edit Smartcard');
  await user.clear(await screen.findByLabelText(/^Enter Town/));
  await fillIn(/^Enter Town/, town);
  await press('Confirm');
};

it('keeps the later of two changes of an address, although the first is slow', async () => {
  const customer = await open('tickets@passenger.example');
  // Slows the first change only. If both were sent side by side, York would arrive after Leeds and
  // replace it.
  backend.faults.add({ method: 'PUT', path: /addresses/, delayMs: 500, times: 1 });
  await change('York');
  await goBack();
  await change('Leeds');
  // 600 ms is longer than the delay of 500 ms, so the slow change has had time to land before the
  // town is compared.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  const getTown = () => customer.addresses.find(({ isSmartcard }) => isSmartcard)?.town;
  await waitFor(() => expect(getTown()).toBe('Leeds'));
});

it('shows a changed address at once, whatever came of the answer and the way back', async () => {
  await open('tickets@passenger.example');
  backend.faults.add({ method: 'PUT', path: /addresses/, loseAnswer: true, times: 1 });
  await change('York');
  await waitForScreen(MenuRoutes.ACCOUNT_DETAILS);
  // Looks at once instead of waiting: the list must already show the new town when the form
  // closes.
  expect(screen.getByText('York')).toBeTruthy();
  expect(screen.queryByRole('alertdialog')).toBeNull();

  backend.faults.add({ method: 'PUT', path: /addresses/, delayMs: 500 });
  await change('Leeds');
  // Leaves the form before the answer has come; the list has to show the change all the same.
  await goBack();
  await screen.findByText('Leeds');

  // Here the change is refused, so the form stays open with what was typed.
  backend.world.tokens.expireSignIns();
  await change('Hove');
  await findAlert('Please log in again');
  expect(screen.getByDisplayValue('Hove')).toBeTruthy();
});

/**
 * The saved name has an accent on purpose: the first row below changes the title alone and expects
 * no fault, while a newly typed "Zoë" is refused. A name that was accepted earlier must not block
 * other changes.
 */
const saved = getDraft({
  email: 'a@b.example',
  title: 'Mx',
  firstNames: 'José',
  surname: "O'Brien",
  telephoneNumber: '07700 900102',
});

// Each row gives the change, the fields opened for editing and the faults expected. An empty
// telephone number passes, but "07700 1" does not. A password that was opened and left blank is
// reported at its repetition.
it.each([
  [{ title: 'Ms' }, [], {}],
  [{ firstNames: 'Zoë' }, [], { firstNames: 'forms.error.name' }],
  [{ surname: 'Lee-Ann Smith', telephoneNumber: '' }, [], {}],
  [
    { telephoneNumber: '07700 1' },
    [],
    { telephoneNumber: 'forms.input.phoneNumber.error.notValid' },
  ],
  [{ password: 'abc' }, [], { password: 'forms.error.passwordOneDigit' }],
  [{}, ['password'], { confirmedPassword: 'forms.error.required' }],
])('judges %j with %j opened', async (change, edited, faults) => {
  const resolve = getProfileResolver(saved, new Set(edited as ProfileField[]));
  const options = { fields: {}, shouldUseNativeValidation: false };
  const { errors } = await resolve({ ...saved, ...change }, undefined, options);
  // Reduces the errors to pairs of field and message. They are compared as a whole, so an
  // unexpected fault fails the row as well.
  const found = Object.entries(errors).map(([name, error]) => [name, error.message]);
  expect(Object.fromEntries(found)).toEqual(faults);
});
