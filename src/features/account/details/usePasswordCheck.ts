import type { MessageId } from '@/i18n/dictionary';
import { useSession } from '@/services/session/useSession';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { login } from '../requests';

/** Returns a function that tells what is wrong with a typed password, if anything is. */
export const usePasswordCheck = (customApi?: (password: string) => Promise<unknown>) => {
  const { email } = useSession();
  const { deviceInfo } = useDeviceInfo();
  const check = customApi ?? ((password: string) => login(email ?? '', password, deviceInfo.id));

  return async (password: string): Promise<MessageId | undefined> => {
    if (!password) {
      return 'account.deleteAccount.modal.error.emptyPass';
    }
    try {
      await check(password);
      return undefined;
    } catch {
      return 'account.deleteAccount.modal.error.wrongPassword';
    }
  };
};
