import { StoredItem } from '@/config/storageKeys';
import { deviceModel, operatingSystem } from '@/platform/deviceModel';
import { apiGateway } from '@/services/gateway/apiGateway';
import { deleteFCMtoken } from '@/services/session/requests';
import { getItem, setItem } from '@/services/storage';

type Id = number | string;

/** Registers the phone for the customer's push messages. Resolves with null if that fails. */
export const postPushDeviceToken = async (
  customerId: Id,
  deviceToken: string,
  deviceName: string,
): Promise<{ readonly id?: Id } | null> => {
  try {
    const { data } = await apiGateway.post(
      `/customers/${encodeURIComponent(customerId)}/device-registration`,
      { authority: 'firebase', deviceName, deviceToken },
    );
    return data.result ?? null;
  } catch {
    return null;
  }
};

/**
 * Registers the phone and stores what the sign-out needs to unregister it. Resolves with whether the back end
 * has taken it.
 */
export const registerDevice = async (customerId: Id, token: string) => {
  const registration = await postPushDeviceToken(customerId, token, deviceModel);
  if (registration?.id) {
    await setItem(
      StoredItem.CLOUD_MESSAGING_INFO,
      JSON.stringify({
        device: deviceModel,
        platform: operatingSystem,
        token,
        fcmTokenId: registration.id,
      }),
    );
  }
  return Boolean(registration?.id);
};

/**
 * Replaces the phone's registration, if there is one, when it gets a new token. Resolves with whether that
 * was done.
 */
export const renewRegistration = async (customerId: Id, token: string) => {
  const { fcmTokenId } = JSON.parse((await getItem(StoredItem.CLOUD_MESSAGING_INFO)) ?? '{}');
  if (!fcmTokenId) {
    return false;
  }
  await deleteFCMtoken(customerId, fcmTokenId);
  return registerDevice(customerId, token);
};
