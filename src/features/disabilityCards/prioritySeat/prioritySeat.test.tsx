import { screen, waitFor, within } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { PrioritySeatCardReasons } from '@/config/disabilityCards';
import { Routes } from '@/config/routes';
import type { LondonClockDate } from '@/model/londonTime';
import { developmentPassword } from '../../../../backend/world/readyCustomers';
import { getPriorityCardNextRoute } from './getPriorityCardNextRoute';
import type { PrioritySeatApplication } from './PrioritySeatApplication';
import { PrioritySeatNavigation } from './PrioritySeatNavigation';

const backend = startBackend();
const { MEDICAL_CONDITION, OVER_AGE, PREGNANCY, TRAVELLING_WITH_INFANT } = PrioritySeatCardReasons;

test.each([
  [Routes.PRIORITY_SEAT_REASONS, [OVER_AGE], Routes.PRIORITY_SEAT_OVER_AGE],
  [
    Routes.PRIORITY_SEAT_REASONS,
    [TRAVELLING_WITH_INFANT, MEDICAL_CONDITION],
    Routes.PRIORITY_SEAT_MEDICAL_CONDITION,
  ],
  [
    Routes.PRIORITY_SEAT_MEDICAL_TEMPORARY,
    [MEDICAL_CONDITION, PREGNANCY],
    Routes.PRIORITY_SEAT_PREGNANCY,
  ],
  [
    Routes.PRIORITY_SEAT_PREGNANCY,
    [MEDICAL_CONDITION, OVER_AGE, PREGNANCY],
    Routes.PRIORITY_SEAT_UPLOAD_PHOTOS,
  ],
])('after %s, %p leads to %s', (step, reasons, next) => {
  expect(getPriorityCardNextRoute(step, reasons)).toBe(next);
});

const createFile = (name: string) => ({
  name,
  type: 'application/pdf',
  uri: `data:application/pdf;base64,${btoa(`%PDF ${name}`)}`,
});

const application: PrioritySeatApplication = {
  title: 'dr',
  firstNames: 'Ada',
  surname: 'Signal',
  email: 'ada@passenger.example',
  contactNumber: '01273 000000',
  addressLine1: '1 Station Road',
  addressLine2: '',
  town: 'Lewes',
  county: '',
  postCode: 'BN7 1AA',
  birthDate: new Date(1950, 2, 5) as LondonClockDate,
  files: [createFile('letter.pdf'), createFile('proof of my address.pdf'), createFile('photo.pdf')],
};

const openReasons = async () => {
  await signIn('tickets@passenger.example');
  await openScreen(Routes.PRIORITY_SEAT_NAVIGATION, PrioritySeatNavigation, {
    screen: Routes.PRIORITY_SEAT_REASONS,
    params: { customerDetails: application },
  });
};
const answer = async (question: RegExp, name: string) => {
  const group = await screen.findByRole('radiogroup', { name: question });
  await user.click(within(group).getByRole('radio', { name }));
};
const next = () => press('Next');

test('answers survive the way back, and only those of ticked reasons are sent', async () => {
  await openReasons();
  await press('I am over 65', 'checkbox');
  await press('I have a disability or medical condition', 'checkbox');
  await next();
  await press('Temporary', 'radio');
  await next();
  await press(/date/i, 'link');
  await press('Confirm');
  await next();
  await screen.findByText('When were you born?');
  await next();
  await screen.findByText('Please upload your photo and documents');
  await next();
  await answer(/for disabled people/, 'Yes');
  await answer(/other Kelvora services/, 'No');
  await next();
  await screen.findByText('Check all your details are correct');
  expect(screen.getByText('05/03/1950')).toBeTruthy();

  await press('Edit Why do you need a Priority Seat Card?');
  await press('I have a disability or medical condition', 'checkbox');
  await next();
  await next();
  await next();
  await next();
  await press('Submit');
  await screen.findByText('What happens next?');
  const [opened] = backend.world.cases.all;
  expect(opened?.details).toMatchObject({
    personalDetails: { title: 'Dr', firstName: 'Ada' },
    caseDetails: {
      cardType: 'kv-priority-seat-card',
      dateOfBirth: '05-03-1950',
      applicationReason: 'over-65',
      marketingForDisabled: true,
      marketingUpdates: false,
    },
  });
  expect(opened?.details).not.toHaveProperty('caseDetails.medicalCondition');
  expect(opened?.details).not.toHaveProperty('caseDetails.dateOfRecovery');
  await waitFor(() => expect(opened?.files).toHaveLength(3));

  await goBack();
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('without an answer the customer hears that the documents stayed behind', async () => {
  await signIn('tickets@passenger.example');
  await openScreen(Routes.PRIORITY_SEAT_NAVIGATION, PrioritySeatNavigation, {
    screen: Routes.PRIORITY_SEAT_CONFIRMATION,
    params: { customerDetails: { ...application, reasons: [OVER_AGE] } },
  });
  backend.faults.add({ path: /priority-card$/, loseAnswer: true, times: 1 });
  await press('Submit');
  expect((await findAlert('Error')).textContent).toContain('your files have not');
  await press('Send again');
  await screen.findByText('What happens next?');
  await waitFor(() => expect(backend.world.cases.all[1]?.files).toHaveLength(3));
});

test('whose sign-in expires at the last step comes back to it', async () => {
  await signIn('tickets@passenger.example');
  await openApp(Routes.PRIORITY_SEAT_NAVIGATION, {
    screen: Routes.PRIORITY_SEAT_REASONS,
    params: { customerDetails: application },
  });
  await press('I am over 65', 'checkbox');
  await next();
  await next();
  await next();
  await answer(/for disabled people/, 'Yes');
  await answer(/other Kelvora services/, 'No');
  await next();
  backend.world.tokens.expireSignIns();
  await press('Submit');
  await findAlert('Please log in again');
  await press('Log in');
  await fillIn(/^Enter email address/, 'tickets@passenger.example');
  await fillIn(/^Enter password/, developmentPassword);
  await press('Log in');
  await waitForScreen(Routes.PRIORITY_SEAT_CONFIRMATION);
  await press('Submit');
  await screen.findByText('What happens next?');
  await waitFor(() => expect(backend.world.cases.all[0]?.files).toHaveLength(3));
});

test('a guest who signs in comes back to the application', async () => {
  await openApp(Routes.MENU, { screen: Routes.PRIORITY_SEAT_WELCOME });
  await press('Apply for a Priority Seat Card');
  await press('Log in');
  await fillIn(/^Enter email address/, 'tickets@passenger.example');
  await fillIn(/^Enter password/, developmentPassword);
  await press('Log in');
  await screen.findByDisplayValue('Tickner');
  await waitForScreen(Routes.PRIORITY_SEAT_CUSTOMER_DETAILS);
  await goBack();
  await waitForScreen(Routes.PRIORITY_SEAT_WELCOME);
});
