import { waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { SecuredItem } from '@/config/storageKeys';
import { getDeviceUniqueId } from '@/platform/installation';
import { secureStore } from '@/platform/storage/secureStore';
import { useSession } from '@/services/session/useSession';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { dispatch, store } from '@/store/handle';
import { setCustomerDRCs } from './digitalRailcardsSlice';
import { useStoringCustomerDRC } from './useStoringCustomerDRC';

const backend = startBackend();
const HERE = 2;

const Railcards = () => {
  useStoringCustomerDRC(useSession().customerId, useDeviceInfo().deviceInfo);
  return null;
};
const getHeld = () => store.getState().digitalRailcards.customerDRCs.map(({ id }) => id);

test('railcards on this phone are there without a connection, with their photos', async () => {
  const { id } = await signIn('tickets@passenger.example');
  const railcards = backend.world.digitalRailcards.of(id);
  const device2 = { id: await getDeviceUniqueId(), name: 'Phone', addedDate: '2026-07-01' };
  railcards.push(...railcards.map((railcard) => ({ ...railcard, id: HERE, device2 })));
  await showElement(<Railcards />);
  await waitFor(() => expect(getHeld()).toHaveLength(2));
  await waitFor(async () =>
    expect(await secureStore.getItem(`${SecuredItem.DRC_PRIMARY_IMAGE_}${HERE}`)).toMatch(
      /^data:image\/png;base64,iVBOR/,
    ),
  );

  dispatch(setCustomerDRCs([]));
  backend.faults.add({ path: /railcards$/, drop: true });
  await showElement(<Railcards />);
  await waitFor(() => expect(getHeld()).toEqual([HERE]));
});
