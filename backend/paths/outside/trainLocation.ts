import { z } from 'zod';
import { isTrainLocationKey } from '../../brands';
import { type Family, Refusal, readBody } from '../../http';
import { trainsNear } from '../../world/boards/trainsNear';

const position = z.object({
  lat: z.number(),
  lon: z.number(),
  accuracy: z.number().positive(),
  ts: z.iso.datetime(),
});

/** Finds the trains near a phone, which the train-location service knows by their position. */
export const trainLocation: Family = (api, world) => {
  api.post('/outside/train-location/detect', async (c) => {
    if (!isTrainLocationKey(c.req.header('authorization')?.replace(/^Bearer /, ''))) {
      throw new Refusal(401, 'The key of the train-location service is missing or wrong.');
    }
    const { lat, lon } = await readBody(c, position);
    const trains = trainsNear({ latitude: lat, longitude: lon }, world);
    return c.json({
      trains: trains.map(({ rid, away }) => ({ rid, probability: 1 / (1 + away) })),
    });
  });
};
