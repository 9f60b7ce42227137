import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { BodyText } from '@/components/text/presets';
import { ColorSchemas } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { SignInPrompt } from '@/features/account/SignInPrompt';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { OcdrDark, OcdrLight } from '@/theme/icons/delayRepay';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { OneClickParameters } from '../oneClickParameters';

type OCDRSignUpProps = NativeStackScreenProps<OneClickParameters, typeof Routes.OCDR_SIGN_UP>;

/** What One Click Delay Repay does, and the way into it. */
export const OCDRSignUp = ({ navigation }: OCDRSignUpProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, autoDrOptedIn } = useSession();
  const Mark = useTheme().colorSchema === ColorSchemas.LIGHT ? OcdrLight : OcdrDark;
  const details = formatMessage('oneClickDR.signUp.details');

  // The sign-up ends in a form above this screen; a sign-in may show that there was one before.
  useEffect(() => {
    if (autoDrOptedIn) {
      navigation.replace(Routes.OCDR_HOME);
    }
  }, [autoDrOptedIn, navigation]);

  return (
    <Screen title={formatMessage('oneClickDR.signUp.title')}>
      <Card>
        <Centre>
          <Mark width={64} height={64} />
        </Centre>
        {isAuthenticated ? (
          <>
            <BodyText>{details}</BodyText>
            <PrimaryButton
              accessibilityLabel={formatMessage('oneClickDR.signUp.signUp.sr')}
              onPress={() => navigate(Routes.OCDR_SETUP_NAVIGATION)}
            >
              {formatMessage('oneClickDR.signUp.signUp')}
            </PrimaryButton>
          </>
        ) : (
          <SignInPrompt
            text={details}
            redirectData={[Routes.MENU, { screen: Routes.OCDR_NAVIGATION }]}
          />
        )}
      </Card>
    </Screen>
  );
};

const Centre = styled.View({ alignItems: 'center' });
