import {
  resetSessionState,
  sessionSlice,
  setHasRefreshedAuthTokensFromCookies,
  setSession,
  userInvalidateToken,
} from './sessionSlice';

const { reducer } = sessionSlice;
const signedOut = reducer(undefined, { type: 'start' });
const signedIn = reducer(signedOut, setSession({ id: 7, isFirstLogin: true, dateOfBirth: 'x' }));

it('keeps what a profile lacks absent', () => {
  expect(signedIn).toMatchObject({ telephoneNumber: '', isFirstLogin: true });
  expect(signedIn.addresses).toBeUndefined();
});

it.each([
  ['signed in', signedIn, true],
  ['signed out', signedOut, false],
])('remembers a refused refresh of a customer who was %s: %s', (_what, state, expected) => {
  const reset = reducer(state, resetSessionState({ isRefreshTokenExpired: true }));
  expect(reset.isRefreshTokenExpired).toBe(expected);
  expect(reducer(reset, resetSessionState()).isRefreshTokenExpired).toBe(false);
});

it('resets everything but the mark of the start-up check and who it was', () => {
  const checked = setHasRefreshedAuthTokensFromCookies({ hasRefreshedAuthTokensFromCookies: true });
  expect(reducer(reducer(signedIn, checked), resetSessionState())).toEqual({
    ...signedOut,
    telephoneNumber: '',
    hasRefreshedAuthTokensFromCookies: true,
    lastCustomerId: 7,
    awaitedCustomerId: null,
  });
});

it('can reset only the sign-in', () => {
  expect(reducer(signedIn, userInvalidateToken())).toEqual({
    ...signedIn,
    authenticationState: 'unauthenticated',
  });
});
