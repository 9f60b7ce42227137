import { useState } from 'react';
import { getCustomerId, getOwnerId } from '@/services/session/sessionSlice';
import { useSelector } from '@/store/hooks';

/**
 * What a form needs of its customer's data, as it was read last: without it the form would close, and lose what
 * was entered, when the sign-in expires. Nobody else gets it.
 */
export const useKeptRecord = <Data>(read: Data | undefined) => {
  const customerId = useSelector(getCustomerId);
  const owner = useSelector(getOwnerId);
  const [kept, setKept] = useState({ owner, read });
  const isKnown = customerId !== null && read !== undefined;

  if (isKnown && (kept.owner !== owner || kept.read !== read)) {
    setKept({ owner, read });
  }
  if (isKnown) {
    return read;
  }
  return kept.owner === owner ? kept.read : undefined;
};
