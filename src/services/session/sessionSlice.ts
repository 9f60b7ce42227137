import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import { AuthState } from '@/config/session';
import type { RootState } from '@/store/state';
import type { CustomerAddress, CustomerDetails, DeactivationRequest } from './customerProfile';

export interface SessionState {
  readonly authenticationState: AuthState;
  readonly customerId: number | null;
  readonly email?: string | null;
  /** When the access token expires, in the back end's format. */
  readonly expires?: string | null;
  readonly firstNames?: string | null;
  readonly surname?: string | null;
  readonly title?: string | null;
  /** True right after the registration. */
  readonly isFirstLogin: boolean;
  /** True if the customer was signed out because the back end refused the refresh token. */
  readonly isRefreshTokenExpired: boolean;
  readonly addresses?: readonly CustomerAddress[];
  readonly telephoneNumber: string | null;
  /** Whether the customer uses One Click Delay Repay. */
  readonly autoDrOptedIn?: boolean;
  /** How often a sign-up for it, or an opt-out, was answered. */
  readonly optInAnswers?: number;
  readonly isOver16?: boolean;
  readonly dateOfBirth?: string | null;
  /** True once start-up has checked the tokens and signed in the web pages. */
  readonly hasRefreshedAuthTokensFromCookies: boolean;
  readonly deactivationRequests?: readonly DeactivationRequest[];
  readonly smartcardRegistered?: boolean;
  /** Who was signed in before the last sign-out. */
  readonly lastCustomerId?: number | null;
  /** Whose sign-in has expired, so that what they had begun waits for them. */
  readonly awaitedCustomerId?: number | null;
  /** Whose the order in the basket is; null for a guest's. */
  readonly orderOwnerId?: number | null;
}

export interface SignedInCustomer extends CustomerDetails {
  readonly expires?: string | null;
  readonly isFirstLogin?: boolean;
}

interface SignOut {
  readonly isRefreshTokenExpired?: boolean;
  /** The back end no longer accepted the customer's sign-in. */
  readonly isUnasked?: boolean;
}

const signedOut = {
  authenticationState: AuthState.UNAUTHENTICATED,
  customerId: null,
  email: null,
  expires: null,
  firstNames: null,
  surname: null,
  title: null,
  isFirstLogin: false,
  addresses: [],
  autoDrOptedIn: false,
  isOver16: false,
  deactivationRequests: [],
  smartcardRegistered: false,
} as const;

const initialState: SessionState = {
  ...signedOut,
  telephoneNumber: null,
  isRefreshTokenExpired: false,
  hasRefreshedAuthTokensFromCookies: false,
};

export const sessionSlice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    setSession: (state, { payload }: PayloadAction<SignedInCustomer>) => {
      state.authenticationState = AuthState.AUTHENTICATED;
      state.customerId = payload.id;
      state.email = payload.email;
      state.expires = payload.expires;
      state.firstNames = payload.firstNames;
      state.surname = payload.surname;
      state.title = payload.title;
      state.addresses = castDraft(payload.addresses);
      state.autoDrOptedIn = payload.autoDrOptedIn;
      state.isOver16 = payload.isOver16;
      state.dateOfBirth = payload.dateOfBirth;
      state.deactivationRequests = castDraft(payload.deactivationRequests);
      state.smartcardRegistered = payload.smartcardRegistered;
      state.isFirstLogin = payload.isFirstLogin ?? false;
      state.telephoneNumber = payload.telephoneNumber ?? '';
      state.isRefreshTokenExpired = false;
      state.awaitedCustomerId = null;
    },
    resetSessionState: (state, { payload }: PayloadAction<SignOut | undefined>) => {
      const wasSignedIn = state.authenticationState === AuthState.AUTHENTICATED;
      if (state.customerId !== null) {
        const isAwaited = payload?.isRefreshTokenExpired || payload?.isUnasked;
        state.lastCustomerId = state.customerId;
        state.awaitedCustomerId = isAwaited ? state.customerId : null;
      }
      Object.assign(state, signedOut, { telephoneNumber: '' });
      state.isRefreshTokenExpired = wasSignedIn && (payload?.isRefreshTokenExpired ?? false);
      delete state.dateOfBirth;
    },
    userInvalidateToken: (state) => {
      state.authenticationState = AuthState.UNAUTHENTICATED;
    },
    /** For a customer whose profile cannot be read right after they have applied. */
    setSmartcardRegistered: (state) => {
      state.smartcardRegistered = true;
    },
    /** What the back end has answered to a sign-up or an opt-out, before the profile is read again. */
    setAutoDrOptedIn: (
      state,
      { payload }: PayloadAction<{ customerId: number; autoDrOptedIn: boolean }>,
    ) => {
      if (state.customerId === payload.customerId) {
        state.autoDrOptedIn = payload.autoDrOptedIn;
        state.optInAnswers = (state.optInAnswers ?? 0) + 1;
      }
    },
    setIsFirstLogin: (state, { payload }: PayloadAction<Pick<SessionState, 'isFirstLogin'>>) => {
      state.isFirstLogin = payload.isFirstLogin;
    },
    setHasRefreshedAuthTokensFromCookies: (
      state,
      { payload }: PayloadAction<Pick<SessionState, 'hasRefreshedAuthTokensFromCookies'>>,
    ) => {
      state.hasRefreshedAuthTokensFromCookies = payload.hasRefreshedAuthTokensFromCookies;
    },
  },
});

export const {
  setSession,
  resetSessionState,
  userInvalidateToken,
  setSmartcardRegistered,
  setAutoDrOptedIn,
  setIsFirstLogin,
  setHasRefreshedAuthTokensFromCookies,
} = sessionSlice.actions;

export const getIsAuthenticated = ({ session }: RootState) =>
  session.authenticationState === AuthState.AUTHENTICATED;
export const getSession = (state: RootState) => ({
  ...state.session,
  isAuthenticated: getIsAuthenticated(state),
});
export const getCustomerId = ({ session }: RootState) => session.customerId;

type StateWithSession = Pick<RootState, 'session'>;

/** Whose claims, railcards and the like the app holds; null for a guest's. */
export const getOwnerId = ({ session }: StateWithSession) =>
  session.customerId ?? session.awaitedCustomerId ?? null;
export const getLastCustomerId = ({ session }: StateWithSession) =>
  session.customerId ?? session.lastCustomerId ?? null;

export const getAccountAddresses = ({ session }: RootState) => session.addresses;
