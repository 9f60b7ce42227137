/*
 * Opens the railcard screen for a signed-in customer with a test back end, and checks the photos,
 * names and dates on it as well as the blocking of screenshots. Each test picks a railcard by id
 * and may override single fields.
 */
import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { goBack } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import type { CustomerDRC } from '../railcardRecords';
import { getCustomerDRC } from '../requests';
import { DRCPresentation } from './DRCPresentation';

startBackend();

/**
 * The fixed `validUntil` keeps the expected dates independent of the stored railcard, and
 * `changes` comes last so that it wins. The cast hides an unknown id, which would open a railcard
 * with hardly any fields.
 */
const open = async (id: number, changes: Partial<CustomerDRC> = {}) => {
  const customer = await signIn('railcards@passenger.example');
  const railcard = (await getCustomerDRC(customer.id)).find((one) => one.id === id);
  await openScreen(Routes.DRC_PRESENTATION, DRCPresentation, {
    railcard: { ...railcard, validUntil: '2027-12-09 23:59:59', ...changes } as CustomerDRC,
  });
};

test('photos that the phone does not hold come from their addresses', async () => {
  await open(7102);
  await screen.findByRole('img', { name: 'Robin Railton' });
  await screen.findByRole('img', { name: 'Ada Archer' });
  expect(screen.getByText('2ND CARDHOLDER')).toBeTruthy();
  expect(screen.getByText('9 Dec 27')).toBeTruthy();
  // Appears because the tests run in an environment other than 'PROD'.
  expect(screen.getByText('SPECIMEN')).toBeTruthy();
});

test('a Saver tells its own end and that of its season tickets', async () => {
  await open(7103, { seasonTicketValidUntil: '2028-03-01 23:59:59', barcode: undefined });
  expect(screen.getByText('16-17 SAVER')).toBeTruthy();
  // Label and date are separate texts, so the date is sought in the parent that holds both.
  expect(screen.getByText(/^SEASON TICKETS/).parentElement?.textContent).toContain('1 Mar 28');
  expect(screen.getByText(/^16-17 SAVER IS/).parentElement?.textContent).toContain('9 Dec 27');
  expect(screen.queryByRole('button', { name: /barcode/ })).toBeNull();
});

test('what the back end leaves empty is left out in front of the inspector', async () => {
  const nothing = { info: null, primaryFirstName: null, seasonTicketValidUntil: null };
  await open(7103, nothing);
  // The match is exact, so a first name of null must not show up as text before the surname.
  expect(screen.getByText('Railton')).toBeTruthy();
  expect(screen.queryByText(/^SEASON TICKETS/)).toBeNull();
});

test('screenshots are blocked while the railcard is in front', async () => {
  // Drops calls recorded earlier, which would otherwise be counted in the exact lists below.
  forgetOutsideCalls();
  await open(7101);
  const getSteps = () => getOutsideCalls('screenCapture').map(({ operation }) => operation);
  expect(getSteps()).toEqual(['block']);
  await goBack();
  expect(getSteps()).toEqual(['block', 'allow']);
});
