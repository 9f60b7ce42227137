import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { rememberCustomer } from '@/services/session/rememberCustomer';
import { captureException } from '@/services/telemetry/crashReporting';
import { useIsOpen } from './useIsOpen';

/** `input` is what `run` was called with. */
interface Follow<Input, Result> {
  /** The task runs until this has ended, too. */
  readonly onDone?: (result: Result, input: Input) => unknown;
  /** Without it, failures go to crash reporting. */
  readonly onFailed?: (failure: unknown, input: Input) => unknown;
  /** For the steps of a form: `onDone` leads on only while their screen is in front. */
  readonly isStep?: boolean;
  /** For what nobody may miss, such as help that was not booked: it follows wherever the customer is by then. */
  readonly isAlwaysTold?: boolean;
}

/**
 * What a press sets off: `const { run, isRunning } = useTask(save, { onDone, onFailed })`. A press while
 * the task runs counts for nothing. What follows is dropped when the customer has signed out meanwhile, or
 * the component has gone with its screen.
 */
export const useTask = <Input extends readonly unknown[], Result>(
  act: (...input: Input) => Promise<Result>,
  {
    onDone,
    onFailed,
    isStep = false,
    isAlwaysTold = false,
  }: Follow<NoInfer<Input>, NoInfer<Result>> = {},
) => {
  const navigation = useContext(NavigationContext);
  const isStarted = useRef(false);
  const isShown = useIsOpen();
  const [isRunning, setIsRunning] = useState(false);

  const perform = async (input: Input) => {
    const isSameCustomer = rememberCustomer();
    // What was done may have taken its own button away while its screen is still in front.
    const isThere = () => isShown() || navigation?.isFocused() === true;
    const isAwaited = () => (isAlwaysTold || isThere()) && isSameCustomer();
    const isInFront = () => !isStep || navigation?.isFocused() !== false;
    let result: Result;
    try {
      result = await act(...input);
    } catch (failure) {
      if (!onFailed) {
        throw failure;
      }
      return isAwaited() && onFailed(failure, input);
    }
    return isAwaited() && isInFront() && onDone?.(result, input);
  };

  const run = (...input: Input) => {
    if (isStarted.current) {
      return;
    }
    isStarted.current = true;
    setIsRunning(true);
    perform(input)
      .catch((failure) => captureException(failure))
      .finally(() => {
        isStarted.current = false;
        setIsRunning(false);
      });
  };
  return { run, isRunning };
};
