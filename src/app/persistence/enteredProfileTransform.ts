import { isRecord } from '@/model/build';
import type { Transform } from './persisted';

const forget = (entry: unknown) =>
  isRecord(entry) && entry.customA11yProfile ? { ...entry, customA11yProfile: null } : entry;

/**
 * The profile entered for an order tells of a disability, so it is kept in the secure store alone. Earlier
 * versions of the app saved it here.
 */
export const enteredProfileTransform: Transform = { in: forget, out: forget };
