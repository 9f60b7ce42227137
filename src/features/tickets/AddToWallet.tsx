/*
 * Draws the Google Wallet button, a mark beside a translated label, and leaves what a press does
 * to the caller.
 */
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { GoogleWallet } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';

/** The button that adds an e-ticket to the phone's wallet. */
export const AddToWallet = function AddToGoogleWallet(props: TouchableOpacityProps) {
  const formatMessage = useFormatMessage();
  // The props come after `role`, so a caller can replace it, and `onPress` has to be among them
  // for the button to do anything. The label keeps its size when the system font grows, so it
  // still fits beside the fixed mark.
  return (
    <Row role="button" {...props}>
      <Mark resizeMode="contain" />
      <Label allowFontScaling={false}>{formatMessage('tickets.addToGoogleWallet')}</Label>
    </Row>
  );
};

const Row = styled(TouchableOpacity)(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.margins.md,
  width: '100%',
  paddingVertical: theme.paddings.sm,
  borderRadius: theme.radius.md,
  backgroundColor: theme.tickets.addToWalletButtonColor,
}));

const Mark = styled(GoogleWallet)({ width: 24, height: 24 });

const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
}));
