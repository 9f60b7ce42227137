import useSWR from 'swr';
import { useConfig } from '@/config/Config';
import type { LiveCoach } from '@/model/live/records';
import { apiGateway } from '@/services/gateway/apiGateway';

/** What a train is usually like, judging by earlier runs. */
export interface ServiceOutlook {
  readonly serviceId?: string;
  /** The percentage of seats taken. */
  readonly avgLoading?: number;
  readonly coaches?: readonly LiveCoach[];
}

interface OutlookLeg {
  readonly from?: string;
  readonly to?: string;
  readonly std: string;
  readonly sta: string;
  readonly legId?: string;
}

const postServiceOutlook = async ({
  from,
  legId,
  std,
  sta,
  to,
}: OutlookLeg): Promise<{ readonly services?: readonly ServiceOutlook[] }> => {
  const { data } = await apiGateway.post('/departure-boards/service-outlook', {
    journeys: [{ id: '1', legs: [{ from, id: String(legId), std, sta, to }] }],
  });
  return data;
};

export const useServiceOutlook = (
  from: string | undefined,
  to: string | undefined,
  std: string,
  sta: string,
  legId: string | undefined,
  isEnabled = true,
) => {
  const { stationsRefreshInterval } = useConfig();
  const { data, error } = useSWR(
    isEnabled ? (['service-outlook', from, to, std, sta] as const) : null,
    () => postServiceOutlook({ from, to, std, sta, legId }),
    {
      refreshInterval: stationsRefreshInterval,
      // The key changes when the times arrive; the leg must not go blank then.
      keepPreviousData: true,
    },
  );
  return { data: data?.services?.[0], loading: data === undefined && !error, error };
};
