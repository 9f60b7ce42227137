import { act, screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getDeviceUniqueId } from '@/platform/installation';
import { dispatch, store } from '@/store/handle';
import { setCustomerDRCs, setDocumentInfo, setRailcardToRenewInfo } from '../digitalRailcardsSlice';
import { noOrder } from '../railcardOrder';
import { getCustomerDRC } from '../requests';
import { DRCMain } from './DRCMain';

const backend = startBackend();
const CUSTOMER = 'railcards@passenger.example';

const open = (params?: object) => openScreen(Routes.DRC_MAIN, DRCMain, params);
const inCard = async (id: number) => within(await screen.findByTestId(`DRC_PREVIEW_${id}`));
const pressIn = async (id: number, name: string, role = 'button') =>
  user.click(await (await inCard(id)).findByRole(role, { name }));
const getOrder = () => store.getState().digitalRailcards.orderDRCDetails;

test('each state offers its own ways', async () => {
  await signIn(CUSTOMER);
  await open();
  const offers = async (id: number) =>
    (await inCard(id)).getAllByRole('button').map((button) => button.getAttribute('aria-label'));
  const details = 'Tap to get more railcard details';
  expect(await offers(7101)).toEqual([details, 'View Railcard']);
  expect(await offers(7102)).toEqual([details, 'View Railcard']);
  expect(await offers(7104)).toEqual([details, 'Renew now']);
  expect(await offers(7105)).toEqual([details, 'Contact us']);
  expect(screen.queryByTestId('DRC_PREVIEW_7106')).toBeNull();
  expect(screen.queryByTestId('NO_DRC_PROMO')).toBeNull();
});

test('what the back end leaves empty takes no railcard away', async () => {
  await signIn(CUSTOMER);
  const nothing = { info: null, primaryFirstName: null, seasonTicketValidUntil: null };
  const saver = backend.world.digitalRailcards.byId(7103);
  Object.assign(saver ?? {}, nothing, { state: 'Expired' });
  await open();
  const card = await inCard(7103);
  card.getByText('Railton');
  expect(card.queryByRole('button', { name: 'View Railcard' })).toBeNull();
  await pressIn(7103, 'Tap to get more railcard details');
  await screen.findByRole('dialog', { name: '16-17 Saver Railcard' });
});

test('without an answer nobody is told to have no railcard', async () => {
  await signIn(CUSTOMER);
  backend.faults.add({ path: /railcards$/, status: 500 });
  await open();
  await screen.findByText('Something went wrong');
  expect(screen.queryByTestId('NO_DRC_PROMO')).toBeNull();
  backend.faults.clear();
  await press('Try again');
  await screen.findByTestId('DRC_PREVIEW_7101');
});

test('a railcard takes the free place; the answer may be lost', async () => {
  await signIn(CUSTOMER);
  await open();
  backend.faults.add({ path: /device$/, loseAnswer: true });
  await pressIn(7101, 'View Railcard');
  expect(await waitForScreen(Routes.DRC_PRESENTATION)).toMatchObject({ railcard: { id: 7101 } });
  expect(backend.world.digitalRailcards.byId(7101)).toMatchObject({
    device1: { id: 'other-phone' },
    device2: { id: await getDeviceUniqueId() },
  });
});

test('a railcard leaves a phone its place that has taken it since the list was read', async () => {
  await signIn(CUSTOMER);
  await open();
  await inCard(7103);
  const device1 = { id: 'tablet', name: 'Tablet', addedDate: '2026-07-01' };
  Object.assign(backend.world.digitalRailcards.byId(7103) ?? {}, { device1 });
  await pressIn(7103, 'View Railcard');
  await waitForScreen(Routes.DRC_PRESENTATION);
  expect(backend.world.digitalRailcards.byId(7103)).toMatchObject({
    device1,
    device2: { id: await getDeviceUniqueId() },
  });
});

test('asked for from another screen, a railcard on two devices lets one be replaced', async () => {
  await signIn(CUSTOMER);
  await open({ assignToDeviceRailcardId: 7102 });
  await screen.findByText('Device 2: Tablet');
  await user.click(screen.getByTestId('REPLACE_DEVICE_2_BTN'));
  await waitFor(() => expect(screen.queryByText(/^Device 2/)).toBeNull());
  await (await inCard(7102)).findByRole('button', { name: 'Renew now' });
  expect(await waitForScreen(Routes.DRC_MAIN)).toEqual({ assignToDeviceRailcardId: 0 });
});

test('the heart changes when the list says so; a refusal ends the waiting', async () => {
  await signIn(CUSTOMER);
  await open();
  backend.faults.add({ path: /favourite$/, status: 400, times: 1 });
  await pressIn(7103, 'Favourite railcard', 'checkbox');
  await findAlert('Error');
  await press('OK');
  await pressIn(7103, 'Favourite railcard', 'checkbox');
  const isFavourite = async (id: number) =>
    (await inCard(id)).queryByRole('checkbox', { checked: true }) !== null;
  await waitFor(async () => expect(await isFavourite(7103)).toBe(true));
  expect(await isFavourite(7101)).toBe(false);
});

test('a renewal brings along what the back end knows, the document only where it counts', async () => {
  const { id } = await signIn(CUSTOMER);
  // As after a restart: without the number of the document.
  const kept = (await getCustomerDRC(id)).map(({ documentNumber, ...railcard }) => railcard);
  act(() => dispatch(setCustomerDRCs(kept)));
  const earlier = { ...noOrder, railcard: noOrder.selectedRailcard, oldRenewalNotification: true };
  act(() => dispatch(setRailcardToRenewInfo(earlier)));
  act(() => dispatch(setDocumentInfo({ documentType: 'Passport', documentNumber: 'child' })));
  await open();
  Object.assign(backend.world.digitalRailcards.byId(7104) ?? {}, {
    sendRenewalNotification: false,
  });
  await pressIn(7104, 'Renew now');
  await waitForScreen(Routes.DRC_PHOTO);
  expect(getOrder()).toMatchObject({
    isRenewing: true,
    oldRailcardId: '7104',
    oldRenewalNotification: false,
    selectedRailcard: { railcardCode: 'FAM', oneYearPrice: 3500 },
    cardholderInfo: { primaryLastName: 'Railton', secondaryFirstName: 'Ada' },
    document: { documentNumber: '123456789' },
  });
});
