import { createMiddleware } from 'hono/factory';
import type { Environment, Request } from './http';

export type ReceivedRequest = {
  method: string;
  /** Without the query. */
  path: string;
  query: Record<string, string>;
  /** Their names are in small letters. */
  headers: Record<string, string>;
  /**
   * JSON and forms as objects, files as bytes, anything else as text; nothing without a body. Parts of a
   * form with the same name are a list.
   */
  body: unknown;
};

const readBody = async ({ req }: Request) => {
  if (req.header('content-type')?.startsWith('multipart/form-data')) {
    const form = await req.formData();
    return Object.fromEntries(
      Array.from(form.keys(), (name) => {
        const parts = form.getAll(name);
        return [name, parts.length > 1 ? parts : parts[0]];
      }),
    );
  }
  if (/^(image|application\/pdf)/.test(req.header('content-type') ?? '')) {
    return new Uint8Array(await req.arrayBuffer());
  }
  const text = await req.text();
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
};

/** Tells a test about every request before it is answered. */
export const tellRequests = (onRequest: (request: ReceivedRequest) => void) =>
  createMiddleware<Environment>(async (c, next) => {
    const { method, path } = c.req;
    onRequest({
      method,
      path,
      query: c.req.query(),
      headers: c.req.header(),
      body: await readBody(c),
    });
    return next();
  });
