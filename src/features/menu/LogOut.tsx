import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useMenuOptionEvent } from '@/components/lists/useMenuOptionEvent';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { forgetOrder } from '@/features/order/openOrder';
import { setDropPlanStack } from '@/features/planner/journeyPlannerOperations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { logout } from '@/services/session/logout';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { useDispatch } from '@/store/hooks';
import { styled } from '@/theme/styled';

const { NATIVE_MENU } = AnalyticsContentTypes;
const { TAP_LOGOUT_MAIN_MENU_ITEM, SELECT_STAY_LOGGED_FROM_POPUP, SELECTS_YES_LOG_OUT_FROM_POPUP } =
  EventsAnalytics;

export const LogOut = () => {
  const formatMessage = useFormatMessage();
  const sendMenuOptionEvent = useMenuOptionEvent();
  const dispatch = useDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const text = formatMessage('menuScreen.logoutButton.text');

  const onLogout = () => {
    sendMenuOptionEvent(text);
    setIsLoading(true);
    sendEvent(NATIVE_MENU, SELECTS_YES_LOG_OUT_FROM_POPUP);
    dispatch(setDropPlanStack(true));
    forgetOrder();
    dispatch(logout(false, null, () => setIsLoading(false)));
  };

  return (
    <Area>
      <ActionModal
        modalType="logout"
        accessibilityRole="button"
        accessibilityLabel={formatMessage('menuScreen.logoutButton.sr.text')}
        loading={isLoading}
        shouldWainUntilLoadingEnd
        onShow={() => sendEvent(NATIVE_MENU, TAP_LOGOUT_MAIN_MENU_ITEM)}
        onClose={() => sendEvent(NATIVE_MENU, SELECT_STAY_LOGGED_FROM_POPUP)}
        onAgree={onLogout}
      >
        <PrimaryButton>
          <Text allowFontScaling={false}>{text}</Text>
        </PrimaryButton>
      </ActionModal>
    </Area>
  );
};

const Area = styled.View(({ theme }) => ({ padding: theme.paddings.md }));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
  textAlign: 'center',
}));
