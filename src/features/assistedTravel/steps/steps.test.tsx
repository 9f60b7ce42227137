import { screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import type { AssistStepParams } from '../assistanceParameters';
import { ContactPreferences } from './ContactPreferences';
import { CustomerDetails } from './CustomerDetails';
import { MobilityDetails } from './MobilityDetails';
import { Reason } from './Reason';
import type { AssistStepProps } from './useAssistStep';
import { WheelchairDetails } from './WheelchairDetails';

startBackend();

const open = (step: ComponentType<AssistStepProps>, params: AssistStepParams) =>
  openScreen(Routes.ASSIST_BOOKING_REASON, step, params, {
    screens: {
      [Routes.ASSIST_BOOKING_WHEELCHAIR]: WheelchairDetails,
      [Routes.ASSIST_BOOKING_RAMP]: MobilityDetails,
    },
  });
const isEnabled = (name: RegExp) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') !== 'true';

test('reasons of a saved profile stay when they are opened to be changed', async () => {
  await open(Reason, {
    mode: 'edit-booking',
    a11yProfile: {
      reasonForAssistance: [
        'Permanent Wheelchair User',
        'Visually Impaired',
        'Mobility Impaired - no ramp',
      ],
    },
  });
  await press('Next');
  await waitForScreen(Routes.ASSIST_BOOKING_WHEELCHAIR);
  await press('Next');
  await waitForScreen(Routes.ASSIST_BOOKING_RAMP);
  await press('yes', 'radio');
  expect(await waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION)).toMatchObject({
    a11yProfile: {
      reasonForAssistance: [
        'Visually Impaired',
        'Permanent Wheelchair User',
        'Mobility Impaired - ramp needed',
      ],
    },
  });
});

test('a box that is unticked takes its reason along, and one reason has to remain', async () => {
  await open(Reason, {
    mode: 'create-profile',
    isCustomProfile: true,
    a11yProfile: { reasonForAssistance: ['Permanent Wheelchair User'] },
  });
  await press('Wheelchair User', 'checkbox');
  expect(isEnabled(/^Next/)).toBe(false);
  await press('Other reason for assistance', 'checkbox');
  expect(isEnabled(/^Next/)).toBe(false);
  await press('Other reason for assistance', 'checkbox');
  await press('Older person', 'checkbox');
  await press('Next');
  expect(await waitForScreen(Routes.CREATE_A11Y_PROFILE_CONTACT)).toMatchObject({
    isCustomProfile: true,
    a11yProfile: { reasonForAssistance: ['Elderly'], isWheelchairUser: false },
  });
});

test('a booking keeps its own answer about the reminder', async () => {
  await signIn('tickets@passenger.example');
  await open(ContactPreferences, {
    mode: 'edit-booking',
    a11yProfile: { pushNotify: true, participateSurvey: 'no', participateImprovementSurvey: 'no' },
  });
  await press('Save');
  expect(await waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION)).toMatchObject({
    a11yProfile: { pushNotify: true },
  });
});

test('who has a saved profile is offered it, unless they declined', async () => {
  await signIn('tickets@passenger.example');
  await open(CustomerDetails, { mode: 'booking' });
  await waitForScreen(Routes.ASSIST_BOOKING_REUSE_PROFILE);
  await open(CustomerDetails, { mode: 'booking', dontUseA11yProfile: true });
  await screen.findByDisplayValue('Tickner');
  await waitForScreen(Routes.ASSIST_BOOKING_REASON);
});
