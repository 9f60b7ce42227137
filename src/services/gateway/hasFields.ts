import { isRecord } from '@/model/build';

/**
 * For `confirmChange`: tells whether a record that was read holds what was sent. Fields without a value were
 * not sent.
 */
export const hasFields = (sent: object) => (found: unknown) =>
  isRecord(found) &&
  Object.entries(sent).every(([name, value]) => value === undefined || found[name] === value);
