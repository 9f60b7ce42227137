import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { ColorSchemas } from '@/config/appearance';
import { updateFirstLogin } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { useDispatch } from '@/store/hooks';
import { OcdrDark, OcdrLight } from '@/theme/icons/delayRepay';
import { useTheme } from '@/theme/ThemeProvider';
import { openOneClickDelayRepay } from './openOneClickDelayRepay';

const Mark = () => {
  const Picture = useTheme().colorSchema === ColorSchemas.LIGHT ? OcdrLight : OcdrDark;
  return <Picture width={44} height={44} />;
};

/** Invites customers who have just created their account to One Click Delay Repay. */
export const FirstLoginPrompt = () => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { isFirstLogin } = useSession();
  const { enableOCDR } = useFeatureFlags();
  const prompt = useRef<ActionModalHandle>(null);

  const isDue = isFirstLogin && isFocused && enableOCDR;
  useEffect(() => {
    if (isDue) {
      prompt.current?.setModalVisible(true);
    }
  }, [isDue]);

  const finish = () => {
    dispatch(updateFirstLogin(false));
  };
  const signUp = () => {
    sendEvent(AnalyticsContentTypes.NATIVE_MENU, EventsAnalytics.TAP_DELAY_REPAY_ITEM);
    openOneClickDelayRepay();
    finish();
  };

  return (
    <ActionModal
      ref={prompt}
      modalType="firstLoginOCDRModal"
      isSubtext
      titleIcon={Mark}
      onClose={finish}
      onAgree={signUp}
    />
  );
};
