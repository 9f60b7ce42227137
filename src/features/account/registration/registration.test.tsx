import { screen } from '@testing-library/react';
import { format, subYears } from 'date-fns';
import { AuthNavigation } from '@/app/navigation/AuthNavigation';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { SecuredItem } from '@/config/storageKeys';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { secureStore } from '@/platform/storage/secureStore';
import { getSession } from '@/services/session/sessionSlice';
import * as analytics from '@/services/telemetry/useAnalytics';
import { store } from '@/store/handle';
import type { AuthParameters } from '../authParameters';
import { areOffersBarred, changeConsents, isAgeAsked, startConsents } from './emailConsents';
import { identityRules } from './identityRules';

const EMAIL = 'ann@passenger.example';
const PASSWORD = 'Passenger1';
const backend = startBackend();
const session = () => getSession(store.getState());

const openAuth = <Name extends keyof AuthParameters>(name: Name, params: AuthParameters[Name]) =>
  openScreen(Routes.AUTH_NAVIGATION, AuthNavigation, { screen: name, params });

it('registers without a smartcard, and returns to where the account was asked for', async () => {
  const sendEvent = jest.spyOn(analytics.useAnalytics(), 'sendEvent');
  await openAuth(Routes.REGISTER_STEP_1, { redirectData: [Routes.MOBILITY_GUIDE, { id: 7 }] });
  await press('Continue');
  const names = 'Title, First Name, Surname, Email, Password';
  expect((await findAlert('Invalid information')).textContent).toContain(names);
  await press('OK');
  await press(/Title/, 'radiogroup');
  await press('Miss', 'radio');
  await fillIn(/First Name/, 'Ann');
  await fillIn(/Surname/, "O'Brien");
  await fillIn(/Email Address/, EMAIL);
  await fillIn(/Enter your password/, PASSWORD);
  await press('Continue');
  await press('Continue without');
  await press('Travel updates', 'checkbox');
  backend.faults.add({ method: 'POST', path: '/customers', delayMs: 500 });
  await press('Create account');
  // Another address, corrected meanwhile, would not count.
  await press('Navigate back');
  await screen.findByRole('checkbox', { name: 'Travel updates' });
  expect(await waitForScreen(Routes.MOBILITY_GUIDE)).toMatchObject({ id: 7 });

  expect(backend.received('POST /customers').map(({ body }) => body)).toEqual([
    {
      title: 'Miss',
      firstNames: 'Ann',
      surname: "O'Brien",
      email: EMAIL,
      password: PASSWORD,
      telephoneNumber: null,
      dateOfBirth: null,
      preferences: {
        autoDelayRepay: false,
        emailServiceUpdates: true,
        emailPromotions: false,
        emailProducts: false,
        smsServiceUpdates: false,
        smsPromotions: false,
        smsProducts: false,
        isOver16: false,
      },
      isRequestingSmartcard: false,
      address: null,
    },
  ]);
  expect(session()).toMatchObject({ isAuthenticated: true, email: EMAIL, isFirstLogin: true });
  const stored = await secureStore.getItem(SecuredItem.CUSTOMER_PROFILE);
  expect(stored).toContain("O'Brien");
  expect(stored).not.toMatch(/token|passenger1/i);
  expect(sendEvent).toHaveBeenLastCalledWith(
    'register',
    EventsAnalytics.SUCCESS_REGISTER_WITHOUT_SMARTCARD,
  );
});

const bornYearsAgo = (years: number) => subYears(getNowDate(), years) as LondonClockDate;

it("applies for a child's smartcard, and opens the tabs when only that has failed", async () => {
  const birthdate = format(bornYearsAgo(12), 'yyyy-MM-dd');
  await openAuth(Routes.REGISTER_STEP_3, {
    identityForm: {
      title: 'Mx',
      firstName: 'Ann',
      surname: 'Lee',
      email: EMAIL,
      password: PASSWORD,
    },
    smartcardForm: {
      address: {
        line1: '1 Mill Lane',
        line2: '',
        town: 'York',
        postCode: 'YO24 1AB',
        country: 'GBR',
      },
      birthdate,
      photo: { uri: 'data:image/png;base64,AAAA', type: 'image/png' },
    },
    redirectData: [Routes.MOBILITY_GUIDE],
  });
  const offers = await screen.findByRole('checkbox', { name: /^Promotions/ });
  expect(offers.getAttribute('aria-disabled')).toBe('true');
  backend.faults.add({ path: /smartcard$/, status: 500 });
  await press('Create account');

  expect((await findAlert('Error')).textContent).toContain('when requesting your smartcard');
  expect(backend.received('POST /customers')[0]?.body).toMatchObject({
    dateOfBirth: birthdate,
    photo: { type: 'image/png' },
    preferences: { isOver16: false },
  });
  expect(backend.received(/smartcard$/)[0]?.body).toMatchObject({
    contactName: 'Mx Ann Lee',
    dateOfBirth: birthdate,
  });
  await press('OK');
  await waitForScreen(Routes.TABS_NAVIGATION);
  expect(session()).toMatchObject({ isAuthenticated: true, smartcardRegistered: false });
});

it('asks for the age only where offers are wanted, and bars those for children', () => {
  const asked = changeConsents(startConsents(false, false), {
    type: 'TOGGLE_NEW_PRODUCTS_AND_PROMOTIONS',
  });
  expect(isAgeAsked(asked)).toBe(true);
  const adult = changeConsents(asked, { type: 'SET_BIRTHDATE', date: bornYearsAgo(16) });
  expect(adult).toMatchObject({ isOver16: true, isAskingForPromotions: true });
  const child = changeConsents(asked, { type: 'SET_BIRTHDATE', date: bornYearsAgo(15) });
  expect(child).toMatchObject({ isOver16: false, isAskingForNewProducts: false });
  expect([isAgeAsked(child), areOffersBarred(child)]).toEqual([true, true]);
});

const identity = { title: 'Ms', firstName: 'Jo', surname: 'Lee', email: EMAIL, password: PASSWORD };

it.each([
  [{ firstName: 'J' }, 'forms.error.atLeastTwoCharacters'],
  [{ surname: 'L'.repeat(25) }, 'forms.error.max24Characters'],
  [{ surname: 'L'.repeat(24) }, undefined],
  [{ password: '' }, 'forms.error.required'],
  [{ password: 'passenger1' }, 'forms.error.passwordOneUppercase'],
  [{ password: 'Passen1' }, 'forms.error.passwordMinSize'],
])('finds what is wrong with %j', (change, message) => {
  const { error } = identityRules.safeParse({ ...identity, ...change });
  expect(error?.issues[0]?.message).toBe(message);
});
