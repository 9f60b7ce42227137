import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import type { AxiosRequestConfig } from 'axios';
import { httpClient } from './httpClient';

let server: Server;
let baseURL: string;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (request.url === '/unfinished') {
      response.writeHead(200, { 'Content-Length': 100 }).write('{"first":');
    } else {
      const type = request.headers['content-type'];
      response.end(JSON.stringify({ type, body: await text(request) }));
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const bytes = new TextEncoder().encode('train');
const form = new FormData();
form.append('name', 'Ann');

it.each([
  ['a picture', new Blob(['train'], { type: 'image/png' }), 'image/png', 'train'],
  ['a file of no known type', new Blob(['train']), 'application/octet-stream', 'train'],
  ['bytes', bytes.buffer, 'application/octet-stream', 'train'],
  ['a part of some bytes', bytes.subarray(1, 4), 'application/octet-stream', 'rai'],
  ['a form', form, /^multipart\/form-data; boundary=/, /name="name"\s+Ann/],
  ['a record', { name: 'Ann' }, 'application/json', '{"name":"Ann"}'],
])('%s goes out whole and under its own type', async (_what, data, type, body) => {
  const { data: received } = await httpClient.post('a', data, { baseURL });
  expect(received).toEqual({
    type: expect.stringMatching(type),
    body: expect.stringMatching(body),
  });
});

it.each<[string, AxiosRequestConfig, string, string | undefined]>([
  ['no connection', { baseURL: 'http://127.0.0.1:1' }, 'Network Error', undefined],
  [
    'an answer that does not end',
    { url: 'unfinished', timeout: 100 },
    'timeout of 100ms exceeded',
    'ECONNABORTED',
  ],
  ['a request given up', { signal: AbortSignal.abort() }, 'canceled', 'ERR_CANCELED'],
  [
    'a body that cannot be written',
    { method: 'post', data: { id: 1n } },
    'Do not know how to serialize a BigInt',
    undefined,
  ],
])('%s fails as such', async (_what, request, message, code) => {
  // The browser stand-in writes a line for every lost connection.
  jest.spyOn(console, 'error').mockImplementation();
  const failure = await httpClient.request({ baseURL, ...request }).catch((error) => error);
  expect([failure.message, failure.code]).toEqual([message, code]);
});
