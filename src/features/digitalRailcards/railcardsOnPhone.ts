import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { httpClient } from '@/platform/httpClient';
import { secureStore } from '@/platform/storage/secureStore';
import { getAuthAccessToken } from '@/services/session/authTokens';
import type { CustomerDRC } from './railcardRecords';

const isHeldBy = ({ device1, device2 }: CustomerDRC, deviceId: string) =>
  device1?.id === deviceId || device2?.id === deviceId;

export const toDataUrl = (picture: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(`${reader.result}`);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(picture);
  });

/** A photo that does not come is shown from its address later. */
const storePhoto = async (key: string, address: string | undefined, token: string) => {
  if (!address) {
    return;
  }
  try {
    const { data } = await httpClient.get<Blob>(address, {
      responseType: 'blob',
      headers: {
        'x-customer-token': token,
        'x-access-token': Config.apiAccessToken,
        'x-brand-id': Config.appTenant,
      },
    });
    await secureStore.setItem(key, await toDataUrl(data));
  } catch {
    // The earlier photo stays.
  }
};

const storePhotos = async (railcards: readonly CustomerDRC[]) => {
  const token = await getAuthAccessToken();
  if (token) {
    for (const { id, primaryPhotoUUID, secondaryPhotoUUID } of railcards) {
      storePhoto(`${SecuredItem.DRC_PRIMARY_IMAGE_}${id}`, primaryPhotoUUID, token);
      storePhoto(`${SecuredItem.DRC_SECONDARY_IMAGE_}${id}`, secondaryPhotoUUID, token);
    }
  }
};

/** Keeps the railcards that this phone holds, so that they can be shown without a connection. */
export const storeRailcardsOnPhone = async (
  railcards: readonly CustomerDRC[],
  deviceId: string,
) => {
  const held = railcards.filter((railcard) => isHeldBy(railcard, deviceId));
  storePhotos(held);
  await secureStore.setItem(SecuredItem.DRC_ASSIGNED_ARR, JSON.stringify(held));
};

export const getRailcardsOnPhone = async (customerId: number): Promise<readonly CustomerDRC[]> => {
  const stored = await secureStore.getItem(SecuredItem.DRC_ASSIGNED_ARR);
  const railcards: readonly CustomerDRC[] = stored ? JSON.parse(stored) : [];
  return railcards.filter((railcard) => `${railcard.customerId}` === `${customerId}`);
};
