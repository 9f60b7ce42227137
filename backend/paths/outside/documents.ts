import { z } from 'zod';
import { type Family, readBody } from '../../http';

const PATH = '/outside/documents/:collection/:id';

/**
 * The document store, which holds the customers' dashboard preferences in
 * `/outside/documents/preferences/{customerId}`, for example. A missing document is returned as
 * null.
 */
export const documents: Family = (api) => {
  const kept = new Map<string, unknown>();

  api.get(PATH, (c) => c.json(kept.get(c.req.path) ?? null));

  api.put(PATH, async (c) => {
    kept.set(c.req.path, await readBody(c, z.record(z.string(), z.unknown())));
    return c.json({});
  });
};
