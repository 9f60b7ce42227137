import { DRC_TYPE } from '@/config/digitalRailcards';
import type { IdentityDocument, OrderDRCDetails } from './railcardOrder';

/** What the back end makes a new or renewed railcard from. */
export interface DRCOrderPayload {
  readonly customerId: string | number;
  readonly discountId?: string | number | null;
  readonly railcardExpirationLength?: string;
  readonly railcardCode?: string;
  readonly primaryTitle: string;
  readonly primaryFirstName: string;
  readonly primaryLastName: string;
  readonly dateOfBirth?: string;
  readonly documentType?: string;
  readonly documentNumber?: string;
  readonly secondaryTitle: string;
  readonly secondaryFirstName: string;
  readonly secondaryLastName: string;
  readonly primaryPhotoUri?: string;
  readonly secondaryPhotoUri: string | null;
  readonly oldRailcardId?: string;
}

type OrderParts = Pick<DRCOrderPayload, 'customerId' | 'discountId'> &
  Pick<
    OrderDRCDetails,
    | 'cardholderInfo'
    | 'document'
    | 'primaryPhotoUri'
    | 'secondaryPhotoUri'
    | 'selectedRailcard'
    | 'selectedYearsLength'
    | 'oldRailcardId'
  >;

const withoutAgeCheck: readonly (string | undefined)[] = [
  DRC_TYPE.NEW,
  DRC_TYPE['2TR'],
  DRC_TYPE.FAM,
];

/** Whether the holder proves their age with an identity document when buying the railcard. */
export const needsAgeCheck = (railcardCode?: string) => !withoutAgeCheck.includes(railcardCode);

/**
 * The store keeps the document of the last order, which may be somebody else's. A new railcard has one of its
 * own if the age was checked; a renewal brings one along for the others.
 */
const getOwnDocument = ({
  document,
  selectedRailcard,
  oldRailcardId,
}: OrderParts): Partial<IdentityDocument> =>
  needsAgeCheck(selectedRailcard.railcardCode) === !oldRailcardId ? document : {};

export const createDRCPayload = (order: OrderParts): DRCOrderPayload => {
  const { cardholderInfo } = order;
  const { documentType, documentNumber } = getOwnDocument(order);
  return {
    customerId: order.customerId,
    discountId: order.discountId,
    railcardExpirationLength: order.selectedYearsLength,
    railcardCode: order.selectedRailcard.railcardCode,
    primaryTitle: cardholderInfo.primaryTitle,
    primaryFirstName: cardholderInfo.primaryFirstName,
    primaryLastName: cardholderInfo.primaryLastName,
    dateOfBirth: cardholderInfo.firstCardholderBirthDate,
    documentType,
    documentNumber,
    secondaryTitle: cardholderInfo.secondaryTitle || '',
    secondaryFirstName: cardholderInfo.secondaryFirstName || '',
    secondaryLastName: cardholderInfo.secondaryLastName || '',
    primaryPhotoUri: order.primaryPhotoUri,
    secondaryPhotoUri: order.secondaryPhotoUri || null,
    oldRailcardId: order.oldRailcardId,
  };
};

/** The place of a picked photo, whose address may be written with escape sequences. */
export const getFileUri = (photoUri: string) => {
  try {
    return decodeURI(photoUri);
  } catch {
    return photoUri;
  }
};
