import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { StoredItem } from '@/config/storageKeys';
import * as appState from '@/platform/appState';
import { getDeviceUniqueId } from '@/platform/installation';
import { plainStore } from '@/platform/storage/plainStore';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import { dispatch } from '@/store/handle';
import { setQorbs } from '../ticketsSlice';
import { CouponPresentation } from './CouponPresentation';

const backend = startBackend();

const ticket = {
  id: 31,
  origin: { name: 'Tonbridge', crs: 'TON' },
  destination: { name: 'London Terminals', crs: '', nlc: '1072' },
  firstName: 'Tom',
  lastName: 'Tickner',
  isAdult: true,
};
const coupon = {
  id: 'backup-31',
  ticketId: 31,
  customerId: 0,
  type: 'backup',
  barcode: 'KVQ00000031/7DS',
  utn: 'KVQ00000031',
  createdDate: '2026-07-01T08:00:00',
  validTo: '2099-07-08T04:29:00',
};

const open = async () => {
  await openScreen(Routes.QORB_COUPON_PRESENTATION, CouponPresentation, {
    ticket,
    ticketTypeName: 'Weekly Season',
  });
  await screen.findByText(coupon.utn);
};

const readEvents = async () =>
  JSON.parse((await plainStore.getItem(StoredItem.QORBS_EVENTS)) ?? '[]');

beforeEach(async () => {
  forgetOutsideCalls();
  localStorage.clear();
  const { id: customerId } = await signIn('tickets@passenger.example');
  await plainStore.setItem(
    StoredItem.QORB_BACKUP_COUPONS,
    JSON.stringify([{ ...coupon, customerId }]),
  );
  backend.faults.add({ path: /^\/qorbs\//, drop: true });
});

test('a stored coupon is shown without a connection, and reported later', async () => {
  await plainStore.setItem(StoredItem.QORB_IMAGE, 'data:image/png;base64,AA==');
  await open();
  await waitFor(() => expect(document.querySelector('img[src^="data:"]')).not.toBeNull());
  expect(screen.getByText('RAILCARD -')).toBeTruthy();
  expect(screen.getByText('LON')).toBeTruthy();
  expect(getOutsideCalls('screenCapture').map(({ operation }) => operation)).toEqual(['block']);
  await waitFor(async () =>
    expect(await readEvents()).toContainEqual(
      expect.objectContaining({ event: 'BackupCouponSurfaced', couponId: 'backup-31' }),
    ),
  );
  await press('Tap to close coupon.');
  await waitForScreen(Routes.TABS_NAVIGATION);
  expect(getOutsideCalls('screenCapture').at(-1)?.operation).toBe('allow');
});

const returnToApp = (listen: jest.SpyInstance<unknown, [() => void]>) =>
  act(() => {
    for (const [listener] of listen.mock.calls) {
      listener();
    }
  });

test('a customer who returns to the app sees the coupon that is valid by then', async () => {
  const listen = jest.spyOn(appState, 'onReturnToForeground');
  await open();
  const [stored] = JSON.parse((await plainStore.getItem(StoredItem.QORB_BACKUP_COUPONS)) ?? '[]');
  const next = { ...stored, id: 'next', utn: 'KVQ00000032' };
  await plainStore.setItem(StoredItem.QORB_BACKUP_COUPONS, JSON.stringify([next]));
  returnToApp(listen);
  await screen.findByText(next.utn);
});

const refresh = async (answer: { status?: number; body?: unknown; drop?: boolean }) => {
  backend.faults.add({ method: 'GET', path: /\/tickets$/, ...answer });
  await press(/^Problem scanning in/);
};

test.each([
  ['no connection', { drop: true }, /^Unfortunately there was a network error/],
  ['a failure', { status: 503 }, 'Error'],
  ['a list without the ticket', { body: [] }, 'Error'],
])('%s leaves the coupon on show', async (_, answer, title) => {
  await open();
  await refresh(answer);
  await findAlert(title);
  await press('OK');
  expect(screen.getByText(coupon.utn)).toBeTruthy();
});

test('a ticket on another phone closes', async () => {
  await open();
  await refresh({ body: [{ ...ticket, assignedDeviceId: 'another' }] });
  await findAlert('This ticket assigned to another device!');
  await press('OK');
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test.each([
  ['refreshed', 'refunded', 'refunded'],
  ['looked at again', 'refunded', 'refunded'],
  ['refreshed', 'replaced', 'replaced'],
  ['refreshed', 'changeovered', 'changed'],
])('once %s, a ticket that is %s by now closes', async (how, status, word) => {
  const listen = jest.spyOn(appState, 'onReturnToForeground');
  await open();
  const body = [{ ...ticket, status, assignedDeviceId: await getDeviceUniqueId() }];
  if (how === 'refreshed') {
    await refresh({ body });
  } else {
    backend.faults.add({ method: 'GET', path: /\/tickets$/, body });
    returnToApp(listen);
  }
  await findAlert(`This ticket has been ${word}`);
  await press('OK');
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('a pass that has ended closes on return, but not one that a late list lacks', async () => {
  const listen = jest.spyOn(appState, 'onReturnToForeground');
  const pass = { ...ticket, isFlexi: true, flexiValidToDate: '2099-07-08T04:29:00' };
  dispatch(setQorbs([pass]));
  await open();
  act(() => void dispatch(setQorbs([ticket])));
  returnToApp(listen);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2099-07-08T08:00:00Z'));
  returnToApp(listen);
  await screen.findByText(/Your flexi pass has expired!/);
  await press('OK');
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('a ticket on this phone gets a new coupon', async () => {
  await open();
  backend.faults.add({
    path: /\/coupons\/31\/primary$/,
    body: { ...coupon, id: 'new', type: 'primary', utn: 'KVQ99999999' },
  });
  await refresh({ body: [{ ...ticket, assignedDeviceId: await getDeviceUniqueId() }] });
  await screen.findByText('KVQ99999999');
});
