import { z } from 'zod';
import { type Family, readBody } from '../../http';

const PATH = '/outside/remote-config';

/**
 * The remote configuration. To change values while the back end runs (null removes one; reload the
 * app to see the change):
 *
 *   curl -X PATCH http://127.0.0.1:4010/outside/remote-config -d '{"OSFlag": "false", "enableOval": null}'
 */
export const remoteConfig: Family = (api, world) => {
  api.get(PATH, (c) => {
    const { origin } = new URL(c.req.url);
    const values = Object.entries(world.remoteConfig);
    return c.json(
      Object.fromEntries(values.map(([key, value]) => [key, value.replaceAll('{origin}', origin)])),
    );
  });

  api.patch(PATH, async (c) => {
    const changes = await readBody(c, z.record(z.string(), z.string().nullable()));
    for (const [key, value] of Object.entries(changes)) {
      if (value === null) {
        delete world.remoteConfig[key];
      } else {
        world.remoteConfig[key] = value;
      }
    }
    return c.json(world.remoteConfig);
  });
};
