import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onReconnect } from '@/platform/networkState';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type ScreenErrorProps = {
  errorMsg?: MessageId;
  buttonText?: MessageId;
  /** By default the button goes back one screen. */
  onClickButton?: () => void;
  /** Loads the data again: at a press of the button, and once the phone has a connection again. */
  onRetry?: () => void;
};

/** Stands in the place of data that could not be loaded. With `onRetry`, a `Screen` around it brings the way back. */
export const ScreenError = ({
  errorMsg = 'errorScreen.defaultMessage',
  onRetry,
  buttonText = onRetry ? 'delivery.tryAgain' : 'errorScreen.defaultButtonText',
  onClickButton = onRetry,
}: ScreenErrorProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { notice } = useTheme().semantic.icon;
  const retry = useEffectEvent(() => onRetry?.());
  useEffect(() => onReconnect(retry), []);
  return (
    <Space>
      <Warning width={70} height={70} color={notice} />
      <MessageBox role="alert">
        <Message>{formatMessage(errorMsg)}</Message>
      </MessageBox>
      <PrimaryButton fullWidth={false} onPress={() => (onClickButton ?? navigation.goBack)()}>
        {formatMessage(buttonText)}
      </PrimaryButton>
    </Space>
  );
};

const Space = styled.View(({ theme }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.semantic.background.app,
}));

const MessageBox = styled.View({ padding: 20 });

const Message = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  textAlign: 'center',
}));
