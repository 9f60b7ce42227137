/*
 * Fetches a customer's touches through SWR and hands them on as a list, with loading and error
 * beside it.
 */
import useSWR from 'swr';
import type { SmartcardJourneyHistoryEventType } from '@/config/smartcards';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';

/** A card that was held to a gate. */
export interface SmartcardJourneyHistoryEvent {
  readonly dateTime: string;
  readonly type: SmartcardJourneyHistoryEventType;
  readonly attributes?: { readonly LocationName?: string };
}

type History = readonly SmartcardJourneyHistoryEvent[];

export const getSmartcardJourneyHistory = async (customerId: number): Promise<History> => {
  const { data } = await apiGateway.get(
    `/customers/${encodeURIComponent(customerId)}/smartcard/journeys`,
  );
  return fields.records(data);
};

/**
 * One shared constant, so the fallback keeps its identity between renders and a memo that depends
 * on it holds.
 */
const nothing: History = [];

export const useSmartcardJourneyHistory = (customerId: number | null) => {
  const { data, error, isLoading } = useSWR(
    customerId ? (['smartcard-journey-history', customerId] as const) : null,
    ([, id]) => getSmartcardJourneyHistory(id),
  );
  // An error ends loading even while SWR tries again, so the message is not replaced by the
  // loading view.
  return {
    smartcardJourneyHistory: data ?? nothing,
    isLoading: isLoading && !error,
    error,
  };
};
