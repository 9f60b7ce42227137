import { useFocusEffect } from '@react-navigation/native';
import {
  type ComponentType,
  lazy,
  type PropsWithChildren,
  Suspense,
  useCallback,
  useEffect,
  useState,
} from 'react';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { styled } from '@/theme/styled';
import { ScreenGuard } from './ScreenGuard';

type Load<Props> = () => Promise<ComponentType<Props>>;

interface RetriedProps<Props> {
  load: Load<Props>;
  props: Props;
}

/** Asks for the code again whenever the customer comes to the screen. */
const Retried = <Props extends object>({ load, props }: RetriedProps<Props>) => {
  const [Screen, setScreen] = useState<ComponentType<Props>>(() => Waiting);
  useFocusEffect(
    useCallback(() => {
      load()
        .catch(() => ScreenError)
        .then((loaded) => setScreen(() => loaded));
    }, [load]),
  );
  return <Screen {...props} />;
};

/**
 * A screen whose code is loaded when it is first opened:
 *
 *   [Routes.SETTINGS]: lazyScreen(async () => (await import('@/features/menu/Settings')).Settings),
 *
 * In a browser that has lost the network the code does not come; the app must live on.
 */
export const lazyScreen = <Props extends object>(load: Load<Props>) =>
  lazy(async () => ({
    default: await load().catch(() => (props: Props) => <Retried load={load} props={props} />),
  }));

/** What a navigator draws around each screen: another one until its code is there. */
export const withLoading = ({ children }: PropsWithChildren) => (
  <ScreenGuard>
    <Suspense fallback={<Waiting />}>{children}</Suspense>
  </ScreenGuard>
);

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
