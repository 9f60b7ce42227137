import { z } from 'zod';
import { stationByCode } from '../world/stations';

/** A station in a body, named by CRS or NLC. */
export const stationCode = z.string().transform((code, context) => {
  const found = stationByCode(code);
  if (!found) {
    context.addIssue(`names no station: "${code}"`);
    return z.NEVER;
  }
  return found;
});
