import { act, renderHook } from '@testing-library/react';
import { startBackend } from '@/app/testing/startBackend';
import '@/app/testing/startStore';
import { APIErrorMessage } from '@/config/apiErrors';
import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { type NewCustomer, postCustomer } from './requests';
import { useCreateAccount } from './useCreateAccount';

const backend = startBackend();

const ann: NewCustomer = {
  title: 'Mx',
  firstNames: 'Ann',
  surname: 'Lee',
  email: 'ann@passenger.example',
  password: 'Passenger1',
  telephoneNumber: null,
  dateOfBirth: null,
  preferences: {
    autoDelayRepay: false,
    emailServiceUpdates: false,
    emailPromotions: false,
    emailProducts: false,
    smsServiceUpdates: false,
    smsPromotions: false,
    smsProducts: false,
    isOver16: true,
  },
  isRequestingSmartcard: true,
  address: { line1: '1 Mill Lane', town: 'York', postCode: 'YO24 1AB', country: 'GBR' },
};

/** Resolves with the code of the failure, if there is one. */
const create = async (customer = ann) => {
  const { result } = renderHook(useCreateAccount);
  let code: string | undefined;
  await act(async () => {
    await result.current.createAccount(customer).catch(({ message }) => {
      code = message;
    });
  });
  return code;
};

const inUse = { errors: [{ code: 1, message: 'Email address in use' }] };
const creation = { method: 'POST', path: /^\/customers$/ };
const application = { method: 'POST', path: /smartcard$/ };

it.each([
  ['an address in use', { ...creation, status: 400, body: inUse }, 'EMAIL_IN_USE', false],
  ['another status', { ...creation, status: 409, body: inUse }, 'UNKNOWN', false],
  ['no connection', { ...creation, drop: true }, 'NETWORK_FAIL', false],
  ['a refused smartcard', { ...application, status: 400 }, 'SMARTCARD_REQUEST_FAIL', true],
  ['no answer about the smartcard', { ...application, drop: true }, 'NETWORK_FAIL', true],
] as const)('tells of %s', async (_what, fault, code, isAuthenticated) => {
  backend.faults.add(fault);
  expect(await create()).toBe(APIErrorMessage[code]);
  expect(getSession(store.getState()).isAuthenticated).toBe(isAuthenticated);
});

it('signs in the customer of an account whose answer was lost', async () => {
  backend.faults.add({ ...creation, loseAnswer: true, times: 1 });
  backend.faults.add({ path: '/customers/auth', drop: true, times: 1 });
  expect(await create()).toBe(APIErrorMessage.NETWORK_FAIL);
  expect(getSession(store.getState()).isAuthenticated).toBe(false);

  expect(await create({ ...ann, password: 'Passenger2' })).toBe(APIErrorMessage.EMAIL_IN_USE);
  expect(await create()).toBeUndefined();
  expect(getSession(store.getState())).toMatchObject({
    isAuthenticated: true,
    isFirstLogin: true,
    smartcardRegistered: true,
  });
});

it('signs in the customer of an account that the browser has asked for twice', async () => {
  const bo = { ...ann, email: 'bo@passenger.example' };
  await postCustomer(bo);
  backend.faults.add({ path: '/customers/auth', drop: true, times: 1 });
  expect(await create(bo)).toBe(APIErrorMessage.NETWORK_FAIL);
  expect(await create(bo)).toBeUndefined();
  expect(getSession(store.getState())).toMatchObject({ isAuthenticated: true, email: bo.email });
});

it('stores what was agreed to with an account that is found, and nothing else', async () => {
  const cy = { ...ann, email: 'cy@passenger.example' };
  const wishes = { emailServiceUpdates: true, emailPromotions: false, emailProducts: true };
  const { id } = await postCustomer(cy);
  const account = backend.world.customers.byId(id);
  Object.assign(account?.preferences ?? {}, { autoDelayRepay: true, emailPromotions: true });
  await create({ ...cy, preferences: { ...cy.preferences, ...wishes } });
  expect(account?.preferences).toMatchObject({ ...wishes, autoDelayRepay: true });

  backend.faults.add({ path: /preferences$/, status: 500 });
  await create(cy);
  expect(backend.received(/smartcard$/)).toHaveLength(2);
});

it('signs nobody in whose registration was closed, and finds the account on the next try', async () => {
  const di = { ...ann, email: 'di@passenger.example' };
  const { result, unmount } = renderHook(useCreateAccount);
  let made: unknown = 'nothing yet';
  await act(async () => {
    const making = result.current.createAccount(di);
    unmount();
    made = await making;
  });
  expect(made).toBeUndefined();
  expect(getSession(store.getState()).isAuthenticated).toBe(false);
  expect(await create(di)).toBeUndefined();
  expect(getSession(store.getState())).toMatchObject({ email: di.email });
});

it('tries one password only for an address that somebody else has registered', async () => {
  const stranger = { ...ann, email: 'tickets@passenger.example' };
  for (const password of ['Passenger2', 'Passenger3', 'Passenger4']) {
    expect(await create({ ...stranger, password })).toBe(APIErrorMessage.EMAIL_IN_USE);
  }
  expect(backend.received('POST /customers/auth')).toHaveLength(1);
  expect(getSession(store.getState()).isAuthenticated).toBe(false);
});
