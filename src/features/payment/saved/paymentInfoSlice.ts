import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import { operationSteps } from '@/store/operationSteps';
import type { RootState } from '@/store/state';
import type { Voucher } from '../vouchers/Voucher';
import type { StoredPaymentCard } from './StoredPaymentCard';
import { type DraftCardForm, serializeChangeoverDraftCard } from './serializeChangeoverDraftCard';

type Kind = 'savedCards' | 'saveCard' | 'vouchers';

/** The signed-in customer's payment methods. They are not saved between runs. */
export interface PaymentInfoState {
  readonly vouchers: readonly Voucher[];
  readonly savedCards: readonly StoredPaymentCard[];
  readonly selectedSavedCardId: string | null;
  /** Will be saved with the current payment. */
  readonly draftCard: StoredPaymentCard | null;
  readonly loading: Readonly<Record<Kind, boolean>>;
  readonly error: Readonly<Record<Kind, string | null>>;
}

const initialState: PaymentInfoState = {
  vouchers: [],
  savedCards: [],
  selectedSavedCardId: null,
  draftCard: null,
  loading: { savedCards: false, saveCard: false, vouchers: false },
  error: { savedCards: null, saveCard: null, vouchers: null },
};

export interface Failure {
  readonly errorType: string;
}

export const fetchVouchersSteps = operationSteps<Voucher[], Failure>('paymentInfo/fetchVouchers');
export const fetchSavedCardsSteps = operationSteps<StoredPaymentCard[], Failure>(
  'paymentInfo/fetchStoredCards',
);
export const saveStoredCardSteps = operationSteps<true, Failure>('paymentInfo/saveStoredCard');

const start =
  (kind: Kind) =>
  ({ loading, error }: { loading: Record<Kind, boolean>; error: Record<Kind, string | null> }) => {
    loading[kind] = true;
    error[kind] = null;
  };

export const paymentInfoSlice = createSlice({
  name: 'paymentInfo',
  initialState,
  reducers: {
    saveDraftCard: {
      prepare: (form?: DraftCardForm) => ({
        payload: form ? serializeChangeoverDraftCard(form) : null,
      }),
      reducer: (state, { payload }: PayloadAction<StoredPaymentCard | null>) => {
        state.draftCard = castDraft(payload);
      },
    },
    selectSavedCard: (state, { payload }: PayloadAction<string | null>) => {
      state.selectedSavedCardId = payload;
    },
    resetPaymentInfoStateState: () => initialState,
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchVouchersSteps.pending, start('vouchers'))
      .addCase(fetchVouchersSteps.fulfilled, (state, { payload }) => {
        state.loading.vouchers = false;
        state.vouchers = castDraft(payload);
      })
      .addCase(fetchVouchersSteps.rejected, (state, { payload }) => {
        state.loading.vouchers = false;
        state.error.vouchers = payload?.errorType ?? null;
        state.vouchers = [];
      })
      .addCase(fetchSavedCardsSteps.pending, start('savedCards'))
      .addCase(fetchSavedCardsSteps.fulfilled, (state, { payload }) => {
        state.loading.savedCards = false;
        state.savedCards = castDraft(payload);
        state.selectedSavedCardId = payload[0]?.id ?? null;
      })
      .addCase(fetchSavedCardsSteps.rejected, (state, { payload }) => {
        state.loading.savedCards = false;
        state.error.savedCards = payload?.errorType ?? null;
        state.savedCards = [];
      })
      .addCase(saveStoredCardSteps.pending, start('saveCard'))
      .addCase(saveStoredCardSteps.fulfilled, (state) => {
        state.loading.saveCard = false;
        state.draftCard = null;
      })
      .addCase(saveStoredCardSteps.rejected, (state, { payload }) => {
        state.loading.saveCard = false;
        state.draftCard = null;
        state.error.saveCard = payload?.errorType ?? null;
      });
  },
});

export const { saveDraftCard, selectSavedCard, resetPaymentInfoStateState } =
  paymentInfoSlice.actions;

export const getPaymentInfoVouchers = (state: RootState) => state.paymentInfo.vouchers;
export const getPaymentInfoVouchersLoading = (state: RootState) =>
  state.paymentInfo.loading.vouchers;
export const getPaymentInfoVouchersError = (state: RootState) => state.paymentInfo.error.vouchers;
export const getPaymentInfoSavedCards = (state: RootState) => state.paymentInfo.savedCards;
export const getPaymentInfoSavedCardsLoading = (state: RootState) =>
  state.paymentInfo.loading.savedCards;
export const getPaymentInfoSavedCardsError = (state: RootState) =>
  state.paymentInfo.error.savedCards;
export const getPaymentInfoSaveCardLoading = (state: RootState) =>
  state.paymentInfo.loading.saveCard;
export const getPaymentInfoSaveCardError = (state: RootState) => state.paymentInfo.error.saveCard;
export const getPaymentInfoDraftCard = (state: RootState) => state.paymentInfo.draftCard;
export const getPaymentInfoSelectedSavedCardId = (state: RootState) =>
  state.paymentInfo.selectedSavedCardId;

export const getPaymentInfoSelectedSavedCard = createSelector(
  [getPaymentInfoSavedCards, getPaymentInfoSelectedSavedCardId],
  (savedCards, selectedId) =>
    (selectedId !== null && savedCards.find(({ id }) => id === selectedId)) || null,
);

/** How much of the total the vouchers can pay, in pence. */
export const getPaymentInfoMaxVouchersAmount = createSelector(
  [getPaymentInfoVouchers, (_state: RootState, total: number) => total],
  (vouchers, total) =>
    Math.min(
      total,
      vouchers.reduce((balance, { amount }) => balance + amount, 0),
    ),
);
