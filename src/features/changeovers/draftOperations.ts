import { createAsyncThunk } from '@reduxjs/toolkit';
import { ChangeoverCreateError, ChangeoverSearchError } from '@/config/changeovers';
import { isRefused } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import type { RootState } from '@/store/state';
import type { ChangeoverOptionRecord } from './changeoverRecords';
import { changeoverSteps, type DraftedChangeover } from './operationSteps';
import {
  getAndCalculateNewQorbs,
  getChangeoverAdminFee,
  getChangeoverRefundCalculation,
  type NewJourney,
  type NewTicket,
  postDraftQorbChangeover,
} from './requests';
import { type ChangeoverFailure, serializeError } from './serializeError';

interface Operation {
  readonly state: RootState;
  readonly rejectValue: ChangeoverFailure;
}

interface SeasonOrder {
  readonly orderId?: string;
}

/** Searches for tickets in place of the order's season ticket. */
export const fetchChangeoversTicketsAction = createAsyncThunk<
  readonly ChangeoverOptionRecord[],
  SeasonOrder & NewJourney,
  Operation
>(changeoverSteps.search.type, async ({ orderId, ...journey }, { getState, rejectWithValue }) => {
  const customerId = getCustomerId(getState());
  if (!customerId || !orderId) {
    return rejectWithValue({ errorType: ChangeoverSearchError.NOT_FOUND });
  }
  try {
    return await getAndCalculateNewQorbs({ customerId, orderId, ...journey });
  } catch (failure) {
    return rejectWithValue({ ...serializeError(failure), isUnanswered: !isRefused(failure) });
  }
});

/** Drafts the exchange for the chosen ticket. */
export const createDraftChangeoverAction = createAsyncThunk<
  DraftedChangeover,
  SeasonOrder & NewTicket,
  Operation
>(changeoverSteps.create.type, async ({ orderId, ...ticket }, { getState, rejectWithValue }) => {
  const customerId = getCustomerId(getState());
  if (!customerId || !orderId) {
    return rejectWithValue({ errorType: ChangeoverCreateError.AUTH });
  }
  try {
    const [draft, adminFee] = await Promise.all([
      postDraftQorbChangeover({ customerId, orderId, ...ticket }),
      getChangeoverAdminFee(),
    ]);
    const hasCredit = (draft.difference ?? 0) < 0;
    const refundCalculations = hasCredit ? await getChangeoverRefundCalculation(draft.id) : [];
    return { draft, adminFee, refundCalculations };
  } catch (failure) {
    return rejectWithValue(serializeError(failure));
  }
});
