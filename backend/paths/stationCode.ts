import { z } from 'zod';
import { stationByCode } from '../world/stations';

/** Reads a CRS or NLC from a request and returns the station. */
export const stationCode = z.string().transform((code, context) => {
  const found = stationByCode(code);
  if (!found) {
    context.addIssue(`names no station: "${code}"`);
    return z.NEVER;
  }
  return found;
});
