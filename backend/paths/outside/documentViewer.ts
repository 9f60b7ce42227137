import { html } from 'hono/html';
import { z } from 'zod';
import { type Family, readQuery } from '../../http';

const query = z.object({ url: z.url({ protocol: /^https?$/ }) });

/** Shows the PDF at `url` in a web page, with the browser's own viewer. */
export const documentViewer: Family = (api) => {
  api.get('/outside/document-viewer', (c) => {
    const { url } = readQuery(c, query);
    return c.html(html`<!doctype html>
      <html lang="en-GB">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width" />
          <title>Document</title>
          <style>
            body { margin: 0; }
            iframe { display: block; width: 100%; height: 100vh; border: 0; }
          </style>
        </head>
        <body><iframe src="${url}" title="Document"></iframe></body>
      </html>`);
  });
};
