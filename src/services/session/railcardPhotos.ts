import { SecuredItem } from '@/config/storageKeys';
import { fields } from '@/model/build';
import { secureStore } from '@/platform/storage/secureStore';

/** Deletes what the phone keeps of the holders of these railcards. */
export const removeRailcardPhotos = (railcards: readonly { readonly id: number }[]) =>
  Promise.all(
    railcards.flatMap(({ id }) => [
      secureStore.removeItem(`${SecuredItem.DRC_PRIMARY_IMAGE_}${id}`),
      secureStore.removeItem(`${SecuredItem.DRC_SECONDARY_IMAGE_}${id}`),
    ]),
  );

/** Deletes the railcards on this phone. */
export const removeRailcards = async () => {
  const railcards = await secureStore.getItem(SecuredItem.DRC_ASSIGNED_ARR);
  await secureStore.removeItem(SecuredItem.DRC_ASSIGNED_ARR);
  await removeRailcardPhotos(fields.records(JSON.parse(railcards || '[]')));
};
