import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { ColorSchemas } from '@/config/appearance';
import { updateFirstLogin } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch } from '@/store/hooks';
import { OcdrDark, OcdrLight } from '@/theme/icons/delayRepay';
import { useTheme } from '@/theme/ThemeProvider';

const Mark = () => {
  const Picture = useTheme().colorSchema === ColorSchemas.LIGHT ? OcdrLight : OcdrDark;
  return <Picture width={44} height={44} />;
};

interface FirstLoginPromptProps {
  /** Milliseconds from the moment the screen comes to the front. */
  readonly delay?: number;
  readonly onSignUp: () => void;
}

/** Invites customers who have just created their account to One Click Delay Repay. */
export const FirstLoginPrompt = ({ delay = 0, onSignUp }: FirstLoginPromptProps) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { isFirstLogin } = useSession();
  const { enableOCDR } = useFeatureFlags();
  const prompt = useRef<ActionModalHandle>(null);

  const isDue = isFirstLogin && isFocused && enableOCDR;
  useEffect(() => {
    if (isDue) {
      const timer = setTimeout(() => prompt.current?.setModalVisible(true), delay);
      return () => clearTimeout(timer);
    }
  }, [isDue, delay]);

  const finish = () => {
    dispatch(updateFirstLogin(false));
  };
  const signUp = () => {
    finish();
    onSignUp();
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
