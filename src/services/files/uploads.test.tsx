import { act, renderHook, waitFor } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { Timeouts } from '@/config/timeouts';
import { fileStore } from '@/platform/storage/fileStore';
import { secureStore } from '@/platform/storage/secureStore';
import { logout } from '@/services/session/logout';
import { getOwnerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { readUploads } from './uploadRecords';
import { resumeUploads, sendLater } from './uploads';
import { useUploads } from './useUploads';

const backend = startBackend();
const path = /^\/travel-assist\/upload-attachment/;

const createFile = (name: string, type: string, beginning: string) => ({
  name,
  type,
  uri: `data:${type};base64,${btoa(`${beginning} ${name}`)}`,
});
const letter = createFile('letter.pdf', 'application/pdf', '%PDF');
const proof = createFile('proof.pdf', 'application/pdf', '%PDF');
const photo = createFile('IMG_1.png', 'image/png', '\x89PNG');

/** Opens a case and promises its files, as the last step of a form does. */
const promiseFiles = async (files = [letter, proof, photo]) => {
  const opened = backend.world.cases.open({});
  const ownerId = getOwnerId(store.getState());
  await sendLater({ kind: 'prioritySeat', caseId: opened.id, ownerId, files });
  return opened;
};
const countRequests = () => backend.received(/upload-attachment/).length;
const openApp = () => renderHook(useUploads, { wrapper: AppProviders });
const expectNothingLeft = () =>
  waitFor(async () => {
    expect(await readUploads()).toEqual([]);
    expect(await secureStore.getItem(SecuredItem.UPLOADS)).toBeNull();
  });

test('files go out as they are, and leave nothing behind', async () => {
  const write = jest.spyOn(fileStore, 'write');
  const opened = await promiseFiles([letter, photo]);
  const copies = write.mock.calls.map(([name, bytes]) => ({ name, text: `${Buffer.from(bytes)}` }));
  expect(copies).toHaveLength(2);
  expect(copies[0]?.text).not.toContain('PDF');
  await expectNothingLeft();
  for (const { name } of copies) {
    expect(await fileStore.read(name)).toBeUndefined();
  }
  const received = opened.files.map(({ type, bytes }) => [
    type,
    Buffer.from(bytes).toString('latin1'),
  ]);
  expect(received.sort()).toEqual([
    ['application/pdf', '%PDF letter.pdf'],
    ['image/png', '\x89PNG IMG_1.png'],
  ]);
  expect(backend.received(/upload-attachment/)[0]?.headers).not.toHaveProperty('x-customer-token');
});

test.each([
  ['an error', { status: 500 }],
  ['a rate limit', { status: 429 }],
  ['no answer', { drop: true }],
  ['a late answer', { delayMs: 1500, status: 500 }],
])('after %s only the missing file is sent again', async (_failure, fault) => {
  jest.replaceProperty(Timeouts, 'EXTENDED_REQUEST_TIMEOUT', 1000 as never);
  backend.faults.add({ path, ...fault, times: 1 });
  const opened = await promiseFiles();
  await waitFor(async () => expect(await readUploads()).toMatchObject([{ failures: 1 }]));
  await resumeUploads();
  await expectNothingLeft();
  expect(opened.files).toHaveLength(3);
  expect(countRequests()).toBe(4);
});

test('without a connection nothing counts as a failure', async () => {
  backend.faults.add({ path: /./, drop: true });
  const opened = await promiseFiles([letter]);
  for (let round = 0; round < 5; round += 1) {
    await resumeUploads();
  }
  expect(await readUploads()).toMatchObject([{ failures: 0, state: 'waiting' }]);
  backend.faults.clear();
  openApp();
  await expectNothingLeft();
  expect(opened.files).toHaveLength(1);
});

test('a refused file is not repeated until its customer says so, and nobody else hears of it', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ path, status: 403, times: 1 });
  const opened = await promiseFiles([letter]);
  await waitFor(async () => expect(await readUploads()).toMatchObject([{ state: 'missing' }]));
  await act(() => dispatch(logout()));
  await signIn('claims@passenger.example');
  openApp();
  await act(() => resumeUploads());
  expect(document.querySelector('dialog')).toBeNull();
  expect(countRequests()).toBe(1);

  await act(() => dispatch(logout()));
  await signIn('tickets@passenger.example');
  expect((await findAlert('A file is missing')).textContent).toContain('letter.pdf');
  await press('Send again');
  await expectNothingLeft();
  expect(opened.files).toHaveLength(1);
});

test('what fails again and again is named, and can be left out', async () => {
  openApp();
  backend.faults.add({ path, status: 503 });
  await promiseFiles([letter, photo]);
  await waitFor(async () => {
    await act(() => resumeUploads());
    expect((await readUploads()).map(({ state }) => state)).toEqual(['missing', 'missing']);
  });
  const { textContent } = await findAlert('Some files are missing');
  expect(textContent).toContain('letter.pdf, Image 2.');
  await press('Leave out');
  await expectNothingLeft();
});

test.each([
  [413, 'too large'],
  [415, 'files of this kind'],
])('a file that is refused with %s is not sent in vain again', async (status, reason) => {
  backend.faults.add({ path, status, times: 1 });
  const { id: caseId, files } = await promiseFiles([letter]);
  await waitFor(async () => expect(await readUploads()).not.toMatchObject([{ state: 'waiting' }]));
  backend.faults.add({ path, status: 403, times: 1 });
  await sendLater({ kind: 'prioritySeat', caseId, ownerId: null, files: [proof] });
  openApp();
  const { textContent } = await findAlert('A file is missing');
  for (const part of ['letter.pdf.', reason, Config.customerServicePhoneNumber]) {
    expect(textContent).toContain(part);
  }
  await press('OK');
  await press('Send again');
  await expectNothingLeft();
  expect(files).toHaveLength(1);
  expect(countRequests()).toBe(3);
});

test('photos of a report whose answer named no case are reported as missing', async () => {
  openApp();
  await sendLater({ kind: 'faultReport', caseId: undefined, ownerId: null, files: [photo] });
  expect((await findAlert('A file is missing')).textContent).toContain('can no longer be sent');
  await press('OK');
  await expectNothingLeft();
  expect(countRequests()).toBe(0);
});
