/**
 * Makes chosen requests fail, wait or return something else.
 *
 * In a test:
 *
 *   backend.faults.add({ path: '/customers/auth', status: 500 });
 *   backend.faults.add({ method: 'GET', path: /^\/orders\//, delayMs: 12_000, times: 1 });
 *   backend.faults.clear();
 *
 * While the back end runs, with the regular expression `pattern` in place of `path`:
 *
 *   curl -X POST http://127.0.0.1:4010/__control/faults -d '{"pattern": "^/orders/", "drop": true}'
 *   curl -X DELETE http://127.0.0.1:4010/__control/faults
 */
import { setTimeout as wait } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode, StatusCode } from 'hono/utils/http-status';

export type Fault = {
  /** Matches all methods if left out. */
  method?: string;
  /** The whole path without the query. */
  path: string | RegExp;
  /**
   * Replaces the real response, as `body` does. Without either, the request is answered as usual.
   */
  status?: number;
  /** A text is sent as it is, anything else as JSON. */
  body?: unknown;
  delayMs?: number;
  /** Closes the connection without a response. */
  drop?: boolean;
  /** Does what was asked, and then closes the connection without a response, or answers with `status`. */
  loseAnswer?: boolean;
  /** The number of requests to affect; without it, all until `clear`. */
  times?: number;
};

export class Faults {
  private faults: Fault[] = [];

  /** If several faults match a request, the latest one applies. */
  add(fault: Fault) {
    this.faults.unshift({ ...fault });
  }

  clear() {
    this.faults = [];
  }

  /** Finds the fault for a request and counts it as used. */
  take(method: string, path: string) {
    const found = this.faults.find(
      (fault) =>
        (!fault.method || fault.method.toUpperCase() === method) &&
        (typeof fault.path === 'string' ? fault.path === path : path.search(fault.path) >= 0),
    );
    if (found?.times !== undefined) {
      found.times -= 1;
      if (found.times <= 0) {
        this.faults = this.faults.filter((fault) => fault !== found);
      }
    }
    return found;
  }
}

const defaultBody = (status: number) =>
  status < 400 ? {} : { errors: [{ code: status, message: 'Made to fail.' }] };

export const meetFaults = (faults: Faults) =>
  createMiddleware(async (c, next) => {
    const fault = faults.take(c.req.method, c.req.path);
    if (!fault) {
      return next();
    }
    if (fault.delayMs) {
      await wait(fault.delayMs, undefined, { ref: false });
    }
    if (fault.drop) {
      c.env.incoming.socket.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (fault.loseAnswer) {
      await next();
      if (fault.status) {
        c.res = c.json(defaultBody(fault.status), fault.status as ContentfulStatusCode);
        return;
      }
      c.env.incoming.socket.destroy();
      c.res = RESPONSE_ALREADY_SENT;
      return;
    }
    if (fault.status === undefined && fault.body === undefined) {
      return next();
    }
    const { status = 200, body = defaultBody(status) } = fault;
    c.status(status as StatusCode);
    if (status === 204) {
      return c.body(null);
    }
    return typeof body === 'string' ? c.text(body) : c.json(body);
  });
