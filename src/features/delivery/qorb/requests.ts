import type { PickedFile } from '@/platform/imagePicker';
import { postFiles } from '@/services/files/postFiles';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { PhotocardHolder } from '../Photocard';

type Id = number | string;

/** What the back end keeps about the holder of a customer's mobile tickets. */
export interface QorbPhotocard {
  readonly number: string;
  readonly cardHolder?: PhotocardHolder;
}

/** The same for every mobile ticket that the customer buys. */
export const getQorbPhotocardNumber = (customerId: Id, operatorCode = '') =>
  `QUAV${operatorCode}${customerId}`;

const getPhotocardPath = (customerId: Id) =>
  `/customers/${encodeURIComponent(customerId)}/photocard/number`;

/** Rejects with a `GatewayError`, also if the customer has none yet. */
export const getQorbPhotocard = async (
  customerId: Id,
  operatorCode?: string,
): Promise<QorbPhotocard> => {
  const number = getQorbPhotocardNumber(customerId, operatorCode);
  const { data } = await apiGateway.get(
    `${getPhotocardPath(customerId)}/${encodeURIComponent(number)}`,
  );
  return data.result;
};

/** Changes the holder. Returns the stored record, or rejects with a `GatewayError`. */
export const patchQorbPhotocard = async (
  customerId: Id,
  photocard: QorbPhotocard,
): Promise<QorbPhotocard> => {
  const { data } = await apiGateway.patch(
    `${getPhotocardPath(customerId)}/qorb/${encodeURIComponent(photocard.number)}`,
    photocard,
  );
  return data.result;
};

/** Stores the photo for the customer's mobile tickets. Rejects with a `GatewayError`. */
export const uploadQorbsImage = async (customerId: Id | null | undefined, photo: PickedFile) =>
  customerId ? postFiles(`/qorbs/${encodeURIComponent(customerId)}/image`, { photo }) : undefined;
