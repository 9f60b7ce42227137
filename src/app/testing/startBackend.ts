import { Config } from '@/config/Config';
import type { ReceivedRequest } from '../../../backend/received';
import { type Backend, startBackend as start } from '../../../backend/server';

let running: Backend | undefined;

export const getBackend = () => {
  if (!running) {
    throw new Error('Call startBackend() at the top of the test file.');
  }
  return running;
};

/** Gives every test of the file a local back end of its own, with the same customers and trains. */
export const startBackend = () => {
  const received: ReceivedRequest[] = [];

  beforeEach(async () => {
    received.length = 0;
    running = await start({ onRequest: (request) => received.push(request) });
    jest.replaceProperty(Config, 'apiUrl', running.url);
    jest.replaceProperty(Config, 'delayRepayAPI', running.url);
    jest.replaceProperty(Config, 'liveDeparturesArrivalsURL', running.url);
    jest.replaceProperty(Config, 'signalBoxApiUrl', `${running.url}/outside/train-location`);
    jest.replaceProperty(Config, 'branchURL', `${running.url}/outside/share-links`);
  });
  afterEach(() => running?.close());

  return {
    /** What the back end knows: `world.running.set(trainRid, { delay: 25 })`. */
    get world() {
      return getBackend().world;
    },
    /** Makes requests fail, wait or be answered oddly: `faults.add({ path: '/orders', status: 500 })`. */
    get faults() {
      return getBackend().faults;
    },
    get url() {
      return getBackend().url;
    },
    /** The requests that came in so far: `received('POST /orders')`. */
    received: (request: string | RegExp = /./) =>
      received.filter(({ method, path }) =>
        typeof request === 'string'
          ? request === `${method} ${path}`
          : request.test(`${method} ${path}`),
      ),
    /** Pulls a lever of `backend/control.ts`: `control('push', { email, title: 'News' })`. */
    control: (lever: string, body: object = {}, method = 'POST') =>
      fetch(`${getBackend().url}/__control/${lever}`, { method, body: JSON.stringify(body) }),
  };
};
