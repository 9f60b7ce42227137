/*
 * Checks which backup coupons end up in storage and when the events about them reach the gateway.
 * Each test goes through the exported functions and then reads the stored coupons, the queued
 * events or the calls of the `put` spy. Storage outlives a single test, so it is cleared and
 * customer 7 is set again before each one.
 */
import { waitFor } from '@testing-library/react';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { apiGateway } from '@/services/gateway/apiGateway';
import {
  storeBackupCouponFromClosedState,
  storeQorbBackupCoupons,
  updateBackupCoupons,
} from './backupCoupons';
import type { CouponRecord } from './CouponRecord';
import { addEventToDelayedSending, delayedSendingQorbsEvents, queuedEvents } from './couponEvents';
import { backupCoupons } from './storedCoupons';

/**
 * `day` must be a single digit, since a 0 is put before it. It decides which of two coupons of the
 * same ticket is newer.
 */
const coupon = (id: number, ticketId: number, day: number): CouponRecord => ({
  id,
  ticketId,
  customerId: 7,
  barcode: `barcode ${id}`,
  createdDate: `2026-07-0${day}T10:00:00`,
});
const kept = async () => (await backupCoupons.read()).map(({ id }) => id);

let put: jest.SpyInstance;
// The customer is stored as text while the coupons carry a number, so the ownership check has to
// match 7 with '7'. Requests succeed unless a test makes them fail.
beforeEach(async () => {
  localStorage.clear();
  await secureStore.setItem(SecuredItem.CUSTOMER_ID, '7');
  put = jest.spyOn(apiGateway, 'put').mockResolvedValue({ data: {} } as never);
});
afterEach(() => jest.restoreAllMocks());

it('keeps the later coupons of tickets that have one', async () => {
  await storeQorbBackupCoupons([coupon(1, 1, 1), coupon(2, 2, 2)]);
  expect(await kept()).toEqual([1, 2]);
  // Coupon 3 is a day later than coupon 1 and replaces it. Coupon 4 is as old as coupon 2, and
  // equal is not newer. Coupon 5 has the latest date, but nothing is stored for ticket 3. Kept
  // coupons come before taken ones, hence 2, 3.
  await storeQorbBackupCoupons([coupon(3, 1, 2), coupon(4, 2, 2), coupon(5, 3, 9)]);
  expect(await kept()).toEqual([2, 3]);
});

it('takes no coupon of a customer who has gone', async () => {
  await storeQorbBackupCoupons([{ ...coupon(1, 1, 1), customerId: 8 }, coupon(2, 2, 1)]);
  expect(await kept()).toEqual([2]);
});

it("stores the back end's coupons, and keeps the old ones when the request fails", async () => {
  const get = jest.spyOn(apiGateway, 'get').mockRejectedValueOnce(new Error('No answer'));
  await updateBackupCoupons(7);
  get.mockResolvedValue({
    data: [coupon(1, 1, 1), { ...coupon(2, 2, 1), expired: true }],
  } as never);
  await updateBackupCoupons(7);
  // The same barcodes come back, so nothing is stored and no second event is sent.
  await updateBackupCoupons(7);
  expect(await kept()).toEqual([1]);
  expect(put).toHaveBeenCalledTimes(1);
});

it.each([
  ['BACK_UP_REFRESH', [1]],
  ['TICKET_REPLACEMENT', []],
  [undefined, []],
])('of a push message with the action %s, %p is stored', async (type, expected) => {
  const payload = JSON.stringify({ coupons: [coupon(1, 1, 1)] });
  // Without a type the action is broken JSON, which must neither throw nor store anything.
  const action = type ? JSON.stringify({ type, payload }) : '{';
  await storeBackupCouponFromClosedState({ data: { action } });
  expect(await kept()).toEqual(expected);
});

describe('without a connection, events wait', () => {
  const createdDate = '2026-07-01T10:00:00';
  const surfaced = { couponId: 1, event: 'PrimaryCouponSurfaced', createdDate } as const;
  const waiting = async () => (await queuedEvents.read()).map(({ event }) => event);

  it('and each is sent once', async () => {
    put.mockRejectedValue(new Error('No answer'));
    await storeQorbBackupCoupons([coupon(1, 1, 1), coupon(2, 2, 1)]);
    // Storing does not wait for its events to be sent, so the queue fills a little later.
    await waitFor(async () => expect(await waiting()).toHaveLength(2));

    // Clearing forgets the calls but keeps the rejecting answer: the first event gets through, the
    // second fails and stays queued.
    put.mockClear();
    put.mockResolvedValueOnce({ data: {} });
    await delayedSendingQorbsEvents();
    expect(put.mock.calls[0]).toEqual([
      '/qorbs/7/ticket/1/event',
      [expect.objectContaining({ couponId: 1, event: 'BackupCouponStored', customerId: 7 })],
    ]);
    expect(await queuedEvents.read()).toEqual([expect.objectContaining({ couponId: 2 })]);
  });

  it('but a repeated one is dropped, unlike two failures within a second', async () => {
    const failures = ['PrimaryCouponFailed', 'BackupCouponFailed'] as const;
    await addEventToDelayedSending([surfaced, surfaced], 1, 7);
    await addEventToDelayedSending(
      failures.map((event) => ({ event, createdDate })),
      1,
      7,
    );
    // Two runs at once must not send an event twice.
    await Promise.all([delayedSendingQorbsEvents(), delayedSendingQorbsEvents()]);
    expect(put.mock.calls.map(([, [{ event }]]) => event)).toEqual([surfaced.event, ...failures]);
    expect(await waiting()).toEqual([]);
  });

  it('also until their customer is signed in again', async () => {
    // Customer 8 owns the event while 7 is signed in.
    await addEventToDelayedSending([surfaced], 1, 8);
    await delayedSendingQorbsEvents();
    expect(put).not.toHaveBeenCalled();
    await secureStore.setItem(SecuredItem.CUSTOMER_ID, '8');
    await delayedSendingQorbsEvents();
    expect(await waiting()).toEqual([]);
  });

  it('and one that comes while others are sent stays', async () => {
    await addEventToDelayedSending([surfaced], 1, 7);
    // The second event is queued in the middle of a request, so removing the sent one must not
    // overwrite the queue with an older copy.
    put.mockImplementationOnce(async () => {
      await addEventToDelayedSending([{ ...surfaced, couponId: 2 }], 1, 7);
      return { data: {} };
    });
    await delayedSendingQorbsEvents();
    expect(await queuedEvents.read()).toEqual([expect.objectContaining({ couponId: 2 })]);
  });
});
