import { z } from 'zod';
import { AppTenants } from '@/config/tenants';
import { type Family, readBody } from '../http';
import { isOlder } from '../world/appConfig';
import { operatorDocuments } from './outside/operatorDocuments';

const question = z.object({
  brand: z.enum(AppTenants),
  version: z.string().regex(/^\d+(\.\d+)*$/),
  platform: z.literal('android'),
});

export const appConfig: Family = (api, world) => {
  api.post('/app-config/config', async (c) => {
    const { brand, version } = await readBody(c, question);
    const { minimumVersion, warnings, maintenance, features, ...rest } = world.appConfig[brand];
    const documents = { ...operatorDocuments(new URL(c.req.url).origin), ...rest.config.documents };
    const config = { ...rest.config, documents };
    if (maintenance !== undefined) {
      return c.json({ error: maintenance, errorCode: 'maintenance', features, config }, 403);
    }
    if (isOlder(version, minimumVersion)) {
      const error = 'This version of the app can no longer be used. Please update it.';
      return c.json({ error, errorCode: 'blacklisted', features, config }, 403);
    }
    return c.json({ warnings, features, config });
  });
};
