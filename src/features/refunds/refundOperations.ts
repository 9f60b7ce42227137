import { createAsyncThunk } from '@reduxjs/toolkit';
import { hasSignInExpired } from '@/components/forms/useSignInAgain';
import { getOrderDeviceToken } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { updateOrder } from '@/features/orderHistory/orderHistorySlice';
import type { Order } from '@/model/order/Order';
import { confirmChange } from '@/services/gateway/confirmChange';
import { isRefused } from '@/services/gateway/gatewayError';
import { getSignIn } from '@/services/session/authTokens';
import type { AppDispatch, RootState } from '@/store/state';
import { recalculateRefund } from './recalculateRefund';
import {
  getIsRefundUnsettled,
  getRefundDetailsCalculations,
  getRefundRequest,
  getRefundRequestLoading,
} from './refundSelectors';
import {
  fetchRefundDetailsSteps,
  type OfOrder,
  type OfRefund,
  type RefundDetails,
  type RefundFailure,
  requestRefundSteps,
} from './refundsSlice';
import {
  getRefundCalculation,
  getRefundConfig,
  getRefundDetails,
  getUtnDetails,
  postGeneralTicketRefund,
  postSeasonTicketRefund,
} from './requests';
import { serializeRefundRequest } from './serializeRefundRequest';

interface Operation {
  readonly state: RootState;
  readonly dispatch: AppDispatch;
  readonly rejectValue: RefundFailure;
}

const failed: RefundFailure = { message: 'Something went wrong' };

const toFailure = async (unsettledTicketIds: readonly number[] = []): Promise<RefundFailure> => ({
  ...failed,
  unsettledTicketIds,
  hasSignInExpired: await hasSignInExpired(),
});

/** Loads all that the refund of an order needs. */
export const fetchRefundDetails = createAsyncThunk<RefundDetails, OfOrder, Operation>(
  fetchRefundDetailsSteps.type,
  async ({ orderId }, { rejectWithValue }) => {
    try {
      const order = await getRefundDetails({ orderId });
      if (!order?.id) {
        return rejectWithValue(failed);
      }
      const [config, calculations, utnDetails] = await Promise.all([
        getRefundConfig({ orderId }),
        getRefundCalculation({ orderId }),
        order.isETicket() && order.nlc ? getUtnDetails({ orderId, nlc: order.nlc }) : undefined,
      ]);
      return { order, config, calculations, utnDetails };
    } catch {
      return rejectWithValue(failed);
    }
  },
);

const areRefunded = (order: Order, ticketIds: readonly number[]) =>
  ticketIds.every((wanted) =>
    order
      .getProducts()
      .some(({ tickets }) => tickets.some(({ id, isRefunded }) => id === wanted && isRefunded)),
  );

/** Shows the refund in the order history. What cannot be read again changes nothing about it. */
const readOrderAgain = async (orderId: string, state: RootState, dispatch: AppDispatch) => {
  try {
    dispatch(updateOrder({ order: await getOrder(orderId, getOrderDeviceToken(state)) }));
  } catch {
    // The history is read again when it is opened.
  }
};

const readRefund = async (orderId: string) => {
  const order = await getRefundDetails({ orderId });
  if (!order?.id) {
    throw new Error('The answer holds no order.');
  }
  return order;
};

/** Asks for the refund that the customer has put together, once. */
export const requestRefund = createAsyncThunk<Order | undefined, OfRefund, Operation>(
  requestRefundSteps.type,
  async ({ order, isItso }, { getState, dispatch, rejectWithValue }) => {
    const state = getState();
    const signIn = getSignIn();
    const request = getRefundRequest(state);
    const ticketIds = request.selectedTickets.map(({ id }) => Number(id));
    let body: object;
    try {
      const calculations = await recalculateRefund(
        order,
        request.selectedTickets,
        getRefundDetailsCalculations(state),
        request.reason,
      );
      body = serializeRefundRequest(request, order, calculations, isItso);
    } catch {
      return rejectWithValue(await toFailure());
    }
    if (signIn !== getSignIn()) {
      return rejectWithValue(await toFailure());
    }
    try {
      await confirmChange(
        () => (isItso ? postSeasonTicketRefund : postGeneralTicketRefund)(order.id, body),
        {
          read: () => readRefund(order.id),
          isDone: (after) => areRefunded(after, ticketIds),
          doubtsRefusal: true,
          key: ['refund', order.id, ticketIds],
        },
      );
    } catch (failure) {
      return rejectWithValue(await toFailure(isRefused(failure) ? [] : ticketIds));
    }
    const [after] = await Promise.all([
      readRefund(order.id).catch(() => undefined),
      readOrderAgain(order.id, state, dispatch),
    ]);
    return after;
  },
  {
    condition: (_, { getState }) =>
      !getRefundRequestLoading(getState()) && !getIsRefundUnsettled(getState()),
  },
);

/** Finds out what became of a request that had no answer. It ends like the request itself. */
export const checkRefund = createAsyncThunk<Order | undefined, OfRefund, Operation>(
  requestRefundSteps.type,
  async ({ order }, { getState, dispatch, rejectWithValue }) => {
    const state = getState();
    const { unsettledTicketIds } = state.refunds.request;
    const after = await readRefund(order.id).catch(() => undefined);
    if (!after || !areRefunded(after, unsettledTicketIds)) {
      return rejectWithValue(await toFailure(after ? [] : unsettledTicketIds));
    }
    await readOrderAgain(order.id, state, dispatch);
    return after;
  },
  { condition: (_, { getState }) => !getRefundRequestLoading(getState()) },
);
