import { createAsyncThunk } from '@reduxjs/toolkit';
import { PaymentCommonError } from '@/config/payments';
import { getCustomerId } from '@/services/session/sessionSlice';
import type { RootState } from '@/store/state';
import type { Voucher } from '../vouchers/Voucher';
import {
  type Failure,
  fetchSavedCardsSteps,
  fetchVouchersSteps,
  getPaymentInfoDraftCard,
  saveStoredCardSteps,
} from './paymentInfoSlice';
import type { KeptCardDetails, StoredPaymentCard } from './StoredPaymentCard';
import { getSavedCards, getVouchers, postSavedCard } from './savedMeans';

interface Operation {
  readonly state: RootState;
  readonly rejectValue: Failure;
}

/** Fails for a guest, before any request. */
const forCustomer = async <Result>(
  state: RootState,
  act: (customerId: string) => Promise<Result>,
) => {
  const customerId = getCustomerId(state);
  if (!customerId) {
    throw new Error('Only for signed-in customers.');
  }
  return act(String(customerId));
};

const unexpected: Failure = { errorType: PaymentCommonError.UNEXPECTED };

export const fetchVouchers = createAsyncThunk<Voucher[], void, Operation>(
  fetchVouchersSteps.type,
  (_, { getState, rejectWithValue }) =>
    forCustomer(getState(), getVouchers).catch(() => rejectWithValue(unexpected)),
);

export const fetchSavedCards = createAsyncThunk<StoredPaymentCard[], void, Operation>(
  fetchSavedCardsSteps.type,
  (_, { getState, rejectWithValue }) =>
    forCustomer(getState(), getSavedCards).catch(() => rejectWithValue(unexpected)),
);

/** Saves the draft card with what the provider reported about it. */
export const saveStoredCard = createAsyncThunk<true, KeptCardDetails, Operation>(
  saveStoredCardSteps.type,
  (details, { getState, rejectWithValue }) =>
    forCustomer(getState(), async (customerId) => {
      const draftCard = getPaymentInfoDraftCard(getState());
      if (!draftCard) {
        throw new Error('There is no card to save.');
      }
      await postSavedCard(customerId, draftCard.updateCardDetails(details));
      return true as const;
    }).catch(() => rejectWithValue(unexpected)),
);
