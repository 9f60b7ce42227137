import { useEffect, useState } from 'react';
import { SecuredItem } from '@/config/storageKeys';
import { onReturnToForeground } from '@/platform/appState';
import { secureStore } from '@/platform/storage/secureStore';
import { getOwnerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { getCustomA11yProfile, setCustomA11yProfile } from './passengerAssistSlice';

/** The profile that this customer has entered for the open order, as it was kept. Rejects if that cannot be read. */
export const readEnteredProfile = async (
  customerId: number | null,
): Promise<AccessibilityProfile | null> => {
  const text = await secureStore.getItem(SecuredItem.ENTERED_A11Y_PROFILE);
  const kept = text ? JSON.parse(text) : undefined;
  return kept?.customerId === customerId ? kept.profile : null;
};

const keep = (profile: AccessibilityProfile | null) =>
  profile
    ? secureStore.setItem(
        SecuredItem.ENTERED_A11Y_PROFILE,
        JSON.stringify({ customerId: getOwnerId(store.getState()), profile }),
      )
    : secureStore.removeItem(SecuredItem.ENTERED_A11Y_PROFILE);

/**
 * Keeps the profile entered for the open order beyond the run, where nobody else can read it: it tells of a
 * disability, and the rest of the store is saved as plain text.
 */
export const useKeptEnteredProfile = () => {
  const profile = useSelector(getCustomA11yProfile);
  const [isRestored, setIsRestored] = useState(false);

  // What could not be read yet must not be taken for nothing, and deleted.
  useEffect(() => {
    if (isRestored) {
      return;
    }
    const restore = async () => {
      const customerId = getOwnerId(store.getState());
      const kept = customerId === null ? null : await readEnteredProfile(customerId);
      const state = store.getState();
      if (kept && !getCustomA11yProfile(state) && getOwnerId(state) === customerId) {
        dispatch(setCustomA11yProfile(kept));
      }
      setIsRestored(true);
    };
    const tryToRestore = () => {
      restore().catch(() => {});
    };
    tryToRestore();
    return onReturnToForeground(tryToRestore);
  }, [isRestored]);

  useEffect(() => {
    if (isRestored || profile) {
      keep(profile).catch(() => {});
    }
  }, [isRestored, profile]);
};
