import { appendFile } from '@/platform/formFile';
import type { PickedFile } from '@/platform/imagePicker';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

type CustomerId = number | null | undefined;

/** The photos that wait for their approval, in `result`. */
export const getQorbsImageChanges = async (
  customerId: number,
): Promise<{ readonly result?: readonly unknown[] }> => {
  const { data } = await apiGateway.get(`/qorbs/image/${toPathSegment(customerId)}/changes`, {
    params: { status: 'pending' },
  });
  return data;
};

/** Replaces the photo on the customer's mobile tickets. */
export const changeQorbsImage = async (customerId: CustomerId, photo: PickedFile) => {
  if (!customerId) {
    return undefined;
  }
  const form = new FormData();
  await appendFile(form, 'photo', photo);
  const { data } = await apiGateway.post(`/qorbs/${toPathSegment(customerId)}/image/change`, form, {
    headers: { 'Content-Type': 'multipart/form-data' },
  });
  return data;
};
