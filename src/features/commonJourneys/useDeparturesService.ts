import useSWR from 'swr';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { LiveCallingPoint } from '@/model/live/records';
import { apiGateway } from '@/services/gateway/apiGateway';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import type { ServiceNotice } from './bulletins/bulletinRules';

export interface LiveTrain {
  readonly operator?: string;
  readonly locations?: readonly LiveCallingPoint[];
  readonly bulletin?: ServiceNotice | null;
}

const getDeparturesService = async (serviceId: string): Promise<LiveTrain> => {
  const { data } = await apiGateway.get(
    `/departure-boards/service/${encodeURIComponent(serviceId)}`,
  );
  return data;
};

/** Requests nothing without a service id. */
export const useDeparturesService = (
  serviceId: string | undefined,
  legId: string | undefined,
  isEnabled = true,
  isRefreshed = true,
) => {
  const { stationsRefreshInterval } = useConfig();
  const { mixpanelTrackEvent } = useMixpanel();
  const { data, error } = useSWR(
    isEnabled && serviceId ? (['departing-service', serviceId, legId] as const) : null,
    ([, id]) => getDeparturesService(id),
    {
      refreshInterval: isRefreshed ? stationsRefreshInterval : 0,
      onError: (failure) =>
        mixpanelTrackEvent(MIXPANEL_PROPERTY.ERROR, { error_msg: failure?.message }),
    },
  );
  return {
    departureService: data,
    departureServiceLoading: Boolean(serviceId) && data === undefined && !error,
    departureServiceError: error,
  };
};
