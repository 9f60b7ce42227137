import './webClasses';

import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { addControl } from './control';
import { Faults, meetFaults } from './faults';
import { checkHeaders } from './headers';
import { type Api, type Environment, Refusal } from './http';
import { logRequests } from './log';
import { answerOtherwise, type OtherAnswers } from './otherAnswers';
import { families, outsideFamilies } from './paths/families';
import { type ReceivedRequest, tellRequests } from './received';
import { createWorld, type World } from './world/world';

export type Backend = {
  url: string;
  world: World;
  faults: Faults;
  close(): Promise<void>;
};

type Listener = (request: ReceivedRequest) => void;

const createApi = (
  world: World,
  faults: Faults,
  others: OtherAnswers,
  quiet: boolean,
  onRequest?: Listener,
) => {
  const api: Api = new Hono<Environment>();
  // In a browser, the app comes from another port.
  api.use(cors({ origin: '*', exposeHeaders: ['x-claim-request-id', 'date'], maxAge: 600 }));
  api.use(async (c, next) => {
    await next();
    c.header('date', new Date(world.clock.time()).toUTCString());
  });
  if (!quiet) {
    api.use(logRequests);
  }
  addControl(api, world, faults, others);
  if (onRequest) {
    api.use(tellRequests(onRequest));
  }
  api.use(meetFaults(faults));
  for (const addPaths of outsideFamilies) {
    addPaths(api, world);
  }
  api.use(answerOtherwise(others));
  api.use(checkHeaders(world));
  for (const addPaths of families) {
    addPaths(api, world);
  }

  api.notFound((c) => {
    const message = `The local back end has no ${c.req.method} ${c.req.path}.`;
    console.warn(message);
    return c.json({ errors: [{ code: 404, message }] }, 404);
  });
  api.onError((error, c) => {
    if (error instanceof Refusal) {
      c.set('refusal', error.message);
      return c.json({ errors: [{ code: error.code, message: error.message }] }, error.status);
    }
    console.error(error);
    return c.json({ errors: [{ code: 500, message: `${error}` }] }, 500);
  });
  return api;
};

const listen = (api: Api, port: number) =>
  new Promise<Server>((resolve, reject) => {
    const server = serve(
      { fetch: api.fetch, port, hostname: '127.0.0.1', overrideGlobalObjects: false },
      () => resolve(server),
    ) as Server;
    server.once('error', (error: NodeJS.ErrnoException) =>
      reject(
        error.code === 'EADDRINUSE'
          ? new Error(`Port ${port} is already in use by another program.`)
          : error,
      ),
    );
  });

/**
 * Starts a back end with new data, on a free port unless one is given. It logs every request unless
 * it is `quiet`, which is the default in tests.
 */
export const startBackend = async ({
  port = 0,
  quiet = process.env.NODE_ENV === 'test',
  begin,
  otherAnswers = Number(process.env.OTHER_ANSWERS ?? 0),
  onRequest,
}: {
  port?: number;
  quiet?: boolean;
  /** A London time, such as "2026-07-01T09:30:00"; now, if none is given. */
  begin?: string;
  /** 1 or 2 for answers as `otherAnswers.ts` gives them. */
  otherAnswers?: number;
  onRequest?: Listener;
} = {}): Promise<Backend> => {
  const world = createWorld(begin);
  const faults = new Faults();
  const server = await listen(
    createApi(world, faults, { way: otherAnswers }, quiet, onRequest),
    port,
  );
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    world,
    faults,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};
