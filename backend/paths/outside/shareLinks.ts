import { z } from 'zod';
import { type Family, Refusal, readBody } from '../../http';

const link = z.object({
  branch_key: z.string().min(1),
  data: z.record(z.string(), z.string()),
});

/**
 * The attribution service's short links. One that a browser has made opens the app in the same browser,
 * with the link's data in the address; any other one opens its web page.
 */
export const shareLinks: Family = (api, world) => {
  const targets = new Map<string, string>();

  api.post('/outside/share-links', async (c) => {
    const { data } = await readBody(c, link);
    const { $deeplink_path: path = '', $fallback_url: fallback = '', ...others } = data;
    const app = c.req.header('origin');
    const id = `${world.newId()}`;
    targets.set(id, app ? `${app}/?${new URLSearchParams({ link: path, ...others })}` : fallback);
    return c.json({ url: `${new URL(c.req.url).origin}/outside/share-links/${id}` });
  });

  api.get('/outside/share-links/:id', (c) => {
    const target = targets.get(c.req.param('id'));
    if (!target) {
      throw new Refusal(404, 'There is no such link.');
    }
    return c.redirect(target);
  });
};
