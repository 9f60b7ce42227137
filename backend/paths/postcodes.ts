import { z } from 'zod';
import { type Family, readQuery } from '../http';

const towns = ['Ashford', 'Bedford', 'Crawley', 'Derby', 'Exeter', 'Leeds', 'Reading', 'York'];

/**
 * Turns "tn231pp" and " TN23 1PP " into "TN23 1PP"; returns undefined for anything but a postcode.
 */
const readPostcode = (typed: string) => {
  const [, outward, inward] =
    /^([A-Z]{1,2}\d[A-Z\d]?)(\d[A-Z]{2})$/.exec(typed.replace(/\s/g, '').toUpperCase()) ?? [];
  return outward && inward ? `${outward} ${inward}` : undefined;
};

/** Makes up a few addresses for every valid postcode, the same each time. */
export const postcodes: Family = (api) => {
  api.get('/customers/address/postcode-lookup', (c) => {
    const postCode = readPostcode(readQuery(c, z.object({ postcode: z.string() })).postcode);
    if (!postCode) {
      return c.json([]);
    }
    const town = towns[postCode.charCodeAt(0) % towns.length];
    return c.json([
      { line1: '1 Station Road', line2: '', line3: '', town, postCode },
      { line1: '2 Station Road', line2: '', line3: '', town, postCode },
      { line1: 'Flat 3', line2: 'Signal House', line3: '4 Station Road', town, postCode },
    ]);
  });
};
