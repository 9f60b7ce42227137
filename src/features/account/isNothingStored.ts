import { type GatewayError, isRefusedByBackEnd } from '@/services/gateway/gatewayError';

/**
 * Whether the back end answers 404 because the customer has stored nothing yet. A gateway that restarts answers the
 * same, and says nothing about it.
 */
export const isNothingStored = (failure: unknown) =>
  (failure as Partial<GatewayError>).status === 404 && isRefusedByBackEnd(failure);
