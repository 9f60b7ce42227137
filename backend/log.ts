import { createMiddleware } from 'hono/factory';
import type { Environment } from './http';

/** Logs one line per request, with the reason if it was refused. */
export const logRequests = createMiddleware<Environment>(async (c, next) => {
  const started = performance.now();
  await next();
  const { pathname, search } = new URL(c.req.url);
  const reason = c.get('refusal');
  console.log(
    [
      new Date().toTimeString().slice(0, 8),
      c.res.status,
      c.req.method.padEnd(6),
      pathname + search,
      `(${Math.round(performance.now() - started)} ms)`,
      reason ? `- ${reason}` : '',
    ].join(' '),
  );
});
