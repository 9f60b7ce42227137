import useSWR from 'swr';
import { useConfig } from '@/config/Config';
import type { LiveCoach } from '@/model/live/records';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { readLive } from '@/services/liveReads';

/** What a train is usually like, judging by earlier runs. */
export interface ServiceOutlook {
  /** The train's id, for `useDeparturesService`. */
  readonly serviceId?: string;
  /** The percentage of seats taken. */
  readonly avgLoading?: number;
  /** The number of coaches. */
  readonly length?: number;
  readonly coaches?: readonly LiveCoach[];
}

interface OutlookLeg {
  readonly from?: string;
  readonly to?: string;
  readonly std: string;
  readonly sta: string;
  readonly legId?: string | number;
}

export const postServiceOutlook = async ({
  from,
  legId,
  std,
  sta,
  to,
}: OutlookLeg): Promise<{ readonly services?: readonly ServiceOutlook[] }> => {
  const { data } = await apiGateway.post('/departure-boards/service-outlook', {
    journeys: [{ id: '1', legs: [{ from, id: String(legId), std, sta, to }] }],
  });
  return withoutNulls(data);
};

/** Legs with the same stations and scheduled times share one answer. */
export const useServiceOutlook = (
  from: string | undefined,
  to: string | undefined,
  std: string,
  sta: string,
  legId: string | number | undefined,
  isEnabled = true,
) => {
  const { stationsRefreshInterval } = useConfig();
  const { data, error } = useSWR(
    isEnabled ? (['service-outlook', from, to, std, sta] as const) : null,
    async () => ({
      asked: { from, to, std },
      ...(await postServiceOutlook({ from, to, std, sta, legId })),
    }),
    { ...readLive(stationsRefreshInterval), keepPreviousData: true },
  );
  // The answer from before a leg's times were known still holds, another train's does not.
  const isForThisLeg =
    data?.asked.from === from &&
    data?.asked.to === to &&
    (data?.asked.std === std || data?.asked.std === '');
  const own = isForThisLeg ? data : undefined;
  return { data: own?.services?.[0], loading: !own && !error, error };
};
