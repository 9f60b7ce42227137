import useSWR from 'swr';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';

/** A train that fits the customer's journey. */
export interface FaultJourney {
  /** The ends of the train's own way. */
  readonly origin?: string;
  readonly destination?: string;
  /** "yyyy-MM-dd" */
  readonly departureDate?: string;
  readonly departureTime?: string;
}

export interface FaultJourneyQuery {
  readonly originCRS: string;
  readonly destinationCRS: string;
  /** "yyyy-MM-dd'T'HH:mm:ss", as picked. */
  readonly departureDate: string;
}

const getFaultJourneys = async (params: FaultJourneyQuery) => {
  const { data } = await apiGateway.get('/fault-report/journeys', { params });
  return fields.records<FaultJourney>(data.journeys);
};

/** The trains for a journey; nothing is read without one. */
export const useFaultJourneys = (query?: FaultJourneyQuery) => {
  const { data, error } = useSWR(
    query ? (['getFaultJourneys', query] as const) : null,
    ([, asked]) => getFaultJourneys(asked),
  );
  return { journeys: data, isLoading: Boolean(query) && !data && !error, error };
};
