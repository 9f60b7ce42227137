import { z } from 'zod';
import { answer, type Family, Refusal } from '../http';
import { readPicture } from '../pictures';

const yesOrNo = z.enum(['true', 'false']);

const review = z.strictObject({
  reviewText: z.string().min(20).max(2000),
  deviceName: z.string(),
  os: z.string(),
  osVersion: z.string(),
  appVersion: z.string(),
  screenSize: z.string().regex(/^[\d.]+x[\d.]+$/),
  systemFontScale: z.string().regex(/^-?[\d.]+$/),
  buildNumber: z.string().regex(/^(\d+|NaN)$/),
  isDarkMode: yesOrNo,
  isAuthenticated: yesOrNo,
  firstInstallDate: z.union([z.literal(''), z.iso.datetime({ local: true })]),
  event: z.enum(['TICKET_PURCHASED', 'PASSENGER_ASSIST_BOOKED', 'PRIORITY_SEAT_CARD_REQUESTED']),
  doNotReply: yesOrNo,
  email: z.email().optional(),
  customerId: z.string().regex(/^\d+$/).optional(),
  orderId: z.string().min(1).optional(),
});

const MOST_PICTURES = 5;

/** What customers think of the app. */
export const reviews: Family = (api, world) => {
  api.post('/review-gateway/add-review', async (c) => {
    const { images = [], ...texts } = await c.req.parseBody({ all: true });
    const read = review.safeParse(texts);
    const pictures = [images].flat();
    if (!read.success || pictures.length > MOST_PICTURES) {
      throw new Refusal(400, `The review is not as agreed: ${read.error?.message}`);
    }
    world.reviews.push({ ...read.data, images: await Promise.all(pictures.map(readPicture)) });
    return answer(c, {});
  });
};
