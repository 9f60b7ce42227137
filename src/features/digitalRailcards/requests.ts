import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { DeviceInfo } from '@/services/useDeviceInfo';
import { type CustomerDRC, type DRCToBuy, toRailcards } from './railcardRecords';

type Id = number | string;

export const getRailcardPath = (customerId: Id, railcardId: Id) =>
  `/digital-railcards/${toPathSegment(customerId)}/railcards/${toPathSegment(railcardId)}`;

/** The railcards on sale. */
export const getDigitalRailcards = async (): Promise<readonly DRCToBuy[]> => {
  const { data } = await apiGateway.get('/digital-railcards/');
  return fields.records<DRCToBuy>(data).map((railcard) => ({
    ...railcard,
    uniqueSellingPoints: fields.strings(railcard.uniqueSellingPoints),
  }));
};

/** Every railcard of the customer, whatever its state. */
export const getCustomerDRC = async (customerId: Id): Promise<readonly CustomerDRC[]> => {
  const { data } = await apiGateway.get(
    `/digital-railcards/${toPathSegment(customerId)}/railcards`,
  );
  return toRailcards(data);
};

/** Puts a device into one of the railcard's two places, from which it drives out any other. */
export const putDRCDevice = async (
  customerId: Id,
  railcardId: Id,
  slot: 1 | 2,
  device: DeviceInfo,
): Promise<unknown> => {
  const path = `${getRailcardPath(customerId, railcardId)}/device`;
  const { data } = await apiGateway.put(path, { [`device${slot}`]: device });
  return data;
};

/** The back end takes the mark off the customer's other railcards. */
export const putFavoriteDRC = async (customerId: Id, railcardId: Id): Promise<unknown> => {
  const { data } = await apiGateway.put(`${getRailcardPath(customerId, railcardId)}/favourite`, {});
  return data;
};

export const deleteFavoriteDRC = async (customerId: Id, railcardId: Id): Promise<unknown> => {
  const { data } = await apiGateway.delete(`${getRailcardPath(customerId, railcardId)}/favourite`);
  return data;
};
