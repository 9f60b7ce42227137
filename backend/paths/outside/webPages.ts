import { html, raw } from 'hono/html';
import type { Family } from '../../http';

const plainEvents = [
  'auth-refreshed',
  'auth-logout',
  'basket-cleared',
  'order-expired',
  'order-load-error',
  'jp-displayed',
  'rate-app',
];

const script = `
  const send = (message) => {
    const text = JSON.stringify(message);
    window.ReactNativeWebView
      ? window.ReactNativeWebView.postMessage(text)
      : window.parent.postMessage(text, '*');
  };
  const reorder = (kind) => {
    const fares = { [kind]: { id: document.getElementById('fare').value } };
    send({ event: 're-order', data: { params: { trip: { fares } } } });
  };
  for (const button of document.querySelectorAll('button')) {
    const { event, kind } = button.dataset;
    button.onclick = () =>
      kind ? reorder(kind) : send(event === 'navbar' ? { event, data: { title: document.title } } : { event });
  }
`;

const readTitle = (path: string) => {
  const words =
    path
      .replace(/^\/web\/?/, '')
      .replace(/[-/]+/g, ' ')
      .trim() || 'web pages';
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * The operator's web pages. Each shows its name and has buttons for every message that the real
 * pages send to the app.
 */
export const webPages: Family = (api) => {
  api.get('/web/*', (c) => {
    const title = readTitle(c.req.path);
    return c.html(html`<!doctype html>
      <html lang="en-GB">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width" />
          <title>${title}</title>
          <style>
            body { font: 18px/1.5 system-ui, sans-serif; margin: 24px; }
            button, input { font: inherit; margin: 4px 4px 4px 0; padding: 8px 12px; }
          </style>
        </head>
        <body>
          <h1>${title}</h1>
          <p>The local stand-in of one of the operator's web pages.</p>
          <p><a href="/web/help">Another of these pages</a> <a href="https://example.com/">A page of somebody else</a></p>
          <h2>Messages to the app</h2>
          ${[...plainEvents, 'navbar'].map(
            (event) => html`<button data-event="${event}">${event}</button>`,
          )}
          <p><label>Fare <input id="fare" value="1" /></label>
            <button data-kind="fareOnly">re-order ticket</button>
            <button data-kind="season">re-order season ticket</button></p>
          <script>${raw(script)}</script>
        </body>
      </html>`);
  });
};
