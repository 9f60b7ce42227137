import { Voucher } from '@/features/payment/Voucher';
import { afterVoucherChanges } from '@/features/payment/voucherTurns';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

type Id = number | string;

const getPath = (changeoverId: Id) =>
  `/changeover/${toPathSegment(changeoverId)}/vouchers/pre-auth`;

/** Releases all eVouchers held for the changeover. */
export const deletePreAuthChangeoverVouchers = async ({ changeoverId }: { changeoverId: Id }) => {
  const { data } = await afterVoucherChanges(() => apiGateway.delete(getPath(changeoverId)));
  return data;
};

interface VoucherHold {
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
}: VoucherHold) => {
  await deletePreAuthChangeoverVouchers({ changeoverId });
  await afterVoucherChanges(() =>
    apiGateway.post(
      getPath(changeoverId),
      Voucher.getPreAuthChangeoverVouchers(vouchers, vouchersAmount),
    ),
  );
};
