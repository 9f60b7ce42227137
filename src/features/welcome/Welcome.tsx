/*
 * Shows the logo, an optional carousel and three ways into the app: sign in, register or go on as
 * a guest. Each way runs through one helper that records the choice, navigates and marks the
 * welcome screen as done in the store. The same mark controls the sign-out of a leftover account:
 * it can only happen while the mark still says that the screen is to be shown. The carousel
 * depends on a feature flag, while the three ways are there regardless.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { FlexBlock } from '@/components/layout/FlexBlock';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { logout } from '@/services/session/logout';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { Logo } from '@/theme/Logo';
import { styled } from '@/theme/styled';
import { Carousel } from './Carousel';
import { useWelcomeSlides } from './useWelcomeSlides';
import { getWelcomeShow, setShow } from './welcomeSlice';

/**
 * Signs out the account of an earlier installation, whose tokens the phone may still have. Runs
 * once, as the screen stays mounted below the sign-in, which must not be undone.
 */
const useSignOut = () => {
  // The session may report tokens taken from cookies before or after this screen mounts, so the
  // condition is watched in an effect instead of being checked once.
  const dispatch = useDispatch();
  const { show } = useSelector(getWelcomeShow);
  const { hasRefreshedAuthTokensFromCookies } = useSession();
  // Both parts are needed. Without the first, a customer who signs in from here would be signed
  // out again as soon as the session reports refreshed tokens. Without the second, there is no
  // leftover account to sign out.
  const isDue = show && hasRefreshedAuthTokensFromCookies;
  // Depends on the combined condition and not on its parts, so it acts when the condition becomes
  // true and not again while it stays so.
  useEffect(() => {
    if (isDue) {
      dispatch(logout());
    }
  }, [dispatch, isDue]);
};

/** Shown after the installation until the customer signs in, registers or continues as a guest. */
export const Welcome = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { sendEvent } = useAnalytics();
  const { enableWelcomeCarousel } = useFeatureFlags();
  // Called even if the carousel is switched off, because hooks must run in the same order on each
  // render.
  const slides = useWelcomeSlides();
  useSignOut();

  // Called while rendering, it only builds the press handler. On a press the event is sent first,
  // then the target opens, and last the mark is cleared, which also ends the sign-out condition
  // above.
  const leaveFor = (event: string, open: () => void) => () => {
    sendEvent(AnalyticsContentTypes.WELCOME_SCREEN, event);
    open();
    dispatch(setShow(false));
  };
  // Also returns a function, so that nothing navigates during rendering. Both targets sit in the
  // same nested navigator, and the type admits no other screen.
  const openAccount = (screen: typeof Routes.LOGIN | typeof Routes.REGISTER_STEP_1) => () =>
    navigation.navigate(Routes.AUTH_NAVIGATION, { screen, params: {} });

  return (
    <DefaultSafeAreaView>
      <LogoArea>
        <Logo accessibilityLabel={formatMessage('welcomeScreen.sr.title')} />
      </LogoArea>
      {enableWelcomeCarousel && (
        <FlexBlock flexSize={6}>
          <Carousel items={slides} />
        </FlexBlock>
      )}
      <Ways>
        <PrimaryButton
          accessibilityRole="link"
          accessibilityLabel={formatMessage('welcomeScreen.login')}
          onPress={leaveFor(EventsAnalytics.NAVIGATE_LOGIN, openAccount(Routes.LOGIN))}
        >
          {formatMessage('welcomeScreen.login')}
        </PrimaryButton>
        <PrimaryButton
          accessibilityRole="link"
          accessibilityLabel={formatMessage('welcomeScreen.register')}
          onPress={leaveFor(
            EventsAnalytics.NAVIGATE_REGISTRATION,
            openAccount(Routes.REGISTER_STEP_1),
          )}
        >
          {formatMessage('welcomeScreen.register')}
        </PrimaryButton>
        <Pressable
          role="link"
          aria-label={formatMessage('welcomeScreen.sr.continue')}
          hitSlop={15}
          onPress={leaveFor(EventsAnalytics.NAVIGATE_DASHBOARD_WITHOUT_LOGIN, () =>
            navigation.navigate(Routes.TABS_NAVIGATION, { screen: Routes.HOME }, { pop: true }),
          )}
        >
          <Continue>{formatMessage('welcomeScreen.continue')}</Continue>
        </Pressable>
      </Ways>
    </DefaultSafeAreaView>
  );
};

/**
 * Takes a share of the free height, so the logo stays centred whether or not the carousel is shown
 * below it.
 */
const LogoArea = styled.View({ flex: 1, alignItems: 'center', justifyContent: 'center' });

/** Higher where the text is large. */
const Ways = styled.View(({ theme }) => ({
  minHeight: 200,
  gap: theme.margins.md,
  alignItems: 'center',
  justifyContent: 'space-evenly',
  paddingHorizontal: theme.paddings.lg,
  paddingVertical: theme.paddings.sm,
}));

/**
 * Carries the look of the guest link, as its Pressable has no style of its own. The larger touch
 * area comes from the hitSlop there.
 */
const Continue = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: 16,
  fontWeight: 'bold',
  textAlign: 'center',
}));
