import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { resetDelayRepayDetails } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { useStoringCustomerDRC } from '@/features/digitalRailcards/useStoringCustomerDRC';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { openOneClickDelayRepay } from '@/services/openOneClickDelayRepay';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { useDispatch } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { FirstLoginPrompt } from './FirstLoginPrompt';
import { LogOut } from './LogOut';
import { MenuGreeting } from './MenuGreeting';
import { AccessibilityRows } from './rows/AccessibilityRows';
import { AccountRows } from './rows/AccountRows';
import { DelayRepayRows } from './rows/DelayRepayRows';
import { SupportRows } from './rows/SupportRows';
import { type MenuProps, useMenuParameters } from './useMenuParameters';

/** The way to everything that has no tab of its own. */
export const Menu = (props: MenuProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isAuthenticated, customerId } = useSession();
  const { updateCustomerDRC } = useStoringCustomerDRC(customerId);
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  useMenuParameters(props, updateCustomerDRC);

  useFocusEffect(
    useCallback(() => {
      // Without an answer the customer's details stay as they are.
      dispatch(updateCustomerInfo()).catch(() => {});
      dispatch(resetDelayRepayDetails());
    }, [dispatch]),
  );

  const openRailcards = () => {
    updateCustomerDRC();
    openInMenu(Routes.DRC_NAVIGATION)();
  };

  const signUp = () => {
    sendEvent(AnalyticsContentTypes.NATIVE_MENU, EventsAnalytics.TAP_DELAY_REPAY_ITEM);
    openOneClickDelayRepay();
  };

  return (
    <DefaultSafeAreaView edges={['top']}>
      <Content>
        <SpokenTitle
          ref={header}
          accessible
          accessibilityRole="header"
          accessibilityLabel={formatMessage('menuScreen.sr.onScreenEnter')}
        />
        <MenuGreeting />
        <AccountRows openRailcards={openRailcards} />
        <DelayRepayRows />
        <AccessibilityRows />
        <SupportRows />
        {isAuthenticated && <LogOut />}
      </Content>
      <FirstLoginPrompt onSignUp={signUp} />
    </DefaultSafeAreaView>
  );
};

const Content = styled.ScrollView.attrs(() => ({ keyboardShouldPersistTaps: 'handled' }))({
  flex: 1,
});

const SpokenTitle = styled.View({ height: 1 });
