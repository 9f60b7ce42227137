import { useFocusEffect } from '@react-navigation/native';
import {
  type ComponentType,
  lazy,
  type PropsWithChildren,
  Suspense,
  useCallback,
  useState,
} from 'react';
import { ScreenError } from '@/components/status/ScreenError';
import { styled } from '@/theme/styled';

type Load<Inputs> = () => Promise<ComponentType<Inputs>>;

interface RetriedInputs<Inputs> {
  load: Load<Inputs>;
  inputs: Inputs;
}

/** Asks for the code again whenever the customer comes to the screen. */
const Retried = <Inputs extends object>({ load, inputs }: RetriedInputs<Inputs>) => {
  const [Screen, setScreen] = useState<ComponentType<Inputs>>(() => Blank);
  useFocusEffect(
    useCallback(() => {
      load()
        .catch(() => ScreenError)
        .then((loaded) => setScreen(() => loaded));
    }, [load]),
  );
  return <Screen {...inputs} />;
};

/**
 * A screen whose code is loaded when it is first opened:
 *
 *   [Routes.SETTINGS]: lazyScreen(async () => (await import('@/features/menu/Settings')).Settings),
 *
 * In a browser that has lost the network the code does not come; the app must live on.
 */
export const lazyScreen = <Inputs extends object>(load: Load<Inputs>) =>
  lazy(async () => ({
    default: await load().catch(() => (inputs: Inputs) => <Retried load={load} inputs={inputs} />),
  }));

/** What a navigator draws around each screen: an empty one until its code is there. */
export const withLoading = ({ children }: PropsWithChildren) => (
  <Suspense fallback={<Blank />}>{children}</Suspense>
);

const Blank = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));
