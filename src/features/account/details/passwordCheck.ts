import { APIErrorMessage } from '@/config/apiErrors';
import { isRefused } from '@/services/gateway/gatewayError';
import { getOwnerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getLoginFailure } from '../loginFailure';
import type { ProfileChanges } from '../requests';

/** The last new e-mail address or password of which nobody knows whether it holds; only kept in memory. */
let unanswered: { readonly customerId: number; readonly changes: ProfileChanges } | undefined;

/** Sends a change of the profile, and remembers what may have become of the password. */
export const trackChange = async <Answer>(
  customerId: number,
  changes: ProfileChanges,
  send: () => Promise<Answer>,
) => {
  try {
    const answer = await send();
    unanswered = undefined;
    return answer;
  } catch (failure) {
    if (isRefused(failure)) {
      unanswered = undefined;
    } else if (changes.email || changes.password) {
      unanswered = { customerId, changes };
    }
    throw failure;
  }
};

/** What was entered is the customer's former password. */
export class PasswordChanged extends Error {}

const isWrong = (failure: unknown) =>
  getLoginFailure(failure) === APIErrorMessage.LOGIN_AUTH_FAILED;

/**
 * Checks the customer's password by a sign-in. One that is refused may have given way to the new one whose answer was
 * lost; then that signs in, which is enough to press `changes` again, and for nothing else. It is tried once, as each
 * wrong password brings the account's lock nearer.
 */
export const checkPassword = async (
  signIn: (email: string, password: string) => Promise<unknown>,
  email: string,
  password: string,
  changes?: ProfileChanges,
) => {
  try {
    await signIn(email, password);
  } catch (failure) {
    const sent =
      unanswered?.customerId === getOwnerId(store.getState()) ? unanswered?.changes : undefined;
    if (!sent || !isWrong(failure)) {
      throw failure;
    }
    try {
      await signIn(sent.email ?? email, sent.password ?? password);
    } catch (next) {
      if (sent.password && isWrong(next)) {
        unanswered = undefined;
      }
      throw failure;
    }
    const isKnown = !sent.password || sent.password === password;
    if (!isKnown && JSON.stringify(sent) !== JSON.stringify(changes)) {
      throw new PasswordChanged();
    }
  }
};
