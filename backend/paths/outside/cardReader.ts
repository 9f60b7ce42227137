import { z } from 'zod';
import { NFCModes } from '@/config/nfc';
import { type Family, readBody } from '../../http';

const tap = z.strictObject({ isrn: z.string(), mode: z.enum(NFCModes) });

/** What the phone's smartcard module finds on a card, and writes onto it. */
export const cardReader: Family = (api, world) => {
  api.post('/outside/card-reader/taps', async (c) => {
    const { isrn, mode } = await readBody(c, tap);
    const oldProducts = world.cardProducts.read(isrn);
    if (!oldProducts) {
      return c.json({ isBlocked: 'true', error: 'ERROR_RTD_CARD_BLOCKED' });
    }
    if (mode === NFCModes.FLEXI_ACTIVATION) {
      world.cardProducts.activate(isrn);
      return c.json({ isBlocked: 'false', products: world.cardProducts.read(isrn), lastError: '' });
    }
    const products = mode === NFCModes.VIEWING_PRODUCTS ? [] : world.cardProducts.load(isrn);
    return c.json({ isBlocked: 'false', oldProducts, products });
  });
};
