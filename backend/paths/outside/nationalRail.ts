import { html } from 'hono/html';
import { type Family, Refusal } from '../../http';
import { type RestrictionCode, restrictions } from '../../world/fares/restrictions';

/** The public pages on when a ticket may be used; a fare's `restriction` names its page. */
export const nationalRail: Family = (api) => {
  api.get('/outside/national-rail/restrictions/:code', (c) => {
    const restriction = restrictions[c.req.param('code') as RestrictionCode];
    if (!restriction) {
      throw new Refusal(404, 'There is no such restriction.');
    }
    const { title, text } = restriction;
    return c.html(html`<!doctype html>
      <html lang="en-GB">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width" />
          <title>${title}</title>
        </head>
        <body><h1>${title}</h1><p>${text}</p></body>
      </html>`);
  });
};
