import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { isPaymentUnsettled, type Purchase } from '@/features/paymentAttempt/storedAttempts';
import { onReturnToForeground } from '@/platform/appState';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getVouchers } from '../saved/savedMeans';
import type { Voucher } from './Voucher';

interface OfferedVouchers {
  readonly kind: Purchase['kind'];
  readonly vouchers: readonly Voucher[];
  readonly isLoading: boolean;
  readonly onChange: (vouchers: Voucher[]) => void;
}

const listBalances = (vouchers: readonly Voucher[]) =>
  vouchers.map(({ id, amount }) => `${id} ${amount}`).join();

/**
 * Reads the eVouchers again when the customer comes back to an open payment: they may have been spent elsewhere. A
 * payment that is under way holds some of them, and goes on with what it has.
 */
export const useVoucherRefresh = ({ kind, vouchers, isLoading, onChange }: OfferedVouchers) => {
  const refresh = useEffectEvent(async () => {
    const customerId = getCustomerId(store.getState());
    if (isLoading || isPaymentUnsettled({ kind })) {
      return;
    }
    const current = await getVouchers(customerId).catch(() => vouchers);
    const isLate = isPaymentUnsettled({ kind }) || getCustomerId(store.getState()) !== customerId;
    if (!isLate && listBalances(current) !== listBalances(vouchers)) {
      onChange([...current]);
    }
  });
  useFocusEffect(
    useCallback(() => {
      refresh();
      return onReturnToForeground(() => refresh());
    }, []),
  );
};
