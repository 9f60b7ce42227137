import { act, renderHook, screen, waitFor, within } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { dispatch, store } from '@/store/handle';
import { developmentPassword } from '../../../../backend/world/readyCustomers';
import { toAssistanceFailure } from '../booking/assistanceFailure';
import {
  getCustomA11yProfile,
  getShouldUseA11yProfile,
  setShouldUseA11yProfile,
} from '../checkout/passengerAssistSlice';
import { CreateProfileConfirmation } from './CreateProfileConfirmation';
import { EditChoosePoints } from './edition/EditChoosePoints';
import { EditContactPreferences } from './edition/EditContactPreferences';
import { EditProfile } from './edition/EditProfile';
import { Profile } from './Profile';
import { useAccessibilityProfile } from './useAccessibilityProfile';
import { useEditA11yProfile } from './useProfileChanges';

const backend = startBackend();
const EMAIL = 'tickets@passenger.example';

test('a section is saved with the rest of the profile; a refusal shows and can be tried again', async () => {
  const { id } = await signIn(EMAIL);
  const before = backend.world.assistance.profileOf(id);
  await openScreen(Routes.EDIT_A11Y_PROFILE, EditProfile, undefined, {
    screens: { [Routes.EDIT_CONTACT_PREFERENCES]: EditContactPreferences },
  });
  await press('Edit Contact preferences');
  backend.faults.add({ method: 'PUT', path: /accessibility-profile/, status: 400, times: 1 });
  await press('Save contact preferences');
  await findAlert('Error');
  await press('OK');
  const reminder = screen.getByRole('radiogroup', { name: /reminded/ });
  await user.click(within(reminder).getByRole('radio', { name: 'yes' }));
  await press('Save contact preferences');
  await waitForScreen(Routes.EDIT_A11Y_PROFILE);
  expect(backend.world.assistance.profileOf(id)).toMatchObject({ ...before, pushNotify: true });
});

test.each([
  ['Edit Your details', 'Save customer details', () => screen.findByDisplayValue('Thomasina')],
  ['Edit Contact preferences', 'Save contact preferences', undefined],
])(
  'whose sign-in expires after "%s" logs in again and saves the same',
  async (edit, save, find) => {
    const { id } = await signIn(EMAIL);
    await openApp(Routes.PROFILE_EDITION_NAVIGATION);
    await press(edit);
    if (find) {
      await fillIn(/^Enter First Name/, 'Thomasina');
    }
    backend.world.tokens.expireSignIns();
    await press(save);
    await findAlert('Please log in again');
    await press('Log in');
    await fillIn(/^Enter email address/, EMAIL);
    await fillIn(/^Enter password/, developmentPassword);
    await press('Log in');
    await find?.();
    await press(save);
    await waitForScreen(Routes.EDIT_A11Y_PROFILE);
    expect(backend.world.assistance.profileOf(id)?.firstNames).toBe(find ? 'Thomasina' : 'Tom');
  },
);

test('two changes at once are both kept, also if the first one is slow', async () => {
  const { id } = await signIn(EMAIL);
  const { result } = renderHook(() => [useEditA11yProfile(), useEditA11yProfile()] as const, {
    wrapper: AppProviders,
  });
  backend.faults.add({ method: 'PUT', path: /accessibility-profile/, delayMs: 50, times: 1 });
  await act(async () => {
    const [first, second] = result.current;
    await Promise.all([
      first.editA11yProfile({ pushNotify: true }),
      second.editA11yProfile({ contactNumber: '020 7946 0000' }),
    ]);
  });
  expect(backend.world.assistance.profileOf(id)).toMatchObject({
    surname: 'Tickner',
    pushNotify: true,
    contactNumber: '020 7946 0000',
  });
});

test('a change without an answer is not called a failure', async () => {
  await signIn(EMAIL);
  await openScreen(Routes.EDIT_ASSISTANCE_POINTS, EditChoosePoints, {
    initialValues: { assistanceLocation: 'all_points' },
    onSavePress: () => Promise.reject(toAssistanceFailure(new Error())),
  });
  await press('Save assistance points');
  await screen.findByText(/may have been saved all the same/);
});

test('a profile changed without an answer is read again', async () => {
  await signIn(EMAIL);
  const { result } = renderHook(() => ({ ...useAccessibilityProfile(), ...useEditA11yProfile() }), {
    wrapper: AppProviders,
  });
  await waitFor(() => expect(result.current.profile?.town).toBe('Ashford'));
  backend.faults.add({
    method: 'PUT',
    path: /accessibility-profile/,
    loseAnswer: true,
    delayMs: 50,
  });
  await act(async () => {
    const change = result.current.editA11yProfile({ town: 'Lewes' });
    await waitFor(() => expect(backend.received(/^PUT/)).toHaveLength(1));
    backend.faults.add({ method: 'GET', path: /accessibility-profile/, drop: true, times: 1 });
    await expect(change).rejects.toThrow('network-fail');
  });
  await waitFor(() => expect(result.current.profile?.town).toBe('Lewes'));
});

test('a deletion counts although the profile cannot be read after it', async () => {
  const { id } = await signIn(EMAIL);
  await openScreen(Routes.A11Y_PROFILE, Profile, undefined, { below: [Routes.ASSISTED_TRAVEL] });
  await screen.findByText('Mr Tom Tickner');
  backend.faults.add({ method: 'GET', path: /accessibility-profile/, drop: true });
  await press('Delete accessibility profile');
  await press('Yes, delete');
  await waitForScreen(Routes.ASSISTED_TRAVEL);
  expect(backend.world.assistance.profileOf(id)).toBeUndefined();
});

test('a failed deletion is told to who has left the screen', async () => {
  await signIn(EMAIL);
  await openScreen(Routes.A11Y_PROFILE, Profile, undefined, { below: [Routes.ASSISTED_TRAVEL] });
  await screen.findByText('Mr Tom Tickner');
  backend.faults.add({
    method: 'DELETE',
    path: /accessibility-profile/,
    status: 400,
    delayMs: 300,
  });
  await press('Delete accessibility profile');
  await press('Yes, delete');
  await goBack();
  await waitForScreen(Routes.ASSISTED_TRAVEL);
  await findAlert('Your assistance details');
});

test('needs for one order are kept for it, and never sent', async () => {
  await signIn('new@passenger.example');
  const a11yProfile = { firstNames: 'Ann', isWheelchairUser: true };
  // As the checkout below does when the saved profile comes late.
  dispatch(setShouldUseA11yProfile(true));
  await openScreen(Routes.CREATE_A11Y_PROFILE_CONFIRMATION, CreateProfileConfirmation, {
    a11yProfile,
    isCustomProfile: true,
  });
  await press('Press to confirm your assistance details');
  await waitFor(() => expect(getCustomA11yProfile(store.getState())).toEqual(a11yProfile));
  await waitForScreen(Routes.PLAN_DELIVERY);
  expect(getShouldUseA11yProfile(store.getState())).toBe(false);
  expect(backend.received(/^POST .*accessibility-profile/)).toHaveLength(0);
});
