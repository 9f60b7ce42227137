import { html } from 'hono/html';

/** A web page of somebody else's, as far as the app's customers need to see that it opened. */
export const plainPage = (title: string, text: string) => html`<!doctype html>
  <html lang="en-GB">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
    </head>
    <body><h1>${title}</h1><p>${text}</p></body>
  </html>`;
