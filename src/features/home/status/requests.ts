import { Config } from '@/config/Config';
import { fields } from '@/model/build';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';

/** One of the operator's own routes. */
export interface RouteStatus {
  readonly id: string | number;
  readonly name: string;
  readonly color: string;
  /** A `RoutesStatus`. */
  readonly state: number;
  readonly summary: string;
}

interface LineStatus {
  readonly status?: number;
  readonly name?: string;
  readonly summary?: string;
}

export interface LondonLine {
  readonly id: string;
  readonly name: string;
  readonly statuses?: readonly LineStatus[];
}

export const getRoutes = async (): Promise<readonly RouteStatus[]> => {
  const { data } = await apiGateway.get(`rainbow/${Config.appTenant}`);
  return fields.records<RouteStatus>(data);
};

export const getTflRoutes = async (): Promise<readonly LondonLine[]> => {
  const { data } = await apiGateway.get('rainbow/tfl');
  return fields.records<LondonLine>(withoutNulls(data));
};
