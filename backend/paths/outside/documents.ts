import { z } from 'zod';
import { type Family, readBody } from '../../http';

const PATH = '/outside/documents/:collection/:id';

/**
 * The document store: the customers' dashboard preferences, for example, are in
 * `/outside/documents/preferences/{customerId}`. A document that does not exist reads null.
 */
export const documents: Family = (api) => {
  const kept = new Map<string, unknown>();

  api.get(PATH, (c) => c.json(kept.get(c.req.path) ?? null));

  api.put(PATH, async (c) => {
    kept.set(c.req.path, await readBody(c, z.record(z.string(), z.unknown())));
    return c.json({});
  });
};
