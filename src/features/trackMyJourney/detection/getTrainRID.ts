import { Timeouts } from '@/config/timeouts';
import type { LiveTrain } from '@/features/commonJourneys/useDeparturesService';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

/** Waits longer for the train's stops than other screens do: on a train the signal is weak. */
export const getTrainRID = async (rid: string): Promise<LiveTrain> => {
  const { data } = await apiGateway.get(`/departure-boards/service/${toPathSegment(rid)}`, {
    timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT,
  });
  return withoutNulls(data);
};
