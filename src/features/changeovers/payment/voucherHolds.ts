import { Voucher } from '@/features/payment/vouchers/Voucher';
import { holdVouchers, releaseVouchers } from '@/features/paymentAttempt/voucherHolds';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';

type Id = number | string;

const getPath = (changeoverId: Id) =>
  `/changeover/${toPathSegment(changeoverId)}/vouchers/pre-auth`;

/** Releases all eVouchers held for the changeover. */
export const deletePreAuthChangeoverVouchers = ({ changeoverId }: { changeoverId: Id }) =>
  releaseVouchers({ kind: 'changeover', id: `${changeoverId}` }, () =>
    apiGateway.delete(getPath(changeoverId)),
  );

interface ChangeoverVouchers {
  readonly changeoverId: Id;
  readonly vouchers: readonly Voucher[];
  /** What the eVouchers pay, in pence. */
  readonly vouchersAmount: number;
}

/** Holds eVouchers for a part of the changeover's price, in place of those held before. */
export const deleteAndPostChangeoverVouchers = async ({
  changeoverId,
  vouchers,
  vouchersAmount,
}: ChangeoverVouchers) => {
  await deletePreAuthChangeoverVouchers({ changeoverId });
  const customerId = getCustomerId(store.getState());
  await holdVouchers({ kind: 'changeover', id: `${changeoverId}`, customerId }, () =>
    apiGateway.post(
      getPath(changeoverId),
      Voucher.getPreAuthChangeoverVouchers(vouchers, vouchersAmount),
    ),
  );
};
