import { act, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { SecuredItem } from '@/config/storageKeys';
import { getDeviceUniqueId } from '@/platform/installation';
import { secureStore } from '@/platform/storage/secureStore';
import { logout } from '@/services/session/logout';
import { useSession } from '@/services/session/useSession';
import { dispatch, store } from '@/store/handle';
import { readyPhoto } from '../../../backend/world/holderPhotos';
import { setCustomerDRCs, setRailcardId } from './digitalRailcardsSlice';
import { readRailcards } from './railcardList';
import { getRailcardsOnPhone } from './railcardsOnPhone';
import { getCustomerDRC } from './requests';
import { useStoringCustomerDRC } from './useStoringCustomerDRC';

const backend = startBackend();
const HERE = 7102;
const photoKey = `${SecuredItem.DRC_SECONDARY_IMAGE_}${HERE}` as const;

const Railcards = () => {
  useStoringCustomerDRC(useSession().customerId);
  return null;
};
const getHeld = () => store.getState().digitalRailcards.customerDRCs.map(({ id }) => id);

const putHere = async () => {
  const railcard = backend.world.digitalRailcards.byId(HERE);
  const device2 = { id: await getDeviceUniqueId(), name: 'Phone', addedDate: '2026-07-01' };
  backend.world.digitalRailcards.change(railcard as never, { device2 });
};

test('railcards on this phone are there without a connection, and gone after the sign-out', async () => {
  await signIn('railcards@passenger.example');
  await putHere();
  // As file stores often send it.
  const secondary = { ...readyPhoto, type: 'application/octet-stream' };
  Object.assign(backend.world.digitalRailcards.photosOf(HERE), { secondary });
  await showElement(<Railcards />);
  await waitFor(() => expect(getHeld()).toHaveLength(7));
  await waitFor(async () =>
    expect(await secureStore.getItem(photoKey)).toMatch(/^data:image\/png;base64,iVBOR/),
  );
  expect(await secureStore.getItem(SecuredItem.DRC_ASSIGNED_ARR)).not.toContain('123456789');

  act(() => dispatch(setCustomerDRCs([])));
  backend.faults.add({ path: /railcards$/, delayMs: 500, drop: true });
  await showElement(<Railcards />);
  // At once: the customer stands before the inspector.
  await waitFor(() => expect(getHeld()).toEqual([HERE]), { timeout: 400 });

  await act(() => dispatch(logout()));
  expect(getHeld()).toEqual([]);
  expect(await secureStore.getItem(photoKey)).toBeNull();
  expect(await secureStore.getItem(SecuredItem.DRC_ASSIGNED_ARR)).toBeNull();
});

test('an error page is no photo, and a railcard that has left takes its photos along', async () => {
  await signIn('railcards@passenger.example');
  await putHere();
  backend.faults.add({ path: /secondary$/, status: 200, body: '<h1>Sorry</h1>' });
  await showElement(<Railcards />);
  const primaryKey = `${SecuredItem.DRC_PRIMARY_IMAGE_}${HERE}`;
  await waitFor(async () => expect(await secureStore.getItem(primaryKey)).toBeTruthy());
  expect(await secureStore.getItem(photoKey)).toBeNull();

  const railcard = backend.world.digitalRailcards.byId(HERE);
  backend.world.digitalRailcards.change(railcard as never, { device2: undefined });
  await showElement(<Railcards />);
  await waitFor(async () => expect(await secureStore.getItem(primaryKey)).toBeNull());
});

test('the railcard just bought gets onto the phone, and stays there, whatever answer fails or comes late', async () => {
  const { id } = await signIn('railcards@passenger.example');
  const before = await getCustomerDRC(id);
  const bought = before.find(({ railcardCode }) => railcardCode === 'TSU');
  const isHere = () =>
    waitFor(async () => expect(await getRailcardsOnPhone(id)).toMatchObject([{ id: bought?.id }]));
  dispatch(setRailcardId({ railcardId: bought?.id, railcardAmount: 3000 }));

  backend.faults.add({ path: /device$/, status: 503, times: 1 });
  await readRailcards(id);
  await waitFor(() => expect(backend.received(/^PUT .*device$/)).toHaveLength(1));
  expect(await getRailcardsOnPhone(id)).toEqual([]);

  backend.faults.add({ path: /railcards$/, delayMs: 300, body: before, times: 1 });
  const late = readRailcards(id);
  await waitFor(() => expect(backend.received(/^GET .*railcards$/)).toHaveLength(4));
  await readRailcards(id);
  await isHere();
  await late;
  await isHere();
  expect(store.getState().digitalRailcards.customerDRCs).toContainEqual(
    expect.objectContaining({ id: bought?.id, device1: expect.anything() }),
  );

  backend.faults.add({ path: /railcards$/, body: { errors: [{ code: 1 }] } });
  await readRailcards(id).catch(() => {});
  await isHere();
});

test('of two readings the earlier one counts if the later one fails', async () => {
  const { id } = await signIn('railcards@passenger.example');
  backend.faults.add({ path: /railcards$/, delayMs: 200, times: 1 });
  const earlier = readRailcards(id);
  await waitFor(() => expect(backend.received(/^GET .*railcards$/)).toHaveLength(1));
  backend.faults.add({ path: /railcards$/, status: 500, times: 1 });
  expect(await readRailcards(id)).toHaveLength(7);
  await earlier;
  expect(getHeld()).toHaveLength(7);
});
