import useSWR from 'swr';
import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { getAuthAccessToken } from '@/services/session/authTokens';
import type { CustomerDRC } from '../railcardRecords';
import { fetchPhoto } from '../railcardsOnPhone';

/** The phone's own copy, or else the one from the back end. */
const readPhoto = async ([, key, address]: readonly [string, string, string | undefined]) => {
  const stored = await secureStore.getItem(key).catch(() => null);
  if (stored || !address) {
    return stored;
  }
  return (await fetchPhoto(address, (await getAuthAccessToken()) ?? '', Config.xBrandId)) ?? null;
};

export const useHolderPhotos = ({ id, primaryPhotoUUID, secondaryPhotoUUID }: CustomerDRC) => {
  const { data: primary } = useSWR(
    ['railcardPhoto', `${SecuredItem.DRC_PRIMARY_IMAGE_}${id}`, primaryPhotoUUID],
    readPhoto,
  );
  const { data: secondary } = useSWR(
    ['railcardPhoto', `${SecuredItem.DRC_SECONDARY_IMAGE_}${id}`, secondaryPhotoUUID],
    readPhoto,
  );
  return { primary, secondary };
};
