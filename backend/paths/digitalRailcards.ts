import { z } from 'zod';
import { DRC_EXPIRATION_LENGTH } from '@/config/digitalRailcards';
import {
  answer,
  customerOfPath,
  type Family,
  Refusal,
  type Request,
  readBody,
  signedInCustomer,
} from '../http';
import { readPicture } from '../pictures';
import type { HolderPhotos, RailcardDetails } from '../world/digitalRailcards';
import { catalogue, discountsOf, priceOf, railcardOnSale } from '../world/railcardCatalogue';

const PHOTOS = '/digital-railcards/photos';
const RAILCARD = '/digital-railcards/:customerId/railcards/:railcardId';

const device = z.object({ id: z.string().min(1), name: z.string(), addedDate: z.iso.date() });
const places = z.union([z.strictObject({ device1: device }), z.strictObject({ device2: device })]);
const reminder = z.strictObject({ sendRenewalNotification: z.boolean() });

const name = z.string().min(1);
const form = z.object({
  channel: z.literal('app'),
  railcardExpirationLength: z.enum(DRC_EXPIRATION_LENGTH),
  railcardCode: name,
  primaryTitle: name,
  primaryFirstName: name,
  primaryLastName: name,
  dateOfBirth: z.iso.date().optional(),
  documentType: name.optional(),
  documentNumber: name.optional(),
  secondaryTitle: name.optional(),
  secondaryFirstName: name.optional(),
  secondaryLastName: name.optional(),
  discountId: name.optional(),
  primaryPhoto: z.unknown().optional(),
  secondaryPhoto: z.unknown().optional(),
});

/** What the form asks for, with the prices of the railcard on sale. */
const readForm = async (c: Request) => {
  const read = form.safeParse(await c.req.parseBody());
  const onSale = railcardOnSale(read.data?.railcardCode ?? '');
  if (!read.success || !onSale) {
    throw new Refusal(400, `The form is not as agreed: ${read.error?.message ?? 'railcardCode'}`);
  }
  const { channel, discountId, primaryPhoto, secondaryPhoto, ...texts } = read.data;
  const price = priceOf(onSale, texts.railcardExpirationLength);
  if (price === undefined) {
    throw new Refusal(400, 'The railcard is not sold for so long.');
  }
  const { railcardCode, railcardName, info, titleBgColor, titleFontColor } = onSale;
  const details: RailcardDetails = {
    ...texts,
    ...{ railcardCode, railcardName, info, titleBgColor, titleFontColor },
  };
  const photos: HolderPhotos = {
    ...(primaryPhoto !== undefined && { primary: await readPicture(primaryPhoto) }),
    ...(secondaryPhoto !== undefined && { secondary: await readPicture(secondaryPhoto) }),
  };
  const reducedPrice = priceOf(onSale, texts.railcardExpirationLength, discountId) ?? price;
  return { onSale, details, photos, price, reducedPrice };
};

/** The railcards on sale, and those that customers hold. How they are paid is in `railcardPayments.ts`. */
export const digitalRailcards: Family = (api, world) => {
  const { digitalRailcards: held } = world;

  const railcardOfPath = (c: Request) => {
    const id = c.req.param('railcardId');
    const railcard = held.of(customerOfPath(c).id).find((one) => String(one.id) === id);
    if (!railcard) {
      throw new Refusal(404, 'The customer has no such railcard.');
    }
    return railcard;
  };

  api.get('/digital-railcards/', (c) => c.json(catalogue));

  api.get('/digital-railcards/discount/:code/channel/app', (c) =>
    c.json(discountsOf(c.req.param('code'))),
  );
  api.get('/digital-railcards/discount//channel/app', (c) => c.json([]));

  api.get(`${PHOTOS}/:railcardId/:holder{primary|secondary}`, (c) => {
    const railcard = held.byId(Number(c.req.param('railcardId')));
    const { primary, secondary } = railcard ? held.photosOf(railcard.id) : {};
    const photo = c.req.param('holder') === 'primary' ? primary : secondary;
    if (!photo || railcard?.customerId !== signedInCustomer(c).id) {
      throw new Refusal(404, 'The railcard has no such photo.');
    }
    return c.body(photo.bytes, 200, { 'Content-Type': photo.type });
  });

  api.get('/digital-railcards/:customerId/railcards', (c) => {
    const { origin } = new URL(c.req.url);
    const { id: customerId } = customerOfPath(c);
    held.noteRead(customerId);
    return c.json(
      held.of(customerId).map((railcard) => {
        const { primary, secondary } = held.photosOf(railcard.id);
        const address = `${origin}${PHOTOS}/${railcard.id}`;
        return {
          ...railcard,
          ...(primary && { primaryPhotoUUID: `${address}/primary` }),
          ...(secondary && { secondaryPhotoUUID: `${address}/secondary` }),
        };
      }),
    );
  });

  api.post('/digital-railcards/:customerId', async (c) => {
    const { id } = customerOfPath(c);
    const { onSale, details, photos, reducedPrice } = await readForm(c);
    if (!photos.primary || (onSale.secondCardHolderRequired && !photos.secondary)) {
      throw new Refusal(400, 'A photo of each holder is missing.');
    }
    if (onSale.dobRequired && !(details.dateOfBirth && details.documentNumber)) {
      throw new Refusal(400, 'The proof of age is missing.');
    }
    return c.json({ id: held.order(id, details, photos, reducedPrice).id });
  });

  api.post(`${RAILCARD}/renew`, async (c) => {
    const old = railcardOfPath(c);
    const { details, photos, price } = await readForm(c);
    if (!old.isRenewable || old.railcardCode !== details.railcardCode) {
      throw new Refusal(400, 'The railcard cannot be renewed like this.');
    }
    const { id } = held.renew(old, details, photos, price);
    return c.json({ id, totalPrice: price, originalPrice: price });
  });

  api.put(`${RAILCARD}/device`, async (c) => {
    const railcard = railcardOfPath(c);
    held.change(railcard, await readBody(c, places));
    return answer(c, {});
  });

  api.put(`${RAILCARD}/favourite`, (c) => {
    held.setFavourite(railcardOfPath(c), true);
    return answer(c, {});
  });

  api.delete(`${RAILCARD}/favourite`, (c) => {
    held.setFavourite(railcardOfPath(c), false);
    return answer(c, {});
  });

  api.put(`${RAILCARD}/renewalNotification`, async (c) => {
    const railcard = railcardOfPath(c);
    held.change(railcard, await readBody(c, reminder));
    return answer(c, {});
  });
};
