import { useState } from 'react';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import { toAssistanceFailure, toSignedOutFailure } from '../booking/assistanceFailure';
import {
  deleteAccessibilityProfile,
  getAccessibilityProfile,
  postAccessibilityProfile,
  putAccessibilityProfile,
} from '../requests';
import type { AccessibilityProfile } from './AccessibilityProfile';
import { useAccessibilityProfile } from './useAccessibilityProfile';

type Identifier = string | number;

/** Whether the back end holds everything that was sent. */
const isSavedAs = (
  { id, customerId, email, isWheelchairUser, isMobilityImpaired, ...sent }: AccessibilityProfile,
  saved: AccessibilityProfile | null,
) =>
  saved !== null &&
  Object.entries(sent).every(
    ([field, value]) =>
      JSON.stringify(value || '') ===
      JSON.stringify(saved[field as keyof AccessibilityProfile] || ''),
  );

/** Sends a change of the customer's profile and shows it everywhere. Rejects with a `VandroError`. */
const useProfileChange = () => {
  const { customerId, email } = useSession();
  const { holdProfile } = useAccessibilityProfile();
  const [loading, setLoading] = useState(false);

  const change = async (
    wanted: AccessibilityProfile | null,
    send: (customerId: Identifier) => Promise<unknown>,
  ) => {
    if (!customerId) {
      throw toSignedOutFailure();
    }
    setLoading(true);
    try {
      await confirmChange(() => send(customerId), {
        key: ['changeA11yProfile', customerId, wanted],
        read: () => getAccessibilityProfile(customerId),
        isDone: (saved) => (wanted ? isSavedAs(wanted, saved) : saved === null),
        doubtsRefusal: wanted === null,
      });
      await holdProfile(wanted && { ...wanted, customerId, email: email ?? undefined });
    } catch (failure) {
      throw toAssistanceFailure(failure);
    } finally {
      setLoading(false);
    }
  };
  return { change, loading };
};

export const useCreateA11yProfile = () => {
  const { change, loading } = useProfileChange();
  const createA11yProfile = (profile: AccessibilityProfile) =>
    change(profile, (customerId) => postAccessibilityProfile(customerId, profile));
  return { createA11yProfile, loading };
};

export const useEditA11yProfile = () => {
  const { change, loading } = useProfileChange();
  const editA11yProfile = (profile: AccessibilityProfile) =>
    change(profile, async (customerId) => {
      // A profile that was just made may not have been read since.
      const id = profile.id ?? (await getAccessibilityProfile(customerId))?.id;
      return putAccessibilityProfile({ ...profile, customerId, id });
    });
  return { editA11yProfile, loading };
};

export const useDeleteA11yProfile = () => {
  const { change, loading } = useProfileChange();
  const removeAccessibilityProfile = (customerId: Identifier, profileId: Identifier) =>
    change(null, () => deleteAccessibilityProfile(customerId, profileId));
  return { removeAccessibilityProfile, loading };
};
