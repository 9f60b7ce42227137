import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { type HttpRequest, sendRequest } from './http';

interface Echo {
  readonly method: string;
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body: string;
}

let server: Server;
let baseURL: string;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const { method, url, headers } = request;
    if (url === '/page') {
      response.writeHead(200, { 'X-Kind': 'page' }).end('<html>');
    } else if (url === '/gone') {
      response.writeHead(404).end('{"reason":"gone"}');
    } else if (url === '/unfinished') {
      response.writeHead(200, { 'Content-Length': 100 }).write('{"first":');
    } else if (url === '/cut') {
      response.writeHead(200, { 'Content-Length': 100 });
      response.write('{"first":', () => response.destroy());
    } else {
      response.end(JSON.stringify({ method, url, headers, body: await text(request) }));
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const send = (request: HttpRequest) => sendRequest<Echo>({ baseURL, ...request });
const failure = (request: HttpRequest) => send(request).catch((error) => error);

it.each([
  ['/a', { b: 'x & ü', none: undefined, nothing: null, no: false }, '/a?b=x+%26+%C3%BC&no=false'],
  [
    'a?b=1',
    { c: [1, undefined, 2], at: new Date(0) },
    '/a?b=1&c%5B%5D=1&c%5B%5D=2&at=1970-01-01T00%3A00%3A00.000Z',
  ],
  ['a', {}, '/a'],
])('%s with the query %j goes to %s', async (url, params, expected) => {
  expect((await send({ url, params })).data.url).toBe(expected);
  const whole = { baseURL: 'http://127.0.0.1:1', url: `${baseURL}${url.replace('/', '')}` };
  expect((await send({ ...whole, params })).data.url).toBe(expected);
});

const form = new FormData();
form.append('name', 'Ann');

it.each([
  [{ name: 'Ann' }, 'application/json', '{"name":"Ann"}'],
  ['name=Ann', 'application/x-www-form-urlencoded;charset=utf-8', 'name=Ann'],
  [
    new URLSearchParams({ name: 'A n' }),
    'application/x-www-form-urlencoded;charset=utf-8',
    'name=A+n',
  ],
  [
    form,
    expect.stringMatching(/^multipart\/form-data; boundary=/),
    expect.stringMatching(/name="name"\s+Ann/),
  ],
  [undefined, undefined, ''],
])('the body %p goes out as %s', async (data, type, body) => {
  const { data: echo } = await send({ method: 'post', url: 'a', data });
  expect([echo.headers['content-type'], echo.body]).toEqual([type, body]);
});

it('takes header names in any case, and a form cannot be given the wrong type', async () => {
  const headers = { 'CONTENT-type': 'text/plain', 'X-Count': 1, 'x-none': undefined };
  const { data: sent } = await send({ method: 'patch', url: 'a', data: 'text', headers });
  expect(sent).toMatchObject({ method: 'PATCH', headers: { 'content-type': 'text/plain' } });
  expect(sent.headers).toMatchObject({ 'x-count': '1', accept: expect.stringContaining('json') });
  expect(sent.headers).not.toHaveProperty('x-none');
  const { data } = await send({ method: 'post', url: 'a', data: form, headers });
  expect(data.headers['content-type']).toContain('boundary=');
});

it('reads a body as it is asked to', async () => {
  expect(await send({ url: 'page' })).toMatchObject({
    data: '<html>',
    headers: { 'x-kind': 'page' },
  });
  expect((await send({ url: 'a', responseType: 'text' })).data).toMatch(/^{"method":"GET"/);
  const { data } = await sendRequest<ArrayBuffer>({
    baseURL,
    url: 'page',
    responseType: 'arraybuffer',
  });
  expect(data.byteLength).toBe(6);
  const blob = await sendRequest<Blob>({ baseURL, url: 'page', responseType: 'blob' });
  expect(blob.data.size).toBe(6);
});

it.each<[string, HttpRequest, object]>([
  [
    'a refusal',
    { url: 'gone' },
    { code: 'ERR_BAD_REQUEST', response: { status: 404, data: { reason: 'gone' } } },
  ],
  [
    'a page in place of JSON',
    { url: 'page', responseType: 'json' },
    { code: 'ERR_BAD_RESPONSE', response: { status: 200, data: '<html>' } },
  ],
  [
    'a body that never ends',
    { url: 'unfinished', timeout: 100 },
    { code: 'ECONNABORTED', message: 'timeout of 100ms exceeded' },
  ],
  ['a body that breaks off', { url: 'cut' }, { code: undefined, message: 'Network Error' }],
  [
    'no connection',
    { baseURL: 'http://127.0.0.1:1', url: 'a' },
    { code: undefined, message: 'Network Error' },
  ],
  [
    'a request given up before',
    { url: 'a', signal: AbortSignal.abort() },
    { code: 'ERR_CANCELED' },
  ],
])('%s fails as such', async (_what, request, expected) => {
  expect(await failure(request)).toMatchObject({ name: 'HttpError', ...expected });
});

it('can be given up, and can take other statuses for success', async () => {
  const controller = new AbortController();
  const given = failure({ url: 'unfinished', signal: controller.signal });
  setTimeout(() => controller.abort(), 50);
  expect(await given).toMatchObject({ code: 'ERR_CANCELED', response: undefined });
  expect(await send({ url: 'gone', isSuccess: (status) => status === 404 })).toMatchObject({
    status: 404,
  });
});

it('ends in time where the reader of a broken body is left waiting', async () => {
  const answer = { text: () => new Promise(() => {}) } as Partial<Response>;
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer as Response);
  expect(await failure({ url: 'a', timeout: 20 })).toMatchObject({ code: 'ECONNABORTED' });
  expect(fetched.mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
  fetched.mockRestore();
});
