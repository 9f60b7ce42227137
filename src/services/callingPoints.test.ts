import { type Backend, startBackend } from '../../backend/server';
import { getCallingPoints } from './callingPoints';
import { setApiBaseUrl } from './gateway/baseUrl';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
  setApiBaseUrl(`${backend.url}/api/`);
  backend.faults.add({
    path: '/api/jp/stops/7',
    body: { result: { 1: [{ station: { nlc: '5631' } }] } },
  });
});
afterAll(() => backend.close());

it('follows a link below the address of the back end', async () => {
  const links = ['/jp/stops/7', 'jp/stops/7?live=true', `${backend.url}/api/jp/stops/7`];
  for (const link of links) {
    const callingPoint = await getCallingPoints(link);
    expect(callingPoint.route[1]?.[0]?.station?.nlc).toBe('5631');
  }
});

it.each([
  '//elsewhere.example/jp/stops/7',
  '/\\elsewhere.example/jp/stops/7',
  '\\\\elsewhere.example/jp/stops/7',
  '\t//elsewhere.example/jp/stops/7',
  './//elsewhere.example/jp/stops/7',
  'https://elsewhere.example/jp/stops/7',
  'http://127.0.0.1:1@elsewhere.example/jp/stops/7',
  'http://127.0.0.1.elsewhere.example/api/jp/stops/7',
  'javascript:alert(1)',
  '../jp/stops/7',
  '',
  undefined,
])('refuses %j', async (link) => {
  await expect(getCallingPoints(link)).rejects.toThrow('does not lead to the back end');
});

it.each(['@elsewhere.example/stops', './https://elsewhere.example/stops'])(
  'takes %s for a path of the back end',
  async (link) => {
    backend.faults.add({ path: /elsewhere/, status: 410 });
    await expect(getCallingPoints(link)).rejects.toMatchObject({ status: 410 });
  },
);
