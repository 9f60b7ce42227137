import { startBackend } from '@/app/testing/startBackend';
import '@/app/testing/startStore';
import { UnreadableFile } from '@/platform/UnreadableFile';
import { createFileSender } from './createFileSender';
import { postDirectly } from './postDirectly';
import { createForm, postFiles } from './postFiles';

const backend = startBackend();
const photo = { name: 'a.png', type: 'image/png', uri: `data:image/png;base64,${btoa('a')}` };
const other = { ...photo, name: 'b.png', uri: `data:image/png;base64,${btoa('b')}` };

test('a form keeps its order, repeats lists and leaves out what has no value', async () => {
  backend.faults.add({ path: '/form', body: { id: 7 } });
  const fields = { text: '', no: null, none: undefined, count: 1, isDark: false };
  const answer = await postFiles('/form', { ...fields, images: [photo, other], last: 'x' });
  expect(answer).toEqual({ id: 7 });
  const body = backend.received('POST /form')[0]?.body as Record<string, unknown>;
  const images = body.images as File[];
  expect(Object.entries(body)).toEqual([
    ['text', ''],
    ['count', '1'],
    ['isDark', 'false'],
    ['images', images],
    ['last', 'x'],
  ]);
  expect(images.map(({ name, type }) => [name, type])).toEqual([
    ['a.png', 'image/png'],
    ['b.png', 'image/png'],
  ]);
});

test('a file that has gone is told apart from a failed request', async () => {
  const gone = { ...photo, uri: 'blob:gone' };
  await expect(postFiles('/form', { image: gone })).rejects.toBeInstanceOf(UnreadableFile);
  expect(backend.received('POST /form')).toHaveLength(0);
});

test('a form can go out past the gateway, with other headers', async () => {
  backend.faults.add({ path: '/direct', body: { id: 7 } });
  const form = await createForm({ photo });
  expect(await postDirectly('/direct', form, { 'X-Brand-ID': 'orvane' })).toEqual({ id: 7 });
  const [request] = backend.received('POST /direct');
  expect(request?.body).toMatchObject({ photo: { name: 'a.png', type: 'image/png' } });
  expect(request?.headers).toMatchObject({ 'x-brand-id': 'orvane' });
  expect(request?.headers).not.toHaveProperty('x-trace-token');

  backend.faults.add({ path: '/direct', body: '<html>Sign in to the station Wi-Fi</html>' });
  await expect(postDirectly('/direct', form)).rejects.not.toHaveProperty('response.status');
});

test('the next try sends only what the back end has not taken', async () => {
  backend.faults.add({ path: '/images', body: 'id' });
  backend.faults.add({ path: '/images', status: 503, times: 1 });
  const send = createFileSender((image) => postFiles('/images', { image }));
  await expect(send(photo)).rejects.toMatchObject({ status: 503 });
  expect(await send(other)).toBe('id');
  expect(await Promise.all([send(photo), send(other)])).toEqual(['id', 'id']);
  expect(backend.received('POST /images')).toHaveLength(3);
});
