import { waitFor } from '@testing-library/react';
import { StoredItem } from '@/config/storageKeys';
import { apiGateway } from '@/services/gateway/apiGateway';
import { type BackupCoupon, storeQorbBackupCoupons, updateBackupCoupons } from './backupCoupons';
import { delayedSendingQorbsEvents, readList } from './couponEvents';

const coupon = (id: number, ticketId: number, day: number): BackupCoupon => ({
  id,
  ticketId,
  customerId: 7,
  barcode: `barcode ${id}`,
  createdDate: `2026-07-0${day}T10:00:00`,
});
const kept = async () =>
  (await readList<BackupCoupon>(StoredItem.QORB_BACKUP_COUPONS)).map(({ id }) => id);

let put: jest.SpyInstance;
beforeEach(() => {
  localStorage.clear();
  put = jest.spyOn(apiGateway, 'put').mockResolvedValue({ data: {} } as never);
});
afterEach(() => jest.restoreAllMocks());

it('keeps the later coupons of tickets that have one', async () => {
  await storeQorbBackupCoupons([coupon(1, 1, 1), coupon(2, 2, 2)]);
  expect(await kept()).toEqual([1, 2]);
  await storeQorbBackupCoupons([coupon(3, 1, 2), coupon(4, 2, 2), coupon(5, 3, 9)]);
  expect(await kept()).toEqual([2, 3]);
});

it("stores the back end's coupons, and keeps the old ones when the request fails", async () => {
  const get = jest.spyOn(apiGateway, 'get').mockRejectedValueOnce(new Error('No answer'));
  await updateBackupCoupons(7);
  get.mockResolvedValue({
    data: [coupon(1, 1, 1), { ...coupon(2, 2, 1), expired: true }],
  } as never);
  await updateBackupCoupons(7);
  await updateBackupCoupons(7);
  expect(await kept()).toEqual([1]);
  expect(put).toHaveBeenCalledTimes(1);
});

it('sends each failed event again, once', async () => {
  put.mockRejectedValue(new Error('No answer'));
  await storeQorbBackupCoupons([coupon(1, 1, 1), coupon(2, 2, 1)]);
  await waitFor(async () => expect(await readList(StoredItem.QORBS_EVENTS)).toHaveLength(2));

  put.mockClear();
  put.mockResolvedValueOnce({ data: {} });
  await delayedSendingQorbsEvents();
  expect(put.mock.calls[0]).toEqual([
    '/qorbs/7/ticket/1/event',
    [expect.objectContaining({ couponId: 1, event: 'BackupCouponStored', customerId: 7 })],
  ]);
  expect(await readList(StoredItem.QORBS_EVENTS)).toEqual([
    expect.objectContaining({ couponId: 2 }),
  ]);
});
