import { fields } from '@/model/build';
import type { PickedFile } from '@/platform/imagePicker';
import { postFiles } from '@/services/files/postFiles';
import { apiGateway } from '@/services/gateway/apiGateway';
import { confirmChange } from '@/services/gateway/confirmChange';
import { toPathSegment } from '@/services/gateway/pathSegment';

type CustomerId = number | null | undefined;

/** The photos that wait for their approval. */
export const getQorbsImageChanges = async (customerId: number) => {
  const { data } = await apiGateway.get(`/qorbs/image/${toPathSegment(customerId)}/changes`, {
    params: { status: 'pending' },
  });
  return fields.records(data.result);
};

/** Replaces the photo on the customer's mobile tickets. */
export const changeQorbsImage = async (customerId: CustomerId, photo: PickedFile) => {
  if (!customerId) {
    return undefined;
  }
  const path = `/qorbs/${toPathSegment(customerId)}/image/change`;
  return confirmChange(() => postFiles(path, { photo }), {
    read: () => getQorbsImageChanges(customerId),
    isDone: (changes, before = []) => changes.length > before.length,
    key: ['changeQorbsImage', customerId, photo.uri],
    isRepeatable: true,
    doubtsRefusal: true,
  });
};
