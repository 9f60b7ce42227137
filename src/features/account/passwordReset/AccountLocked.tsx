import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Locked } from '@/theme/icons/menu';
import { useTheme } from '@/theme/ThemeProvider';
import type { AuthParameters } from '../authParameters';
import { ResetNotice } from './ResetNotice';
import { useResetRequest } from './useResetRequest';

type AccountLockedProps = NativeStackScreenProps<AuthParameters, typeof Routes.ACCOUNT_LOCKED>;

/** The way out for an account that only a new password opens again. */
export const AccountLocked = ({ navigation, route }: AccountLockedProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { requestReset, loading } = useResetRequest(navigation);

  return (
    <ResetNotice
      spokenTitle={formatMessage('accountLockedScreen.sr.title')}
      icon={<Locked width={32} height={32} color={icon.negative} />}
      heading={formatMessage('accountLockedScreen.header')}
      text={formatMessage('accountLockedScreen.content')}
      closeLabel={formatMessage('accountLockedScreen.close.accessibilityLabel')}
      onClose={navigation.popToTop}
    >
      <PrimaryButton
        disabled={loading}
        loading={loading}
        onPress={() => requestReset(route.params.email)}
      >
        {formatMessage('accountLockedScreen.button.title')}
      </PrimaryButton>
    </ResetNotice>
  );
};
