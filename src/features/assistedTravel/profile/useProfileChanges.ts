import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import { createQueue } from '@/services/tasks/createQueue';
import {
  toAssistanceFailure,
  toDeletedFailure,
  toSignedOutFailure,
} from '../booking/assistanceFailure';
import {
  deleteAccessibilityProfile,
  getAccessibilityProfile,
  postAccessibilityProfile,
  putAccessibilityProfile,
} from '../requests';
import type { AccessibilityProfile } from './AccessibilityProfile';
import { getProfileKey } from './useAccessibilityProfile';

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

type Saved = AccessibilityProfile | null;

interface Change {
  /** The profile after the change; null if there is none then. */
  readonly wanted: Saved;
  readonly send: () => Promise<unknown>;
}

type Plan = (customerId: Identifier) => Change | Promise<Change>;

const inTurn = createQueue();

/** Sends a change of the customer's profile and shows it everywhere. Rejects with a `VandroError`. */
const useProfileChange = () => {
  const { customerId, email } = useSession();
  const { mutate } = useSWRConfig();
  const [loading, setLoading] = useState(false);

  const perform = async (owner: Identifier, plan: Plan) => {
    const key = getProfileKey(owner);
    const { wanted, send } = await plan(owner);
    await confirmChange(send, {
      key: ['changeA11yProfile', owner, wanted],
      read: () => getAccessibilityProfile(owner),
      isDone: (saved) => (wanted ? isSavedAs(wanted, saved) : saved === null),
      doubtsRefusal: wanted === null,
    });
    // Holds what was accepted, even if it cannot be read again.
    const accepted = wanted && { ...wanted, customerId: owner, email: email ?? undefined };
    await mutate(key, accepted, { revalidate: false });
    await mutate(key).catch(() => {});
  };

  const change = async (plan: Plan) => {
    if (!customerId) {
      throw toSignedOutFailure();
    }
    setLoading(true);
    try {
      await inTurn(() => perform(customerId, plan));
    } catch (failure) {
      // The change may have been made although its answer was lost.
      mutate(getProfileKey(customerId)).catch(() => {});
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
    change((customerId) => ({
      wanted: profile,
      send: () => postAccessibilityProfile(customerId, profile),
    }));
  return { createA11yProfile, loading };
};

export const useEditA11yProfile = () => {
  const { change, loading } = useProfileChange();
  /** Takes what is new. The rest is sent as it is saved by now, or an earlier change could be undone. */
  const editA11yProfile = (section: AccessibilityProfile) =>
    change(async (customerId) => {
      const saved = await getAccessibilityProfile(customerId);
      if (!saved) {
        throw toDeletedFailure();
      }
      const wanted = { ...saved, ...section, customerId, id: saved.id };
      return { wanted, send: () => putAccessibilityProfile(wanted) };
    });
  return { editA11yProfile, loading };
};

export const useDeleteA11yProfile = () => {
  const { change, loading } = useProfileChange();
  const removeAccessibilityProfile = (profileId?: Identifier) =>
    change(async (customerId) => {
      // A profile that was just made may not have been read since.
      const id = profileId ?? (await getAccessibilityProfile(customerId))?.id;
      return {
        wanted: null,
        send: async () => id !== undefined && deleteAccessibilityProfile(customerId, id),
      };
    });
  return { removeAccessibilityProfile, loading };
};
