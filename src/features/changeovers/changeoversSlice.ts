import { createSlice, type Draft, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import { ChangeoverCommonError } from '@/config/changeovers';
import {
  type ChangeoverOption,
  type ChangeoverPaymentResult,
  type ChangeoverRefundCalculationItem,
  type DraftChangeover,
  serializeChangeoverOptions,
  serializeChangeoverRefundCalculation,
} from './changeoverRecords';
import { changeoverSteps } from './operationSteps';

type Step =
  | 'search'
  | 'create'
  | 'pay'
  | 'payWithVouchers'
  | 'payment'
  | 'paymentValidation'
  | 'refund'
  | 'updateQorb';

export interface ChangeoversState {
  readonly changeoverOptions: readonly ChangeoverOption[];
  /** The order of the season ticket that the options would replace. */
  readonly optionsOrderId?: string;
  readonly draftChangeover?: DraftChangeover;
  /** In pence. */
  readonly adminFee?: number;
  readonly payment?: ChangeoverPaymentResult;
  readonly refundCalculations: readonly ChangeoverRefundCalculationItem[];
  readonly isPaidWithVouchers?: boolean;
  readonly isRefunded?: boolean;
  readonly loading: Readonly<Record<Step, boolean>>;
  /** The error type of each failed step, the app's own or the back end's. */
  readonly error: Readonly<Partial<Record<Step, string>>>;
  /** The search and the draft that were started last. */
  readonly latest: Readonly<Partial<Record<'search' | 'create', string>>>;
}

const initialState: ChangeoversState = {
  changeoverOptions: [],
  refundCalculations: [],
  loading: {
    search: false,
    create: false,
    pay: false,
    payWithVouchers: false,
    payment: false,
    paymentValidation: false,
    refund: false,
    updateQorb: false,
  },
  error: {},
  latest: {},
};

type State = Draft<ChangeoversState>;
type Rejection = PayloadAction<{ readonly errorType: string } | undefined>;

const start =
  (step: Step) =>
  ({ loading, error }: State) => {
    loading[step] = true;
    delete error[step];
  };

const end =
  (step: Step) =>
  ({ loading }: State) => {
    loading[step] = false;
  };

const fail =
  (step: Step) =>
  ({ loading, error }: State, { payload }: Rejection) => {
    loading[step] = false;
    error[step] = payload?.errorType;
  };

interface Start {
  readonly requestId?: string;
  readonly arg?: { readonly orderId?: string };
}

/** How the operation was started that the action belongs to. */
const getStart = (action: object): Start => ('meta' in action ? (action.meta as Start) : {});

const startAnew = (step: 'search' | 'create') => (state: State, action: object) => {
  start(step)(state);
  state.latest[step] = getStart(action).requestId;
};

/** Ignores what comes of an operation after another was started, or the customer has gone back. */
const ifLatest =
  <Action extends object>(
    step: 'search' | 'create',
    reduce: (state: State, action: Action) => void,
  ) =>
  (state: State, action: Action) => {
    if (state.latest[step] === getStart(action).requestId) {
      reduce(state, action);
    }
  };

const clear = (state: State, steps: readonly Step[]) => {
  for (const step of steps) {
    state.loading[step] = false;
    delete state.error[step];
  }
};

const clearPayment = (state: State) => {
  clear(state, ['pay', 'payment', 'paymentValidation', 'payWithVouchers', 'refund']);
  delete state.payment;
  state.isPaidWithVouchers = false;
  delete state.isRefunded;
};

/** Whether money is on its way, in whatever direction. */
export const isPaying = ({ loading }: Pick<ChangeoversState, 'loading'>) =>
  loading.pay ||
  loading.paymentValidation ||
  loading.payment ||
  loading.payWithVouchers ||
  loading.refund;

const { payWithPayPal, payWithApplePay, payWithGooglePay, ...steps } = changeoverSteps;
const wallets = [payWithPayPal, payWithApplePay, payWithGooglePay] as const;
const validations = [steps.preValidatePay360, steps.postValidatePay360] as const;

const endPayment = (state: State, { payload }: PayloadAction<ChangeoverPaymentResult>) => {
  state.loading.payment = false;
  state.payment = payload;
};

export const changeoversSlice = createSlice({
  name: 'changeovers',
  initialState,
  reducers: {
    /** A payment that runs, in the other tab say, keeps what it is for. */
    resetChangeoversState: (state) => (isPaying(state) ? state : initialState),
    resetChangeoversSearchState: (state) => clear(state, ['search']),
    resetChangeoversUpdateQorbState: (state) => clear(state, ['updateQorb']),
    resetChangeoversPaymentState: clearPayment,
    /** Missing fields change nothing; `error: undefined` clears the error. */
    setPayLoadingAndError: (
      { loading, error },
      { payload }: PayloadAction<{ loading?: boolean; error?: string }>,
    ) => {
      loading.pay = payload.loading ?? loading.pay;
      if ('error' in payload) {
        error.pay = payload.error;
      }
    },
    resetChangeoversPaymentErrors: ({ error }) => {
      delete error.paymentValidation;
      delete error.payment;
      delete error.pay;
      delete error.payWithVouchers;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(steps.search.pending, startAnew('search'))
      .addCase(
        steps.search.fulfilled,
        ifLatest('search', (state, action) => {
          state.loading.search = false;
          state.changeoverOptions = castDraft(serializeChangeoverOptions(action.payload));
          state.optionsOrderId = getStart(action).arg?.orderId;
        }),
      )
      .addCase(steps.search.rejected, ifLatest('search', fail('search')))

      .addCase(steps.create.pending, startAnew('create'))
      .addCase(
        steps.create.fulfilled,
        ifLatest('create', (state, { payload }) => {
          state.loading.create = false;
          if (isPaying(state)) {
            return;
          }
          clearPayment(state);
          state.draftChangeover = payload.draft;
          state.adminFee = payload.adminFee;
          state.refundCalculations = serializeChangeoverRefundCalculation(
            payload.refundCalculations,
          );
        }),
      )
      .addCase(steps.create.rejected, ifLatest('create', fail('create')))

      .addCase(steps.createPayment.pending, start('payment'))
      .addCase(steps.createPayment.fulfilled, endPayment)
      .addCase(steps.createPayment.rejected, fail('payment'))

      .addCase(steps.fulfilPay360.pending, (state) => {
        state.loading.pay = false;
        start('payment')(state);
      })
      .addCase(steps.fulfilPay360.fulfilled, endPayment)
      .addCase(steps.fulfilPay360.rejected, fail('payment'))

      .addCase(steps.payWithVouchers.pending, start('payWithVouchers'))
      .addCase(steps.payWithVouchers.fulfilled, (state) => {
        state.loading.payWithVouchers = false;
        state.isPaidWithVouchers = true;
      })
      .addCase(steps.payWithVouchers.rejected, (state, action) => {
        fail('payWithVouchers')(state, action);
        state.isPaidWithVouchers = false;
      })

      .addCase(steps.refund.pending, start('refund'))
      .addCase(steps.refund.fulfilled, (state) => {
        state.loading.refund = false;
        state.isRefunded = true;
      })
      .addCase(steps.refund.rejected, (state, action) => {
        fail('refund')(state, action);
        state.isRefunded = false;
      })

      .addCase(steps.updateQorb.pending, start('updateQorb'))
      .addCase(steps.updateQorb.fulfilled, end('updateQorb'))
      .addCase(steps.updateQorb.rejected, fail('updateQorb'));

    builder
      .addMatcher(isAnyOf(...wallets.map(({ pending }) => pending)), start('pay'))
      .addMatcher(isAnyOf(...wallets.map(({ fulfilled }) => fulfilled)), ({ loading }) => {
        // The wallet has confirmed, and the payment itself is still running.
        loading.pay = false;
        loading.payment = true;
      })
      .addMatcher(isAnyOf(...wallets.map(({ rejected }) => rejected)), (state, action) => {
        fail('pay')(state, action);
        if (state.error.pay === ChangeoverCommonError.CANCELLED) {
          delete state.error.pay;
        }
      })
      .addMatcher(isAnyOf(...validations.map(({ pending }) => pending)), start('paymentValidation'))
      .addMatcher(
        isAnyOf(...validations.map(({ fulfilled }) => fulfilled)),
        end('paymentValidation'),
      )
      .addMatcher(isAnyOf(...validations.map(({ rejected }) => rejected)), (state, action) => {
        state.loading.payment = false;
        fail('paymentValidation')(state, action);
      });
  },
});

export const {
  resetChangeoversState,
  resetChangeoversSearchState,
  resetChangeoversUpdateQorbState,
  resetChangeoversPaymentState,
  setPayLoadingAndError,
  resetChangeoversPaymentErrors,
} = changeoversSlice.actions;
