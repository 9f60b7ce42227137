import {
  NavigationContainer as Container,
  DefaultTheme,
  type InitialState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { type PropsWithChildren, useMemo, useRef } from 'react';
import { Config } from '@/config/Config';
import { setLastActivity as setBasketActivity } from '@/features/order/basketSlice';
import { ServiceTime } from '@/model/ServiceTime';
import { screenAddresses } from '@/platform/screenAddresses';
import { splash } from '@/platform/splash';
import type { NavigationIntegration } from '@/platform/vendors/crashReporting';
import { navigationReference } from '@/services/navigation';
import { configNotifications } from '@/services/push/notifications';
import { setLastActivity } from '@/services/telemetry/analyticsSlice';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useDispatch } from '@/store/hooks';
import { useTheme } from '@/theme/ThemeProvider';

const linking: LinkingOptions<ParamListBase> = {
  prefixes: [`${Config.appDeepLinkUrl}://`],
  ...screenAddresses,
};

type NavigationContainerProps = PropsWithChildren<{
  /** Tells crash reports which screen was open. */
  routingInstrumentation?: NavigationIntegration;
  /** The screens to start with; without it the app opens on Home. */
  initialState?: InitialState;
}>;

/** Around every screen: what happens whenever another one opens. */
export const NavigationContainer = ({
  routingInstrumentation,
  initialState,
  children,
}: NavigationContainerProps) => {
  const dispatch = useDispatch();
  const { sendScreenChange } = useAnalytics();
  const background = useTheme().semantic.background.app;
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }),
    [background],
  );
  const lastScreen = useRef<string | null>(null);

  const start = () => {
    configNotifications(Config);
    routingInstrumentation?.registerNavigationContainer(navigationReference);
    lastScreen.current = navigationReference.getCurrentRoute()?.name ?? null;
    splash.hide();
  };

  const follow = () => {
    const now = new ServiceTime();
    dispatch(setBasketActivity(now));
    sendScreenChange(navigationReference, lastScreen);
    dispatch(setLastActivity(now.getTimestamp()));
  };

  return (
    <Container
      ref={navigationReference}
      initialState={initialState}
      linking={linking}
      theme={theme}
      // Screens have names for the app; the page keeps its own title.
      documentTitle={{ enabled: false }}
      onReady={start}
      onStateChange={follow}
    >
      {children}
    </Container>
  );
};
