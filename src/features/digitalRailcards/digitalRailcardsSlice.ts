import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import type { DRC_AGE_VALIDATION_TYPE, DRC_EXPIRATION_LENGTH } from '@/config/digitalRailcards';
import type { RootState } from '@/store/state';
import {
  type CardholderInfo,
  type IdentityDocument,
  noOrder,
  type OrderDRCDetails,
} from './railcardOrder';
import { type CustomerDRC, type DRCToBuy, toRailcards } from './railcardRecords';

export interface DigitalRailcardsState {
  readonly orderDRCDetails: OrderDRCDetails;
  /** Active, expired and all others. */
  readonly customerDRCs: readonly CustomerDRC[];
  /** The price in pence of the railcard created last, which may not be paid yet. */
  readonly railcardAmount: number;
  readonly railcardId?: string | number;
  /** What it was created for. */
  readonly railcardOrder?: OrderDRCDetails;
  /** The day on which it was created, from which its validity may count: "yyyy-MM-dd". */
  readonly railcardDay?: string;
}

const initialState: DigitalRailcardsState = {
  orderDRCDetails: noOrder,
  customerDRCs: [],
  railcardAmount: 0,
};

interface ChosenRailcard {
  readonly railcard: DRCToBuy;
  readonly years?: DRC_EXPIRATION_LENGTH;
}

type RenewalInfo = ChosenRailcard &
  Pick<OrderDRCDetails, 'cardholderInfo'> &
  Partial<
    Pick<
      OrderDRCDetails,
      | 'document'
      | 'primaryPhotoUri'
      | 'secondaryPhotoUri'
      | 'oldRailcardId'
      | 'oldValidUntil'
      | 'oldRenewalNotification'
    >
  >;

export const digitalRailcardsSlice = createSlice({
  // The ticket wallet's slice has the same name, so their actions need different names.
  name: 'digitalRailcards',
  initialState,
  reducers: {
    setSelectedRailcardToOrderAction: (
      { orderDRCDetails },
      { payload }: PayloadAction<ChosenRailcard>,
    ) => {
      orderDRCDetails.selectedRailcard = castDraft(payload.railcard);
      orderDRCDetails.selectedYearsLength = payload.years;
      orderDRCDetails.isRenewing = false;
      delete orderDRCDetails.oldRailcardId;
      delete orderDRCDetails.oldValidUntil;
      delete orderDRCDetails.oldRenewalNotification;
    },
    setRailcardToRenewInfoAction: (
      { orderDRCDetails: held },
      { payload: { railcardInfo } }: PayloadAction<{ railcardInfo: RenewalInfo }>,
    ) => {
      held.isRenewing = true;
      held.selectedRailcard = castDraft(railcardInfo.railcard);
      held.selectedYearsLength = railcardInfo.years;
      held.cardholderInfo = railcardInfo.cardholderInfo;
      held.document = railcardInfo.document || held.document;
      held.primaryPhotoUri = railcardInfo.primaryPhotoUri || held.primaryPhotoUri;
      held.secondaryPhotoUri = railcardInfo.secondaryPhotoUri || held.secondaryPhotoUri;
      held.oldRailcardId = railcardInfo.oldRailcardId || held.oldRailcardId;
      held.oldValidUntil = railcardInfo.oldValidUntil || held.oldValidUntil;
      held.oldRenewalNotification =
        railcardInfo.oldRenewalNotification ?? held.oldRenewalNotification;
    },
    setSelectedAgeValidationTypeAction: (
      { orderDRCDetails },
      { payload }: PayloadAction<Pick<OrderDRCDetails, 'selectedAgeValidationType'>>,
    ) => {
      orderDRCDetails.selectedAgeValidationType = payload.selectedAgeValidationType;
    },
    setCardholderInfoAction: (
      { orderDRCDetails },
      { payload }: PayloadAction<Pick<OrderDRCDetails, 'cardholderInfo'>>,
    ) => {
      orderDRCDetails.cardholderInfo = payload.cardholderInfo;
    },
    setDocumentInfoAction: (
      { orderDRCDetails },
      { payload }: PayloadAction<Pick<OrderDRCDetails, 'document'>>,
    ) => {
      orderDRCDetails.document = payload.document;
    },
    setCustomerDRCsAction: (
      state,
      { payload }: PayloadAction<{ customerDRCs?: readonly CustomerDRC[] | null }>,
    ) => {
      state.customerDRCs = castDraft(payload.customerDRCs ?? []);
    },
    setRailcardId: (
      state,
      {
        payload,
      }: PayloadAction<
        Pick<
          DigitalRailcardsState,
          'railcardId' | 'railcardAmount' | 'railcardOrder' | 'railcardDay'
        >
      >,
    ) => {
      state.railcardId = payload.railcardId;
      state.railcardAmount = payload.railcardAmount;
      state.railcardOrder = castDraft(payload.railcardOrder);
      state.railcardDay = payload.railcardDay;
    },
    setOrderDRCDetailsPhoto: (
      { orderDRCDetails },
      { payload }: PayloadAction<Pick<OrderDRCDetails, 'primaryPhotoUri' | 'secondaryPhotoUri'>>,
    ) => {
      orderDRCDetails.primaryPhotoUri = payload.primaryPhotoUri;
      orderDRCDetails.secondaryPhotoUri = payload.secondaryPhotoUri;
    },
  },
});

export const {
  setSelectedRailcardToOrderAction,
  setRailcardToRenewInfoAction,
  setSelectedAgeValidationTypeAction,
  setCardholderInfoAction,
  setDocumentInfoAction,
  setCustomerDRCsAction,
  setRailcardId,
  setOrderDRCDetailsPhoto,
} = digitalRailcardsSlice.actions;

export const setSelectedRailcardToOrder = (railcard: DRCToBuy, years?: DRC_EXPIRATION_LENGTH) =>
  setSelectedRailcardToOrderAction({ railcard, years });
export const setRailcardToRenewInfo = (railcardInfo: RenewalInfo) =>
  setRailcardToRenewInfoAction({ railcardInfo });
export const setSelectedAgeValidationType = (selectedAgeValidationType: DRC_AGE_VALIDATION_TYPE) =>
  setSelectedAgeValidationTypeAction({ selectedAgeValidationType });
export const setCardholderInfo = (cardholderInfo: CardholderInfo) =>
  setCardholderInfoAction({ cardholderInfo });
export const setDocumentInfo = (document: IdentityDocument) => setDocumentInfoAction({ document });
export const setCustomerDRCs = (customerDRCs?: readonly CustomerDRC[] | null) =>
  setCustomerDRCsAction({ customerDRCs });

export const getDRC = (state: RootState) => state.digitalRailcards;

/** Returns the same object until the railcards change, which an earlier version of the app may have saved. */
export const getCustomerDRCs = createSelector(
  [(state: RootState) => state.digitalRailcards.customerDRCs],
  (customerDRCs): Pick<DigitalRailcardsState, 'customerDRCs'> => ({
    customerDRCs: toRailcards(customerDRCs),
  }),
);
