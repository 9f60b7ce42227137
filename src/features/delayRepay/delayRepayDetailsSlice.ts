import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import { Config } from '@/config/Config';
import { getCustomerId, getOwnerId } from '@/services/session/sessionSlice';
import type { AppDispatch, RootState } from '@/store/state';
import {
  copyCustomer,
  createBlankDraft,
  type DelayRepayDetailsItem,
  type DelayRepayReimbursement,
  type DRClaimAddress,
} from './claimDraft';
import { type DRCustomerTicket, getCustomerTickets, getLatestPreviousClaim } from './requests';

type CustomerId = string | number;

export interface DelayRepayDetailsState {
  /** The claims that will be sent together, in the order added. */
  readonly delayRepayDetails: readonly DelayRepayDetailsItem[];
  /** Shared by all claims. */
  readonly reimbursement: DelayRepayReimbursement;
  /** The index of the draft being edited, or -1. */
  readonly editItemNum: number;
  readonly customerTickets: readonly DRCustomerTicket[];
  readonly customerTicketsLoading: boolean;
  readonly lastUsedCustomerClaimAddress: DRClaimAddress | null;
  readonly lastUsedCustomerClaimAddressLoading: boolean;
}

const initialState: DelayRepayDetailsState = {
  delayRepayDetails: [createBlankDraft()],
  reimbursement: {},
  editItemNum: 0,
  customerTickets: [],
  customerTicketsLoading: false,
  lastUsedCustomerClaimAddress: null,
  lastUsedCustomerClaimAddressLoading: false,
};

export const fetchLastUsedCustomerClaimAddress = createAsyncThunk<
  DRClaimAddress | null,
  { customerId: CustomerId },
  { state: RootState; rejectValue: { message: string } }
>(
  'delayRepayClaim/fetchLastUsedCustomerClaimAddress',
  async ({ customerId }, { getState, rejectWithValue }) => {
    try {
      const claim = await getLatestPreviousClaim(customerId, Config.isHVL ? [] : undefined);
      // A response that arrives after the sign-out must not become the next customer's address.
      const isSignedIn = `${getCustomerId(getState())}` === `${customerId}`;
      return (isSignedIn && claim?.customer?.address) || null;
    } catch {
      return rejectWithValue({ message: 'Something went wrong' });
    }
  },
);

export const delayRepayDetailsSlice = createSlice({
  name: 'delayRepayClaim',
  initialState,
  reducers: {
    setDelayRepayDetailsAction: (
      { delayRepayDetails, editItemNum },
      { payload }: PayloadAction<Partial<DelayRepayDetailsItem>>,
    ) => {
      Object.assign(delayRepayDetails[editItemNum] ?? {}, payload);
    },
    addClaimAction: (state) => {
      const blank = createBlankDraft();
      const customer = state.delayRepayDetails[0]?.customer ?? blank.customer;
      state.delayRepayDetails.push(castDraft({ ...blank, customer: copyCustomer(customer) }));
      state.editItemNum = state.delayRepayDetails.length - 1;
    },
    removeClaimAction: (state, { payload }: PayloadAction<{ claimNumber: number }>) => {
      const { claimNumber } = payload;
      state.delayRepayDetails = state.delayRepayDetails.filter((_, index) => index !== claimNumber);
      if (claimNumber === state.editItemNum) {
        state.editItemNum = -1;
      } else if (claimNumber < state.editItemNum) {
        state.editItemNum -= 1;
      }
    },
    setReimbursementAction: (
      state,
      { payload }: PayloadAction<Pick<DelayRepayDetailsState, 'reimbursement'>>,
    ) => {
      state.reimbursement = payload.reimbursement;
    },
    resetDelayRepayDetailsAction: (state) => {
      state.delayRepayDetails = [castDraft(createBlankDraft())];
      state.reimbursement = {};
      state.editItemNum = 0;
      state.customerTickets = [];
      state.lastUsedCustomerClaimAddressLoading = false;
    },
    dropTicketTypeAction: ({ delayRepayDetails, editItemNum }) => {
      const draft = delayRepayDetails[editItemNum];
      if (draft) {
        const { customer, delayedDate } = draft;
        delayRepayDetails[editItemNum] = castDraft({
          ...createBlankDraft(),
          customer: copyCustomer(customer),
          delayedDate,
        });
      }
    },
    setEditItemNumAction: (
      state,
      { payload }: PayloadAction<Pick<DelayRepayDetailsState, 'editItemNum'>>,
    ) => {
      state.editItemNum = payload.editItemNum;
    },
    setCustomerTicketsAction: (
      state,
      { payload }: PayloadAction<Pick<DelayRepayDetailsState, 'customerTickets'>>,
    ) => {
      state.customerTickets = castDraft(payload.customerTickets);
      state.customerTicketsLoading = false;
    },
    setCustomerTicketsLoadingAction: (
      state,
      { payload }: PayloadAction<{ isLoading: boolean }>,
    ) => {
      state.customerTicketsLoading = payload.isLoading;
    },
    setLastUsedCustomerClaimAddressAction: (
      state,
      { payload }: PayloadAction<{ address: DRClaimAddress | null }>,
    ) => {
      state.lastUsedCustomerClaimAddress = payload.address;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchLastUsedCustomerClaimAddress.pending, (state) => {
        state.lastUsedCustomerClaimAddressLoading = true;
      })
      .addCase(fetchLastUsedCustomerClaimAddress.fulfilled, (state, { payload }) => {
        state.lastUsedCustomerClaimAddressLoading = false;
        state.lastUsedCustomerClaimAddress = payload;
      })
      .addCase(fetchLastUsedCustomerClaimAddress.rejected, (state) => {
        state.lastUsedCustomerClaimAddressLoading = false;
        state.lastUsedCustomerClaimAddress = null;
      });
  },
});

export const {
  setDelayRepayDetailsAction,
  addClaimAction,
  removeClaimAction,
  setReimbursementAction,
  resetDelayRepayDetailsAction,
  dropTicketTypeAction,
  setEditItemNumAction,
  setCustomerTicketsAction,
  setCustomerTicketsLoadingAction,
  setLastUsedCustomerClaimAddressAction,
} = delayRepayDetailsSlice.actions;

export const setDelayRepayDetails = (fields: Partial<DelayRepayDetailsItem>) =>
  setDelayRepayDetailsAction(fields);
export const resetDelayRepayDetails = () => resetDelayRepayDetailsAction();
export const dropTicketType = () => dropTicketTypeAction();
export const addClaim = () => addClaimAction();
export const removeClaim = (claimNumber: number) => removeClaimAction({ claimNumber });
export const setReimbursement = (reimbursement: DelayRepayReimbursement) =>
  setReimbursementAction({ reimbursement });
export const setEditItemNum = (editItemNum: number) => setEditItemNumAction({ editItemNum });
export const setLastUsedCustomerClaimAddress = (address: DRClaimAddress | null) =>
  setLastUsedCustomerClaimAddressAction({ address });

/** When the request fails there are no tickets to choose from, and the customer types theirs. */
export const setCustomerTickets =
  (customerId: CustomerId) => async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(setCustomerTicketsLoadingAction({ isLoading: true }));
    const customerTickets = await getCustomerTickets(customerId).catch(() => []);
    if (`${getOwnerId(getState())}` === `${customerId}`) {
      dispatch(setCustomerTicketsAction({ customerTickets: customerTickets ?? [] }));
    }
  };

export const getDelayRepayDetailsClaimsArr = (state: RootState) =>
  state.delayRepayDetails.delayRepayDetails;
export const getDelayRepayDetailsEditItemNum = (state: RootState) =>
  state.delayRepayDetails.editItemNum;
export const getDelayRepayDetailsItem = (state: RootState) =>
  getDelayRepayDetailsClaimsArr(state)[Math.max(0, getDelayRepayDetailsEditItemNum(state))];
export const getDelayRepayDetailsReimbursement = (state: RootState) =>
  state.delayRepayDetails.reimbursement;
export const getDelayRepayDetailsCustomerTickets = (state: RootState) =>
  state.delayRepayDetails.customerTickets;
export const getDelayRepayDetailsCustomerTicketsLoading = (state: RootState) =>
  state.delayRepayDetails.customerTicketsLoading;
export const getDelayRepayLastUsedClaimAddress = (state: RootState) =>
  state.delayRepayDetails.lastUsedCustomerClaimAddress;
export const getDelayRepayLastUsedClaimAddressLoading = (state: RootState) =>
  state.delayRepayDetails.lastUsedCustomerClaimAddressLoading;
