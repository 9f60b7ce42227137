import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from './navigation';
import { holdScreen, openFromOutside, openInFreeTabs } from './openForms';

startBackend();

const question = 'Are you sure you want to leave the form?';
const getRoot = () => navigationReference.getRootState()?.routes.map(({ name }) => name);
const tapAlert = () =>
  act(async () => openFromOutside(Routes.MENU, { screen: Routes.JOURNEY_ALERTS }));
const tapClaims = () =>
  act(async () =>
    openFromOutside(Routes.DELAY_REPAY_CLAIM_NAVIGATION, {
      screen: Routes.DELAY_REPAY_CLAIMS,
      initial: true,
    }),
  );

test.each([
  [Routes.DELAY_REPAY_CLAIM_NAVIGATION, Routes.DELAY_REPAY_CLAIM_DATE_SELECTION],
  [Routes.ASSIST_BOOKING_NAVIGATION, Routes.ASSIST_BOOKING_CUSTOMER_DETAILS],
  [Routes.DRC_FORM, Routes.DRC_CARDHOLDER_INFO],
  [Routes.AUTH_NAVIGATION, Routes.REGISTER_STEP_1],
])('a tapped alert asks before it closes %s', async (form, step) => {
  await openApp(form, { screen: step });
  await tapAlert();
  await findAlert(question);
  await press('No, stay');
  expect(getRoot()).toEqual([Routes.TABS_NAVIGATION, form]);
  await tapAlert();
  await press('Yes, leave');
  await waitForScreen(Routes.JOURNEY_ALERTS);
  expect(getRoot()).toEqual([Routes.TABS_NAVIGATION]);
});

test('it asks for a form beneath the log-in, too', async () => {
  await openApp(Routes.REPORT_FAULT_NAVIGATION, { screen: Routes.REPORT_FAULT_CATEGORY });
  await act(async () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN }));
  await tapAlert();
  await findAlert(question);
});

test('nothing is asked where nothing typed would go', async () => {
  await openApp(Routes.PROFILE_EDITION_NAVIGATION, { screen: Routes.EDIT_A11Y_PROFILE });
  await tapAlert();
  await waitForScreen(Routes.JOURNEY_ALERTS);

  await openApp(Routes.REPORT_FAULT_NAVIGATION, { screen: Routes.REPORT_FAULT_CONFIRMATION });
  await tapAlert();
  await waitForScreen(Routes.JOURNEY_ALERTS);

  // The list of claims lies over the claim, and leads back to it.
  await openApp(Routes.DELAY_REPAY_CLAIM_NAVIGATION, {
    screen: Routes.DELAY_REPAY_CLAIM_DATE_SELECTION,
  });
  await tapClaims();
  await waitForScreen(Routes.DELAY_REPAY_CLAIMS);

  // Unless the claim was opened from the list.
  await openApp(Routes.DELAY_REPAY_CLAIM_NAVIGATION, { screen: Routes.DELAY_REPAY_CLAIMS });
  await act(async () =>
    navigate(Routes.DELAY_REPAY_CLAIM_NAVIGATION, { screen: Routes.DELAY_REPAY_CLAIM_DETAILS }),
  );
  await tapClaims();
  await findAlert(question);
});

test('a message waits for a payment over the tabs, and then for its confirmation to be read', async () => {
  await openApp(Routes.DRC_FORM, { screen: Routes.DRC_CARDHOLDER_INFO });
  const release = holdScreen();
  await tapAlert();
  await waitForScreen(Routes.DRC_CARDHOLDER_INFO);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await act(async () =>
    navigate(Routes.DRC_FORM, { screen: Routes.DRC_ORDER_CONFIRMATION, initial: true }),
  );
  await act(async () => release());
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  await act(async () => navigate(Routes.PLAN));
  await waitForScreen(Routes.JOURNEY_ALERTS);
});

test('a message opens as soon as a payment has failed, over a form that it does not close', async () => {
  await openApp(Routes.DRC_FORM, { screen: Routes.DRC_CARDHOLDER_INFO });
  const release = holdScreen();
  await tapClaims();
  await waitForScreen(Routes.DRC_CARDHOLDER_INFO);
  await act(async () => release());
  await waitForScreen(Routes.DELAY_REPAY_CLAIMS);
});

test('what opens by itself takes nothing away that lies over the tabs', async () => {
  await openApp(Routes.MOBILITY_GUIDE);
  const open = jest.fn();
  await act(async () => openInFreeTabs(open));
  expect(open).not.toHaveBeenCalled();
  await act(async () => navigationReference.goBack());
  await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
});
