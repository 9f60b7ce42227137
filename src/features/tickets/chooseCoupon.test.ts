import { act, renderHook, waitFor } from '@testing-library/react';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { Config } from '@/config/Config';
import { QorbCouponType } from '@/config/qorbs';
import { ServiceTime } from '@/model/ServiceTime';
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import { qorbTicketsOf } from '../../../backend/world/orders/qorbTickets';
import type { CouponRecord } from './CouponRecord';
import { getCouponByTicketId } from './chooseCoupon';
import { queuedEvents } from './couponEvents';
import {
  generateNewBackupCouponByTicketId,
  generateNewPrimaryCouponByTicketId,
  getQorbImageFromLocalStorage,
  storeQorbImage,
} from './couponKeeping';
import { backupCoupons, primaryCoupons } from './storedCoupons';
import { setBackupCouponsForTicketIdSurfacedDate } from './ticketsSlice';
import { useQorbsCoupons } from './useQorbsCoupons';

const backend = startBackend();
const CUSTOMER = 100002;
const HOUR = 60 * 60 * 1000;

const inHours = (hours: number) =>
  ServiceTime.fromTimestamp(Date.now() + hours * HOUR).formatISOForAPI();

const getTicketId = () => {
  const [qorb] = qorbTicketsOf(backend.world.orders.boughtBy(CUSTOMER));
  return qorb?.ticket.id ?? 0;
};

const makeCoupon = (type: QorbCouponType, validForHours: number): CouponRecord => ({
  id: `stored ${type}`,
  type,
  // Tickets have numbers for ids, and their coupons may name them as texts.
  ticketId: `${getTicketId()}`,
  customerId: CUSTOMER,
  createdDate: inHours(-1),
  validTo: inHours(validForHours),
});

interface Stored {
  /** For how many hours the coupons are still valid. */
  readonly primary?: number;
  readonly backup?: number;
  /** How many hours ago a backup coupon was shown. */
  readonly shown?: number;
}

const keep = async ({ primary, backup, shown }: Stored) => {
  await primaryCoupons.change(() => (primary ? [makeCoupon(QorbCouponType.PRIMARY, primary)] : []));
  await backupCoupons.change(() => (backup ? [makeCoupon(QorbCouponType.BACKUP, backup)] : []));
  if (shown) {
    dispatch(setBackupCouponsForTicketIdSurfacedDate(`${getTicketId()}`, inHours(-shown)));
  }
};

const getShownDate = () =>
  store.getState().tickets.backupCouponsForTicketIdSurfacedDates[getTicketId()];

/** The coupons that were asked for, in order. */
const getRequests = () =>
  backend.received(/^POST .*coupons/).map(({ path }) => path.slice(path.lastIndexOf('/') + 1));

const choose = () => getCouponByTicketId(getTicketId());

beforeEach(() => {
  jest.replaceProperty(Config, 'qorbCouponGenerateTimeout', 500);
});

const answers = {
  'at once': {},
  late: { delayMs: 1500 },
  never: { drop: true },
};

test.each<[Stored, keyof typeof answers, string | undefined, string[]]>([
  [{ primary: 1, backup: 1 }, 'never', 'stored primary', []],
  [{ primary: 1 }, 'late', 'stored primary', ['backup']],
  [{ primary: -1, backup: 1 }, 'at once', 'primary', ['primary']],
  [{ backup: 1 }, 'never', 'stored backup', ['primary']],
  [{ backup: 1 }, 'late', 'stored backup', ['primary']],
  [{ backup: 1, shown: 2 }, 'at once', 'stored backup', []],
  [{ backup: 1, shown: 4 }, 'at once', 'primary', ['backup', 'primary']],
  [{ backup: 1, shown: 4 }, 'late', 'stored backup', ['backup']],
  [{ backup: -1 }, 'at once', 'primary', ['backup', 'primary']],
  [{}, 'never', undefined, ['backup', 'primary']],
])(
  'with %j on the phone and a back end that answers %s, %s is shown',
  async (stored, answer, expected, requests) => {
    await signIn('tickets@passenger.example');
    await keep(stored);
    backend.faults.add({ path: /coupons/, ...answers[answer] });
    const coupon = await choose();
    expect(coupon?.id.toString().replace(/-.*/, '')).toBe(expected);
    await waitFor(() => expect(getRequests()).toEqual(requests));
  },
);

test('a primary coupon that comes too late serves the next showing', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ path: /primary$/, delayMs: 1000 });
  backend.faults.add({ path: /backup$/, status: 500 });
  expect(await choose()).toBeUndefined();
  await waitFor(async () => expect(await primaryCoupons.read()).toHaveLength(1));
  expect(await choose()).toMatchObject({ type: 'primary' });
});

test('a backup coupon counts as shown until the next one is stored', async () => {
  await signIn('tickets@passenger.example');
  await keep({ backup: 1 });
  backend.faults.add({ path: /primary$/, drop: true });
  await choose();
  expect(getShownDate()).toBeTruthy();
  await generateNewBackupCouponByTicketId(getTicketId());
  expect(getShownDate()).toBe('');
  expect(await backupCoupons.read()).toHaveLength(1);
});

test('failures are reported later, and a guest asks for nothing', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ path: /^\/qorbs/, drop: true });
  await choose();
  const getFailures = async () =>
    (await queuedEvents.read()).map(({ event }) => event).filter((event) => /Failed$/.test(event));
  await waitFor(async () =>
    expect((await getFailures()).sort()).toEqual(['BackupCouponFailed', 'PrimaryCouponFailed']),
  );
  await dispatch(logout());
  const before = getRequests().length;
  expect(await choose()).toBeUndefined();
  expect(getRequests()).toHaveLength(before);
  expect(await getFailures()).toHaveLength(2);
});

test('a coupon that comes after the sign-out is not kept', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ path: /coupons/, delayMs: 200 });
  const asked = [
    generateNewBackupCouponByTicketId(getTicketId()),
    generateNewPrimaryCouponByTicketId(getTicketId()),
  ];
  await dispatch(logout());
  await Promise.all(asked);
  expect(await primaryCoupons.read()).toEqual([]);
  expect(await backupCoupons.read()).toEqual([]);
});

test("the holder's photo is kept for the time without a connection", async () => {
  await signIn('tickets@passenger.example');
  const photo = await storeQorbImage();
  expect(photo).toMatch(/^data:image\/png;base64,/);
  backend.faults.add({ path: /image$/, drop: true });
  expect(await storeQorbImage()).toBe('');
  expect(await getQorbImageFromLocalStorage()).toBe(photo);
});

test('the screen learns that the back end is being asked', async () => {
  await signIn('tickets@passenger.example');
  const { result } = renderHook(useQorbsCoupons);
  let asked: Promise<unknown> | undefined;
  act(() => {
    asked = result.current.getCouponByTicketId(getTicketId());
  });
  expect(result.current.isLoading).toBe(true);
  await act(async () => void (await asked));
  expect(result.current.isLoading).toBe(false);
});
