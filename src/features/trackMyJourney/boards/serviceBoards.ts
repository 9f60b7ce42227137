import { Config } from '@/config/Config';
import { Timeouts } from '@/config/timeouts';
import type { LiveCallingPoint } from '@/model/live/records';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

/** A train's call at one station. */
export interface BoardRow extends LiveCallingPoint {
  readonly isDeparted?: boolean;
}

/** One train at the two ends of a customer's ride. */
export interface ServiceBoard {
  readonly at?: BoardRow;
  /** Where the customer alights, on a board of departures. */
  readonly to?: BoardRow;
  /** Where the customer boards, on a board of arrivals. */
  readonly from?: BoardRow;
}

const readBoard =
  (end: 'to' | 'from') =>
  async (at: string, other: string, rid: string): Promise<ServiceBoard> => {
    const [train, here, there] = [rid, at, other].map(toPathSegment);
    const { data } = await apiGateway.get(
      `/departure-boards/service/${train}/at/${here}/${end}/${there}`,
      { baseURL: Config.liveDeparturesArrivalsURL, timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT },
    );
    return withoutNulls(data);
  };

/** The train `rid` at the boarding station `at`, and at the station `to`. */
export const getDeparturesDepartureBoard = readBoard('to');

/** The train `rid` at the alighting station `at`, and at the station `from`. */
export const getArrivalsDepartureBoard = readBoard('from');

/** The train does not serve the customer's boarding station, and has not left it before. */
export const isBoardingCancelled = (at: BoardRow | undefined) =>
  Boolean(at?.isCancelled && !at.atd && !at.isDeparted);
