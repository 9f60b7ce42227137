import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStoringCustomerDRC } from '@/features/digitalRailcards/useStoringCustomerDRC';
import { updateBackupCoupons } from '@/features/tickets/backupCoupons';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';

/**
 * Keeps on the phone what the customer may need without a connection: railcards and the spare barcodes of
 * tickets. Returns whether the railcards are still unknown.
 */
export const useHomeRefreshes = () => {
  const isFocused = useIsFocused();
  const { customerId } = useSession();
  const { enableQorbs } = useFeatureFlags();
  const { updateCustomerDRC, isLoading, hasFailed } = useStoringCustomerDRC(customerId);

  const refreshRailcards = useEffectEvent(() => {
    // The first read comes by itself.
    if (!isLoading) {
      updateCustomerDRC();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: read again when Home comes to the front or leaves it.
  useEffect(() => refreshRailcards(), [isFocused]);

  useEffect(() => {
    if (customerId && enableQorbs) {
      updateBackupCoupons(customerId);
    }
  }, [customerId, enableQorbs]);

  return isLoading || hasFailed;
};
