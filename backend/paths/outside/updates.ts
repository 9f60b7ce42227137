import { z } from 'zod';
import { type Family, readBody } from '../../http';

const PATH = '/outside/updates';

/**
 * Over-the-air updates. To offer one to the app in a browser, which installs it at the start or
 * when the Plan tab opens:
 *
 *   curl -X PATCH http://127.0.0.1:4010/outside/updates -d '{"isAvailable": true}'
 *
 * To make the download slow, or make it fail:
 *
 *   curl -X POST http://127.0.0.1:4010/__control/faults -d '{"path": "/outside/updates/download", "delayMs": 5000}'
 *   curl -X POST http://127.0.0.1:4010/__control/faults -d '{"path": "/outside/updates/download", "status": 500}'
 */
export const updates: Family = (api, world) => {
  api.get(PATH, (c) => c.json(world.update));

  api.patch(PATH, async (c) =>
    c.json(Object.assign(world.update, await readBody(c, z.object({ isAvailable: z.boolean() })))),
  );

  api.post(`${PATH}/download`, (c) => {
    if (!world.update.isAvailable) {
      return c.json({}, 404);
    }
    // After the download the app reloads with the new code.
    world.update.isAvailable = false;
    return c.json({});
  });
};
