import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal, readBody } from '../http';

const PHOTO = '/digital-railcards/photos/:railcardId';

/** The outline of a person. */
const portrait = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAADwAAABQCAMAAAByFOZhAAAABlBMVEXY3eZba4zblT63AAAAcklEQVR42u3WMQ7DMAwEQc//P50yneFwEQgGuP2UOuq6tm3bbvMt0J85c81cM9fMNUEXTNCLF/8Xn3sY7T23JWkb1taz7Xa7GNsrPwb1tj/3h04s8xFjrplr5pq5Zq4JumCCLpigCyboggn6GCboxS/AH/ZGBwm1dpLBAAAAAElFTkSuQmCC',
  'base64',
);

const device = z.object({ id: z.string().min(1), name: z.string(), addedDate: z.iso.date() });
const places = z.union([z.strictObject({ device1: device }), z.strictObject({ device2: device })]);

export const digitalRailcards: Family = (api, world) => {
  api.get('/digital-railcards/:customerId/railcards', (c) => {
    const { origin } = new URL(c.req.url);
    const railcards = world.digitalRailcards.of(customerOfPath(c).id);
    return c.json(
      railcards.map((railcard) => ({
        ...railcard,
        primaryPhotoUUID: `${origin}${PHOTO.replace(':railcardId', `${railcard.id}`)}`,
      })),
    );
  });

  api.put('/digital-railcards/:customerId/railcards/:railcardId/device', async (c) => {
    const held = world.digitalRailcards.of(customerOfPath(c).id);
    const railcard = held.find(({ id }) => String(id) === c.req.param('railcardId'));
    if (!railcard) {
      throw new Refusal(404, 'The customer has no such railcard.');
    }
    Object.assign(railcard, await readBody(c, places));
    return answer(c, {});
  });

  api.get(PHOTO, (c) => c.body(portrait, 200, { 'content-type': 'image/png' }));
};
