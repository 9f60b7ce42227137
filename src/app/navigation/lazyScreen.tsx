import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { styled } from '@/theme/styled';
import { type LaterCode, loadLaterCode, useLaterCode } from '../useLaterCode';

/**
 * A screen from the list in `laterCode.ts`:
 *
 *   [Routes.WELCOME]: lazyScreen((code) => code.Welcome),
 *
 * In a browser that has lost the network the code does not come; it is asked for again whenever the
 * customer comes to the screen. `Suspense` would hold back for 300 ms what is there after 30.
 */
export const lazyScreen = <Props extends object>(
  choose: (code: LaterCode) => ComponentType<Props>,
) => {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is loaded.
  const LazyScreen = (props: Props) => {
    const code = useLaterCode();
    const [hasFailed, setHasFailed] = useState(false);

    useFocusEffect(
      useCallback(() => {
        loadLaterCode().catch(() => setHasFailed(true));
      }, []),
    );

    if (!code) {
      return hasFailed ? <ScreenError /> : <Waiting />;
    }
    const Screen = choose(code);
    return <Screen {...props} />;
  };
  return LazyScreen;
};

/** Code that comes at once needs no spinner, which would only flicker. */
const SPINNER_DELAY_MS = 500;

const Waiting = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SPINNER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return <Blank>{isLong && <LoadingIndicator />}</Blank>;
};

const Blank = styled.View(({ theme }) => ({
  flex: 1,
  justifyContent: 'center',
  backgroundColor: theme.semantic.background.app,
}));
