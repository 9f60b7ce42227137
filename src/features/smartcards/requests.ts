import type { SMARTCARD_REPLACEMENT_REASON } from '@/config/smartcards';
import { withoutNulls } from '@/model/withoutNulls';
import type { PickedFile } from '@/platform/imagePicker';
import { postFiles } from '@/services/files/postFiles';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { CustomerSmartcard } from './CustomerSmartcard';

type Id = number | string;

const getSmartcardPath = (customerId: Id) =>
  `/customers/${encodeURIComponent(customerId)}/smartcard`;

export const getSmartcard = async (customerId: Id): Promise<CustomerSmartcard> => {
  const { data } = await apiGateway.get(getSmartcardPath(customerId));
  return withoutNulls(data.result);
};

/** A child's card shows a photo, and ends when the child grows up. */
export type SmartcardHolder =
  | { readonly isOver16: true }
  | {
      readonly isOver16: false;
      /** "yyyy-MM-dd" */
      readonly dateOfBirth: string;
      readonly photo: PickedFile;
    };

export type SmartcardApplication = SmartcardHolder & {
  readonly userId: Id;
  readonly name: string;
  readonly line1: string;
  readonly line2?: string;
  readonly line3?: string;
  readonly town: string;
  readonly postcode: string;
  readonly country: 'GBR';
  readonly autoDrOptedIn: boolean;
};

/** Orders a new smartcard. Rejects with a `GatewayError`. */
export const postSmartcard = async (application: SmartcardApplication) => {
  const { userId, name, line1, line2, line3, town, postcode, country, autoDrOptedIn } = application;
  await postFiles(getSmartcardPath(userId), {
    contactName: name,
    town,
    postCode: postcode,
    country,
    autoDrOptedIn,
    line1,
    line2: line2 || undefined,
    line3: line3 || undefined,
    ...(!application.isOver16 && {
      dateOfBirth: application.dateOfBirth,
      photo: { ...application.photo, name: 'photo.jpg' },
    }),
  });
};

/** Replaces the photo on a child's card; `picture` is a Base64 text. */
export const postSmartcardPhotoChange = async (customerId: Id, picture: string) => {
  const { data } = await apiGateway.post(
    `/smartcard/${encodeURIComponent(customerId)}/child/photo`,
    // The back end takes this type for all pictures.
    { typ: 'jpg', value: picture },
  );
  return data.result;
};

export type ReplacementReason = (typeof SMARTCARD_REPLACEMENT_REASON)[number];

/** Ends the customer's card at once, and orders a new one. */
export const postSmartcardReplace = async (customerId: Id, reason: ReplacementReason) => {
  const { data } = await apiGateway.post(`${getSmartcardPath(customerId)}/replacement`, { reason });
  return data.result;
};
