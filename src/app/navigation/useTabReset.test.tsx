import { act, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';

startBackend();

test.each([
  Routes.REPORT_FAULT_NAVIGATION,
  Routes.ASSIST_BOOKING_NAVIGATION,
  Routes.ASSIST_BOOKING_EDITION_NAVIGATION,
  Routes.PROFILE_CREATION_NAVIGATION,
  Routes.PROFILE_EDITION_NAVIGATION,
  Routes.CREATE_ALERT_NAVIGATION,
  Routes.DRC_FORM,
])('%s waits for the customer whose sign-in has expired, and for nobody else', async (form) => {
  await signIn('tickets@passenger.example');
  await openApp(form);
  const getNames = () => navigationReference.getRootState()?.routes.map(({ name }) => name);
  await act(async () => dispatch(resetSessionState({ isRefreshTokenExpired: true })));
  expect(getNames()).toEqual([Routes.TABS_NAVIGATION, form]);
  await act(() => signIn('claims@passenger.example'));
  await waitFor(() => expect(getNames()).toEqual([Routes.TABS_NAVIGATION]));
});
