import { withTimeout } from '@/platform/withTimeout';
import type { GeoLocation } from '@/services/position/useGeoLocation';

const LONGEST_WAIT_MS = 10_000;

/** The order takes the phone's position if there is one: without it, in a tunnel, tickets can be bought as well. */
export const findPosition = (
  getLocation: () => Promise<GeoLocation>,
): Promise<GeoLocation | undefined> =>
  withTimeout(getLocation(), LONGEST_WAIT_MS).catch(() => undefined);
