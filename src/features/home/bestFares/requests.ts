import { construct, fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

export interface BestFare {
  /** NLC codes. */
  readonly origin: string;
  readonly destination: string;
  /** Pence. */
  readonly price: number;
  readonly destinationImageUrl?: string;
  /** An ISO 8601 duration such as "PT1H5M". */
  readonly averageDuration?: string;
}

/** The destinations that people like best from a station. */
export const getBestFares = async (
  origin: string,
  limit: number,
): Promise<readonly { nlc: string }[]> => {
  const path = `fare-finder/top/destinations/${toPathSegment(origin)}`;
  const { data } = await apiGateway.get(path, { params: { limit } });
  return fields.records<{ nlc: string }>(data.result);
};

export const getBestFaresPrices = async (
  origin: string,
  destinations: readonly string[],
): Promise<readonly BestFare[]> => {
  const codes = destinations.map(toPathSegment).join();
  const { data } = await apiGateway.get(
    `fare-finder/prices/${toPathSegment(origin)}/destinations/${codes}`,
  );
  return fields
    .records<BestFare>(data.result)
    .map((fare) =>
      construct<BestFare>({ ...fare }, fare, { origin: fields.string, destination: fields.string }),
    );
};
