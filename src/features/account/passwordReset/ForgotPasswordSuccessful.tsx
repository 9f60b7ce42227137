import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Email } from '@/theme/icons/contact';
import { useTheme } from '@/theme/ThemeProvider';
import type { AuthParameters } from '../authParameters';
import { ResetNotice } from './ResetNotice';

type ForgotPasswordSuccessfulProps = NativeStackScreenProps<
  AuthParameters,
  typeof Routes.FORGOT_PASSWORD_SUCCESSFUL
>;

export const ForgotPasswordSuccessful = ({ navigation }: ForgotPasswordSuccessfulProps) => {
  const formatMessage = useFormatMessage();
  return (
    <ResetNotice
      spokenTitle={formatMessage('forgotPasswordSuccessfulScreen.sr.title')}
      icon={<Email width={32} height={32} color={useTheme().semantic.icon.primary} />}
      heading={formatMessage('forgotPasswordSuccessfulScreen.header')}
      text={formatMessage('forgotPasswordSuccessfulScreen.didResetPassword')}
      closeLabel={formatMessage('forgotPasswordSuccessfulScreen.close.accessibilityLabel')}
      onClose={navigation.popToTop}
    />
  );
};
