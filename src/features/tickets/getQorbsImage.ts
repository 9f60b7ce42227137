import { readPicture } from '@/services/files/readPicture';
import { apiGateway } from '@/services/gateway/apiGateway';

/** The photo on the customer's mobile tickets, as a data address. Rejects if there is none. */
export const getQorbsImage = async (customerId?: number | string | null) => {
  if (!customerId) {
    return null;
  }
  const { data } = await apiGateway.get<Blob>(`/qorbs/${encodeURIComponent(customerId)}/image`, {
    responseType: 'blob',
  });
  const photo = await readPicture(data);
  if (!photo) {
    throw new Error('The answer is no photo.');
  }
  return photo;
};
