import { useNavigation } from '@react-navigation/native';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { useTask } from '@/services/tasks/useTask';
import { useChangeFailure } from './useChangeFailure';

interface ChangeFollow {
  readonly subject?: Parameters<typeof useChangeFailure>[0];
  readonly isStep?: boolean;
  readonly onDone: () => unknown;
}

/**
 * `useTask` for a change of booked help, or of the needs. That it was not made is told wherever the customer is by
 * then: the help would wait at another train.
 */
export const useChangeTask = <Input extends readonly unknown[]>(
  change: (...input: Input) => Promise<unknown>,
  { subject, ...follow }: ChangeFollow,
) => {
  const navigation = useNavigation();
  const showFailure = useChangeFailure(subject);
  const signInAgain = useSignInAgain();
  return useTask(change, {
    ...follow,
    isAlwaysTold: true,
    // The sign-in leads back to the screen only if that is still open.
    onFailed: async (failure) =>
      (navigation.isFocused() && (await signInAgain())) || showFailure(failure),
  });
};
