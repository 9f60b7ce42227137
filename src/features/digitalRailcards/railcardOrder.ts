import { DRC_AGE_VALIDATION_TYPE, type DRC_EXPIRATION_LENGTH } from '@/config/digitalRailcards';
import type { DRCToBuy } from './railcardRecords';

export interface CardholderInfo {
  readonly primaryTitle: string;
  readonly primaryFirstName: string;
  readonly primaryLastName: string;
  /** "yyyy-MM-dd" */
  readonly firstCardholderBirthDate?: string;
  /** Empty for a railcard with one holder. */
  readonly secondaryTitle: string;
  readonly secondaryFirstName: string;
  readonly secondaryLastName: string;
}

export interface IdentityDocument {
  readonly documentType: string;
  readonly documentNumber: string;
}

/** The railcard that the customer is buying or renewing. */
export interface OrderDRCDetails {
  readonly selectedRailcard: DRCToBuy;
  readonly selectedYearsLength?: DRC_EXPIRATION_LENGTH;
  readonly selectedAgeValidationType: DRC_AGE_VALIDATION_TYPE;
  readonly cardholderInfo: CardholderInfo;
  readonly document: IdentityDocument;
  readonly discountCode: string;
  /**
   * The local address of a picked photo or, for a renewal, the address of the old railcard's photo.
   */
  readonly primaryPhotoUri?: string;
  readonly secondaryPhotoUri?: string;
  readonly isRenewing: boolean;
  readonly oldRailcardId?: string;
  readonly oldValidUntil?: string;
  readonly oldRenewalNotification?: boolean;
}

const noRailcard: DRCToBuy = {
  id: 0,
  railcardName: '',
  titleBgColor: '',
  titleFontColor: '',
  info: '',
  dobRequired: false,
  secondCardHolder: false,
  secondCardHolderRequired: false,
  oneYear: false,
  threeYear: false,
  oneYearPrice: 0,
  threeYearPrice: 0,
  uniqueSellingPoints: [],
  minAge: null,
  maxAge: null,
};

export const noOrder: OrderDRCDetails = {
  selectedRailcard: noRailcard,
  selectedAgeValidationType: DRC_AGE_VALIDATION_TYPE.PASSPORT,
  cardholderInfo: {
    primaryTitle: '',
    primaryFirstName: '',
    primaryLastName: '',
    secondaryTitle: '',
    secondaryFirstName: '',
    secondaryLastName: '',
  },
  document: { documentType: DRC_AGE_VALIDATION_TYPE.PASSPORT, documentNumber: '' },
  discountCode: '',
  isRenewing: false,
};
