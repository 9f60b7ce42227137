/**
 * The same answers in other ways that the app takes as well, as nobody knows which the operator's back end
 * chooses. `startBackend({ otherAnswers: 1 })`, the environment variable `OTHER_ANSWERS=1`, or while it runs:
 *
 *   curl -X POST http://127.0.0.1:4010/__control/other-answers -d '{"way": 1}'
 *
 * Each path has one of two ways, by its length; with 2 in place of 1 it has the other one. In both, an answer that
 * says nothing comes without a body.
 *
 *                     odd                     even
 *   an empty list     is null                 is left out
 *   an id             is a text               of digits is a number, as is a station's code
 *   an id with "/"    begins with one         does not
 *   a linked record   is {"link": its key}    is its key
 */
import { createMiddleware } from 'hono/factory';
import { isRecord, toId } from '@/model/build';

export type OtherAnswers = {
  /** 0 for the usual answers. */
  way: number;
};

const idName = /^(id|nlc)$|Id$/;

const changeId = (id: unknown, isOdd: boolean) => {
  const text = `${id}`;
  if (text.includes('/')) {
    return isOdd ? `/${toId(text)}` : toId(text);
  }
  return !isOdd && /^[1-9]\d{0,14}$/.test(text) ? Number(text) : text;
};

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

const change = (value: unknown, isOdd: boolean): unknown => {
  if (isEmptyList(value)) {
    return isOdd ? null : undefined;
  }
  if (Array.isArray(value)) {
    return value.map((item) => change(item, isOdd));
  }
  if (!isRecord(value)) {
    return value;
  }
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      idName.test(name) && (typeof field === 'string' || typeof field === 'number')
        ? changeId(field, isOdd)
        : change(field, isOdd),
    ]),
  );
};

/** Moves the records below `value` that have an id into `links`. */
const link = (value: unknown, links: Record<string, unknown>, isOdd: boolean): unknown => {
  const replace = (name: string, field: unknown) => {
    const linked = link(field, links, isOdd);
    if (!isRecord(linked) || !linked.id) {
      return linked;
    }
    const key = `${linked.id}`.includes('/') ? `${linked.id}` : `/${name}/${linked.id}`;
    links[key] ??= linked;
    const isSame = JSON.stringify(links[key]) === JSON.stringify(linked);
    return isSame ? (isOdd ? { link: key } : key) : linked;
  };
  if (Array.isArray(value)) {
    return value.map((item) => replace('items', item));
  }
  return isRecord(value)
    ? Object.fromEntries(Object.entries(value).map(([name, field]) => [name, replace(name, field)]))
    : value;
};

const linkResult = (body: unknown, isOdd: boolean) => {
  if (!isRecord(body) || !body.result) {
    return body;
  }
  const links = {};
  const result = link(body.result, links, isOdd);
  return Object.keys(links).length > 0 ? { ...body, result, links } : body;
};

const saysNothing = (body: unknown): boolean =>
  body === undefined ||
  (isRecord(body) &&
    Object.entries(body).every(([name, value]) => name === 'result' && saysNothing(value)));

export const answerOtherwise = (others: OtherAnswers) =>
  createMiddleware(async (c, next) => {
    await next();
    const isJson = c.res.headers.get('content-type')?.startsWith('application/json');
    if (!others.way || !c.res.ok || !isJson) {
      return;
    }
    const isOdd = (c.req.path.length + others.way) % 2 === 0;
    const body = change(await c.res.json(), isOdd);
    c.res =
      c.res.status === 200 && saysNothing(body)
        ? c.body(null, 204)
        : c.json(linkResult(body, isOdd) as object, c.res.status as 200);
  });
