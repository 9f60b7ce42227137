import { APIErrorMessage } from '@/config/apiErrors';
import type { MessageId } from '@/i18n/dictionary';
import { useSession } from '@/services/session/useSession';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { getLoginFailure } from '../loginFailure';
import { login } from '../requests';
import { checkPassword, PasswordChanged } from './passwordCheck';

/** A check without a clear answer says nothing about the password. */
const explain = (failure: unknown): MessageId => {
  if (failure instanceof PasswordChanged) {
    return 'account.deleteAccount.modal.error.passwordChanged';
  }
  const code = getLoginFailure(failure);
  return code === APIErrorMessage.NETWORK_FAIL || code === APIErrorMessage.UNKNOWN
    ? `api.error.${code}`
    : 'account.deleteAccount.modal.error.wrongPassword';
};

/** Returns a function that tells what is wrong with a typed password, if anything is. */
export const usePasswordCheck = (customApi?: (password: string) => Promise<unknown>) => {
  const { email } = useSession();
  const { deviceInfo } = useDeviceInfo();
  const signIn = (address: string, password: string) => login(address, password, deviceInfo.id);
  const check = customApi ?? ((password: string) => checkPassword(signIn, email ?? '', password));

  return async (password: string): Promise<MessageId | undefined> => {
    if (!password) {
      return 'account.deleteAccount.modal.error.emptyPass';
    }
    try {
      await check(password);
      return undefined;
    } catch (failure) {
      return explain(failure);
    }
  };
};
