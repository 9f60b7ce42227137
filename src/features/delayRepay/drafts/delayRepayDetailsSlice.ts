import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft, type Draft } from 'immer';
import { Config } from '@/config/Config';
import { getCustomerId, getOwnerId } from '@/services/session/sessionSlice';
import type { AppDispatch, RootState } from '@/store/state';
import { type DRCustomerTicket, getCustomerTickets, getLatestPreviousClaim } from '../requests';
import {
  copyCustomer,
  createBlankDraft,
  type DelayRepayDetailsItem,
  type DelayRepayReimbursement,
  type DRClaimAddress,
} from './claimDraft';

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
  /** Whose address that is. */
  readonly claimAddressCustomerId: CustomerId | null;
  readonly lastUsedCustomerClaimAddressLoading: boolean;
  /**
   * The claim that the review has opened for a change, as it was `before`; a claim that is being added had
   * nothing before.
   */
  readonly openEdit: { readonly index: number; readonly before?: DelayRepayDetailsItem } | null;
}

const initialState: DelayRepayDetailsState = {
  delayRepayDetails: [createBlankDraft()],
  reimbursement: {},
  editItemNum: 0,
  customerTickets: [],
  customerTicketsLoading: false,
  lastUsedCustomerClaimAddress: null,
  claimAddressCustomerId: null,
  lastUsedCustomerClaimAddressLoading: false,
  openEdit: null,
};

const blankDraft = createBlankDraft();

/** There is always a draft: a blank one takes the place of the last. */
const removeDraft = (state: Draft<DelayRepayDetailsState>, removed: number) => {
  state.delayRepayDetails.splice(removed, 1);
  if (state.delayRepayDetails.length === 0) {
    state.delayRepayDetails = [castDraft(createBlankDraft())];
    state.editItemNum = 0;
  } else if (removed === state.editItemNum) {
    state.editItemNum = -1;
  } else if (removed < state.editItemNum) {
    state.editItemNum -= 1;
  }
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
      const current = delayRepayDetails[editItemNum];
      if (!current) {
        return;
      }
      Object.assign(current, payload);
      if (payload.customer) {
        // All claims are sent together, in the name of one claimant.
        for (const draft of delayRepayDetails) {
          draft.customer = copyCustomer(payload.customer);
        }
      }
    },
    addClaimAction: (state) => {
      const blank = createBlankDraft();
      const customer = state.delayRepayDetails[0]?.customer ?? blank.customer;
      state.delayRepayDetails.push(castDraft({ ...blank, customer: copyCustomer(customer) }));
      state.editItemNum = state.delayRepayDetails.length - 1;
      state.openEdit = { index: state.editItemNum };
    },
    removeClaimAction: (state, { payload }: PayloadAction<{ claimNumber: number }>) => {
      if (state.delayRepayDetails[payload.claimNumber]) {
        removeDraft(state, payload.claimNumber);
      }
    },
    beginEditAction: (state) => {
      const before = state.delayRepayDetails[state.editItemNum];
      state.openEdit = before ? { index: state.editItemNum, before } : null;
    },
    finishEditAction: (state) => {
      state.openEdit = null;
    },
    cancelEditAction: (state) => {
      const { openEdit } = state;
      if (openEdit?.before) {
        state.delayRepayDetails[openEdit.index] = openEdit.before;
      } else if (openEdit) {
        removeDraft(state, openEdit.index);
      }
      state.openEdit = null;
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
      state.openEdit = null;
    },
    dropTicketTypeAction: ({ delayRepayDetails, editItemNum }) => {
      const draft = delayRepayDetails[editItemNum];
      if (draft) {
        const { customer, delayedDate, id, claimType, state } = draft;
        delayRepayDetails[editItemNum] = castDraft({
          ...createBlankDraft(),
          customer: copyCustomer(customer),
          delayedDate,
          // Without them an edited claim would be sent as a second one.
          ...(id !== undefined && { id, claimType, state }),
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
      {
        payload,
      }: PayloadAction<{ address: DRClaimAddress | null; customerId?: CustomerId | null }>,
    ) => {
      const { address, customerId = null } = payload;
      state.lastUsedCustomerClaimAddress = customerId === null ? null : address;
      state.claimAddressCustomerId = customerId;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchLastUsedCustomerClaimAddress.pending, (state) => {
        state.lastUsedCustomerClaimAddressLoading = true;
      })
      .addCase(fetchLastUsedCustomerClaimAddress.fulfilled, (state, { payload, meta }) => {
        state.lastUsedCustomerClaimAddressLoading = false;
        state.lastUsedCustomerClaimAddress = payload;
        state.claimAddressCustomerId = meta.arg.customerId;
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
  beginEditAction,
  finishEditAction,
  cancelEditAction,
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
/** A guest's address is not kept: the next customer would claim with it. */
export const setLastUsedCustomerClaimAddress =
  (address: DRClaimAddress | null) => (dispatch: AppDispatch, getState: () => RootState) => {
    const customerId = getCustomerId(getState());
    dispatch(setLastUsedCustomerClaimAddressAction({ address, customerId }));
  };

/** The review calls this before it opens a step to change the current claim. */
export const beginEdit = () => beginEditAction();
/** The last step of a change calls this before it leads back to the review. */
export const finishEdit = () => finishEditAction();
/** Puts the claim back as it was before a change that was left half way; one being added goes. */
export const cancelEdit = () => cancelEditAction();

/** When the request fails there are no tickets to choose from, and the customer types theirs. */
export const setCustomerTickets =
  (customerId: CustomerId) => async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(setCustomerTicketsLoadingAction({ isLoading: true }));
    const customerTickets = await getCustomerTickets(customerId).catch(() => []);
    if (`${getOwnerId(getState())}` === `${customerId}`) {
      dispatch(setCustomerTicketsAction({ customerTickets }));
    }
  };

export const getDelayRepayDetailsClaimsArr = (state: RootState) =>
  state.delayRepayDetails.delayRepayDetails;
export const getDelayRepayDetailsEditItemNum = (state: RootState) =>
  state.delayRepayDetails.editItemNum;
export const getDelayRepayDetailsItem = (state: RootState) =>
  getDelayRepayDetailsClaimsArr(state)[Math.max(0, getDelayRepayDetailsEditItemNum(state))] ??
  blankDraft;
export const getDelayRepayDetailsReimbursement = (state: RootState) =>
  state.delayRepayDetails.reimbursement;
export const getDelayRepayDetailsCustomerTickets = (state: RootState) =>
  state.delayRepayDetails.customerTickets;
export const getDelayRepayDetailsCustomerTicketsLoading = (state: RootState) =>
  state.delayRepayDetails.customerTicketsLoading;
export const getDelayRepayLastUsedClaimAddress = (state: RootState) => {
  const { lastUsedCustomerClaimAddress, claimAddressCustomerId } = state.delayRepayDetails;
  return claimAddressCustomerId === getCustomerId(state) ? lastUsedCustomerClaimAddress : null;
};
export const getDelayRepayLastUsedClaimAddressLoading = (state: RootState) =>
  state.delayRepayDetails.lastUsedCustomerClaimAddressLoading;
