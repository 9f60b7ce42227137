import type { DRC_EXPIRATION_LENGTH, DRC_STATE, DRC_TYPE } from '@/config/digitalRailcards';
import { fields, isSameId, toId } from '@/model/build';
import type { DeviceInfo } from '@/services/useDeviceInfo';

/** A railcard on sale. Prices are in pence. */
export interface DRCToBuy {
  readonly id: number;
  readonly railcardCode?: DRC_TYPE;
  readonly railcardName: string;
  readonly oneYear: boolean;
  readonly oneYearPrice: number;
  readonly threeYear: boolean;
  readonly threeYearPrice: number;
  readonly uniqueSellingPoints: readonly string[];
  readonly titleBgColor: string;
  readonly titleFontColor: string;
  /** HTML. */
  readonly info: string | null;
  readonly minAge?: number | null;
  readonly maxAge?: number | null;
  readonly maxAge3Year?: number | null;
  readonly dobRequired: boolean;
  readonly secondCardHolder: boolean;
  readonly secondCardHolderRequired: boolean;
  /** Set while a discount code applies to the railcard; 0 means no discount. */
  readonly oneYearPriceDiscounted?: number;
  readonly threeYearPriceDiscounted?: number;
  readonly discountId?: string | number;
}

/** A digital railcard that the customer holds. */
export interface CustomerDRC {
  readonly id: number;
  readonly customerId: string | number;
  readonly railcardCode: DRC_TYPE;
  readonly railcardName: string;
  readonly state: DRC_STATE;
  readonly isFavourite?: boolean;
  readonly isRenewable?: boolean;
  readonly device1?: DeviceInfo | null;
  readonly device2?: DeviceInfo | null;
  readonly primaryTitle?: string;
  readonly primaryFirstName?: string | null;
  readonly primaryLastName?: string | null;
  readonly secondaryTitle?: string;
  readonly secondaryFirstName?: string | null;
  readonly secondaryLastName?: string | null;
  /** "yyyy-MM-dd" */
  readonly dateOfBirth?: string;
  readonly documentType?: string;
  readonly documentNumber?: string;
  readonly railcardExpirationLength?: DRC_EXPIRATION_LENGTH;
  /** "yyyy-MM-dd HH:mm:ss", like the season ticket's. */
  readonly validUntil?: string;
  readonly seasonTicketValidUntil?: string | null;
  readonly sendRenewalNotification?: boolean;
  readonly primaryPhotoUUID?: string;
  readonly secondaryPhotoUUID?: string;
  readonly barcode?: string;
  readonly railcardNumber?: string;
  /** HTML. */
  readonly info?: string | null;
  readonly titleBgColor?: string;
  readonly titleFontColor?: string;
}

export const toRailcardId = (id: unknown) => Number(toId(id));

/** The railcards of an answer, or of what the phone has kept of one. */
export const toRailcards = (records: unknown): readonly CustomerDRC[] =>
  fields
    .records<CustomerDRC>(records)
    .map((railcard) => ({ ...railcard, id: toRailcardId(railcard.id) }));

export const isOwnedBy = (railcard: Pick<CustomerDRC, 'customerId'>, customerId: string | number) =>
  isSameId(railcard.customerId, customerId);

/** A railcard can be shown on two devices at most. */
export const isOnDevice = (
  { device1, device2 }: Pick<CustomerDRC, 'device1' | 'device2'>,
  deviceId: string,
) => deviceId !== '' && (device1?.id === deviceId || device2?.id === deviceId);

/** The place that a further device would get, if one is left. */
export const getFreeSlot = ({ device1, device2 }: Pick<CustomerDRC, 'device1' | 'device2'>) =>
  device1 ? (device2 ? undefined : 2) : 1;
