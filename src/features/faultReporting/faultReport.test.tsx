import { screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { FaultCategory, FaultLocation } from '@/config/faultReporting';
import { Routes } from '@/config/routes';
import { readUploads } from '@/services/files/uploadRecords';
import { createFaultReportForm, type FaultReportForm } from './FaultReportForm';
import { ReportFaultNavigation } from './ReportFaultNavigation';

const backend = startBackend();

const photo = { name: 'a.png', type: 'image/png', uri: `data:image/png;base64,${btoa('\x89PNG')}` };
const contactDetails = {
  ...createFaultReportForm().contactDetails,
  title: 'Dr',
  firstName: 'Ada',
  lastName: 'Signal',
  email: 'ada@passenger.example',
};
const faultReport: FaultReportForm = {
  ...createFaultReportForm(),
  stationName: 'Tonbridge',
  stationCrs: 'TON',
  location: FaultLocation.PLATFORM,
  departureStation: 'Tonbridge',
  arrivalStation: 'Sevenoaks',
  origin: 'Hastings',
  destination: 'London Charing Cross',
  scheduledDepartureDate: '2024-03-01',
  scheduledDepartureTime: '08:15',
  faultDescription: 'The lift does not move, and its door stays open.',
  contactDetails,
};

const open = (step: Routes, params: object = {}) =>
  openScreen(Routes.REPORT_FAULT_NAVIGATION, ReportFaultNavigation, {
    screen: step,
    initial: false,
    params: { category: FaultCategory.STATION, faultReport, ...params },
  });
const openReview = (category: FaultCategory, changes?: Partial<FaultReportForm>) =>
  open(Routes.REPORT_FAULT_REVIEW, { category, faultReport: { ...faultReport, ...changes } });
const submit = () => press('Submit fault report');
const arrow = () => press('Navigate back');
const enter = async (text: string, name?: RegExp) => {
  const field = await screen.findByRole('textbox', { name });
  await user.clear(field);
  await user.type(field, text);
};

/** On the review, not in the field of an earlier step. */
const findAnswer = (text: string) => screen.findByText(text, { ignore: 'textarea' });

const { faultDescription } = faultReport;
const { contactNumber, ...details } = contactDetails;

test.each<[FaultCategory, Partial<FaultReportForm>, object]>([
  [
    'train',
    {},
    {
      origin: 'Tonbridge',
      destination: 'Sevenoaks',
      scheduledDepartureDate: '2024-03-01',
      scheduledDepartureTime: '08:15',
    },
  ],
  ['train', { coachNumber: '61234' }, { coachNumber: '61234' }],
  ['station', {}, { stationName: 'Tonbridge', location: 'platform' }],
  ['station', { platformNumber: '2A' }, { platformNumber: '2A' }],
  ['other', {}, {}],
])('a fault of the category "%s" with %p', async (category, changes, expected) => {
  await openReview(category, changes);
  await submit();
  await waitForScreen(Routes.REPORT_FAULT_CONFIRMATION);
  const [sent] = backend.world.cases.all;
  expect(sent?.details).toMatchObject({ faultDescription, contactDetails: details, ...expected });
  const empty = Object.values(sent?.details as object).filter((value) => value === '');
  expect(empty).toEqual([]);
  await goBack();
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('photos follow the report, and one without a case is not lost without a word', async () => {
  await openReview('other', { files: [photo, { ...photo, name: 'b.png' }] });
  await submit();
  await waitFor(() => expect(backend.world.cases.all[0]?.files).toHaveLength(2));
  backend.faults.add({ path: '/fault-report/other', body: { result: { webformResult: {} } } });
  await openReview('other', { files: [photo] });
  await submit();
  await waitForScreen(Routes.REPORT_FAULT_CONFIRMATION);
  await waitFor(async () => expect(await readUploads()).toMatchObject([{ state: 'lost' }]));
  expect(backend.received(/upload-attachment/)).toHaveLength(2);
});

test('after an answer that says nothing the customer decides whether to send it again', async () => {
  backend.faults.add({ path: '/fault-report/other', body: {}, times: 1 });
  await openReview('other');
  await submit();
  const { textContent } = await findAlert('Error');
  expect(textContent).toContain('There was an error with the network');
  await press('Not now');
  await submit();
  await findAlert('Send it again?');
  expect(backend.received('POST /fault-report/other')).toHaveLength(1);
});

test('who closes the form while it is sent hears that it has failed, and can send it again', async () => {
  await openReview('other');
  backend.faults.add({ path: '/fault-report/other', status: 400, delayMs: 800, times: 1 });
  await submit();
  await press('Close form');
  await press('Yes, close the form');
  await waitForScreen(Routes.FAULT_REPORTING);
  await findAlert('There was a problem with the form that you closed');
  await press('Send again');
  await findAlert('The form that you closed has been sent');
  expect(backend.world.cases.all).toHaveLength(1);
});

test('an edit comes back to the review whether it is saved or not', async () => {
  const edited = 'Something else is wrong.';
  await openReview('other');
  for (const back of [arrow, goBack]) {
    await press('Edit Description');
    await screen.findByDisplayValue(faultDescription);
    await enter(edited);
    await back();
    await findAnswer(faultDescription);
  }
  await press('Edit Description');
  await enter(edited);
  await press('Save description of the fault');
  await findAnswer(edited);
  await arrow();
  await screen.findByDisplayValue(edited);
  await arrow();
  await findAnswer(edited);
  expect(screen.getByText('ada@passenger.example')).toBeTruthy();
});

test('another station asks for the place again, and drops the platform', async () => {
  await openReview('station', { platformNumber: '2A' });
  await press('Edit Station details');
  await enter('Sevenoaks');
  await press(/^Sevenoaks/);
  await press('Stairs');
  await screen.findByText('Sevenoaks');
  expect(screen.queryByText('2A')).toBeNull();
  await submit();
  await waitForScreen(Routes.REPORT_FAULT_CONFIRMATION);
  expect(backend.world.cases.all[0]?.details).toMatchObject({
    stationName: 'Sevenoaks',
    location: 'stairs',
  });
});

test('another category leads through all its steps, with the answers that they share', async () => {
  await openReview('train');
  await press('Edit Where the fault is');
  await arrow();
  await screen.findByText('On a train');
  await press('Edit Where the fault is');
  await press('Report a fault at a station');
  await waitForScreen(Routes.REPORT_FAULT_STATION);
  await arrow();
  await waitForScreen(Routes.REPORT_FAULT_CATEGORY);
  await arrow();
  await screen.findByText('On a train');
  await arrow();
  await press('Report a fault somewhere else');
  await screen.findByDisplayValue(faultDescription);
  await press(/^Next/);
  await press(/^Next/);
  await screen.findByDisplayValue('Signal');
  await press(/^Next/);
  await screen.findByText('Somewhere else');
  await submit();
  await waitFor(() => expect(backend.received('POST /fault-report/other')).toHaveLength(1));
});

test('a station that others look after', async () => {
  await open(Routes.REPORT_FAULT_STATION);
  await enter('London Bridge');
  await press(/^London Bridge/);
  const alert = await findAlert('London Bridge');
  expect(alert.textContent).toContain(
    'Kelvora don’t manage this station, please contact Network Rail',
  );
  await press('OK');
  expect(await waitForScreen(Routes.REPORT_FAULT_STATION)).toBeTruthy();
});

test('places that cannot be read', async () => {
  backend.faults.add({ path: '/fault-report/locations/TON', body: {} });
  await open(Routes.REPORT_FAULT_LOCATION);
  await screen.findByText(/couldn't fetch locations/);
});

test('a coach number is a number', async () => {
  await open(Routes.REPORT_FAULT_COACH, { category: FaultCategory.TRAIN });
  const field = await screen.findByRole('textbox');
  await user.type(field, '6a1,2345');
  expect(field).toHaveProperty('value', '61234');
});

test('a guest learns what is missing, and has less to enter after signing in', async () => {
  await open(Routes.REPORT_FAULT_CONTACT, { faultReport: createFaultReportForm() });
  await enter('X', /Surname/);
  await press('Next');
  const alert = await findAlert('Invalid information');
  expect(alert.textContent).toContain('Title, First Name, Surname, Email');
  await press('OK');
  await screen.findByText('Must be 2 or more characters long');
  await press('Tap to log in');
  expect(await waitForScreen(Routes.LOGIN)).toMatchObject({
    redirectData: [Routes.REPORT_FAULT_NAVIGATION, { screen: Routes.REPORT_FAULT_CONTACT }],
  });
  await goBack();
  await signIn('tickets@passenger.example');
  await screen.findByDisplayValue('Tickner');
  expect(screen.queryByRole('button', { name: 'Tap to log in' })).toBeNull();
});

const chooseStation = async (field: RegExp, name: string) => {
  await press(field, 'link');
  const page = within(await screen.findByRole('dialog'));
  await user.type(await page.findByRole('textbox'), name);
  await user.click(await page.findByRole('button', { name: new RegExp(`^${name}`) }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};

const chooseTrain = async () => {
  const [train] = await screen.findAllByRole('radio');
  await user.click(train as HTMLElement);
};

test('a train counts only for the journey for which it was chosen', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-07-01T09:00:00Z'));
  await open(Routes.REPORT_FAULT_JOURNEY, { category: FaultCategory.TRAIN });
  await chooseStation(/departure station/i, 'Tonbridge');
  await chooseStation(/arrival station/i, 'Tonbridge');
  await screen.findByText('Departing and arrival stations cannot be the same.');
  await chooseStation(/arrival station/i, 'Sevenoaks');
  await press(/Departure date/i, 'link');
  await press('Confirm');
  await press(/Departure time/i, 'link');
  await press('Confirm');
  await chooseTrain();
  const next = screen.getByRole('button', { name: /^Next/ });
  expect(next).toHaveProperty('disabled', false);
  await chooseStation(/arrival station/i, 'Hastings');
  expect(next).toHaveProperty('disabled', true);
  await waitFor(() => expect(backend.received('GET /fault-report/journeys')).toHaveLength(2));

  // Another one, chosen at the review, takes the place of the first in its question, too.
  await chooseTrain();
  const steps = ['COACH', 'DESCRIPTION', 'PHOTO', 'CONTACT', 'REVIEW'] as const;
  for (const step of steps) {
    await press(/^Next/);
    await waitForScreen(Routes[`REPORT_FAULT_${step}`]);
  }
  await press(/^Edit Train/);
  await chooseStation(/arrival station/i, 'Sevenoaks');
  await chooseTrain();
  await press(/^Save/);
  await waitForScreen(Routes.REPORT_FAULT_REVIEW);
  for (const _step of steps) {
    await goBack();
  }
  await waitForScreen(Routes.REPORT_FAULT_JOURNEY);
  await screen.findByRole('link', { name: /^Sevenoaks/ });
});
