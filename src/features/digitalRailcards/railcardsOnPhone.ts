import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { httpClient } from '@/platform/httpClient';
import { secureStore } from '@/platform/storage/secureStore';
import { readPicture } from '@/services/files/readPicture';
import { getAuthAccessToken, getSignIn } from '@/services/session/authTokens';
import { removeRailcardPhotos } from '@/services/session/railcardPhotos';
import { createQueue } from '@/services/tasks/createQueue';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { getDeviceInfo } from '@/services/useDeviceInfo';
import { type CustomerDRC, isOnDevice, isOwnedBy, toRailcards } from './railcardRecords';

/** The address that each stored photo came from, so that it comes only once in a run. */
const addresses = new Map<string, string>();
const inTurn = createQueue();

/** A photo that does not come is shown from its address later. */
export const fetchPhoto = async (address: string, customerToken: string, brand: string) => {
  try {
    const { data } = await httpClient.get<Blob>(address, {
      responseType: 'blob',
      headers: {
        'x-customer-token': customerToken,
        'x-access-token': Config.apiAccessToken,
        'x-brand-id': brand,
      },
    });
    return await readPicture(data);
  } catch {
    return undefined;
  }
};

const storePhoto = async (drcId: number, key: string, address: string, token: string) => {
  const signIn = getSignIn();
  const isStored = addresses.get(key) === address && (await secureStore.getItem(key));
  const photo = isStored ? undefined : await fetchPhoto(address, token, Config.appTenant);
  if (!photo || signIn !== getSignIn()) {
    return;
  }
  try {
    await secureStore.setItem(key, photo);
    addresses.set(key, address);
  } catch (failure) {
    captureMessage(`DRC Base64 Image Error: "${failure}".`, { level: 'error', extra: { drcId } });
  }
};

const storePhotos = async (railcards: readonly CustomerDRC[]) => {
  const token = await getAuthAccessToken();
  if (!token) {
    return;
  }
  for (const { id, primaryPhotoUUID, secondaryPhotoUUID } of railcards) {
    if (primaryPhotoUUID) {
      storePhoto(id, `${SecuredItem.DRC_PRIMARY_IMAGE_}${id}`, primaryPhotoUUID, token);
    }
    if (secondaryPhotoUUID) {
      storePhoto(id, `${SecuredItem.DRC_SECONDARY_IMAGE_}${id}`, secondaryPhotoUUID, token);
    }
  }
};

const readStored = async () =>
  toRailcards(JSON.parse((await secureStore.getItem(SecuredItem.DRC_ASSIGNED_ARR)) || '[]'));

/**
 * Keeps the railcards that this phone holds, so that they can be shown without a connection. Their
 * photos follow in the background.
 */
export const storeRailcardsOnPhone = (railcards: readonly CustomerDRC[]) => {
  const signIn = getSignIn();
  return inTurn(async () => {
    const { id: deviceId } = await getDeviceInfo();
    const earlier = await readStored().catch(() => []);
    if (signIn !== getSignIn()) {
      return;
    }
    const held = railcards.filter((railcard) => isOnDevice(railcard, deviceId));
    await secureStore.setItem(
      SecuredItem.DRC_ASSIGNED_ARR,
      // The number of the holder's passport or licence is of no use without a connection.
      JSON.stringify(held.map(({ documentNumber, ...railcard }) => railcard)),
    );
    storePhotos(held);
    await removeRailcardPhotos(earlier.filter(({ id }) => !held.some((one) => one.id === id)));
  });
};

export const getRailcardsOnPhone = async (customerId: number) =>
  (await readStored()).filter((railcard) => isOwnedBy(railcard, customerId));
