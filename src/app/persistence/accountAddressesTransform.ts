import { isRecord } from '@/model/build';
import type { Transform } from './persisted';

/**
 * The account's postal addresses come with the profile, so they are not saved. Until it is read again the app
 * has to know only how many there are.
 */
export const accountAddressesTransform: Transform = {
  in: (entry) =>
    isRecord(entry) && 'authenticationState' in entry && Array.isArray(entry.addresses)
      ? { ...entry, addresses: entry.addresses.map(() => ({})) }
      : entry,
  out: (entry) => entry,
};
