/*
 * Posts a journey plan request and returns the data of the answer; whatever goes wrong becomes the
 * same unspecified `VandroError`, so callers cannot tell one cause from another.
 */
import { APIErrorMessage } from '@/config/apiErrors';
import type { Search } from '@/model/journeyPlan/Search';
import type { JourneyPlanAnswer } from '@/model/journeyPlan/Services';
import { apiGateway } from '@/services/gateway/apiGateway';
import { VandroError } from '@/services/gateway/VandroError';

export const getServices = async (
  body: ReturnType<Search['getRequestBody']>,
): Promise<JourneyPlanAnswer | undefined> => {
  try {
    const { data } = await apiGateway.post('/jp/journey-plan', body, { readsErrors: true });
    return data;
  } catch {
    throw new VandroError(APIErrorMessage.UNSPECIFIED);
  }
};
