import type { StyleProp, ViewStyle } from 'react-native';
import { ColorSchemas } from '@/config/appearance';
import { walletButtonViews } from '@/platform/payments/walletButtons';

interface ApplePayButtonProps {
  readonly colorSchema?: ColorSchemas;
  /** Called when the customer presses the button. */
  readonly onUpdate?: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** Apple's own button; nothing where there is no Apple Pay. */
export const ApplePayButton = ({
  colorSchema = ColorSchemas.LIGHT,
  ...props
}: ApplePayButtonProps) => {
  const { ApplePayDarkButton, ApplePayLightButton } = walletButtonViews;
  const Button = colorSchema === ColorSchemas.LIGHT ? ApplePayDarkButton : ApplePayLightButton;
  return Button ? <Button {...props} /> : null;
};
