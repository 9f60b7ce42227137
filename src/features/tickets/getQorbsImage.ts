import { toDataUrl } from '@/features/digitalRailcards/railcardsOnPhone';
import { apiGateway } from '@/services/gateway/apiGateway';

/** The photo on the customer's mobile tickets, as a data address. Rejects if there is none. */
export const getQorbsImage = async (customerId?: number | string | null) => {
  if (!customerId) {
    return null;
  }
  const { data } = await apiGateway.get<Blob>(`/qorbs/${encodeURIComponent(customerId)}/image`, {
    responseType: 'blob',
  });
  return toDataUrl(data);
};
