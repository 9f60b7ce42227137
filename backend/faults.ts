/**
 * Makes chosen requests fail, wait or answer oddly.
 *
 * In a test:
 *   backend.faults.add({ path: '/customers/auth', status: 500 });
 *   backend.faults.add({ method: 'GET', path: /^\/orders\//, delayMs: 12_000, times: 1 });
 *   backend.faults.clear();
 *
 * For a running back end, where `pattern` is a regular expression in place of `path`:
 *   curl -X POST http://127.0.0.1:4010/__control/faults -d '{"pattern": "^/orders/", "drop": true}'
 *   curl -X DELETE http://127.0.0.1:4010/__control/faults
 */
import { setTimeout as wait } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';
import type { StatusCode } from 'hono/utils/http-status';

export type Fault = {
  /** All methods when left out. */
  method?: string;
  /** The whole path, without its query. */
  path: string | RegExp;
  /** Answered in place of the real answer, as is `body`. With neither, the request goes its usual way. */
  status?: number;
  /** A text goes out as it is, anything else as JSON. */
  body?: unknown;
  delayMs?: number;
  /** The connection closes without an answer. */
  drop?: boolean;
  /** For so many requests; all until `clear` when left out. */
  times?: number;
};

export class Faults {
  private faults: Fault[] = [];

  /** Where several fit a request, the latest counts. */
  add(fault: Fault) {
    this.faults.unshift({ ...fault });
  }

  clear() {
    this.faults = [];
  }

  /** The fault that a request meets, counted as used. */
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
