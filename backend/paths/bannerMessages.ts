import type { Family } from '../http';

export const bannerMessages: Family = (api, world) => {
  api.get('/banner-messages', (c) => c.json({ messages: world.serviceMessages.list() }));
};
