import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { ColorSchemas, NATIVE_GOOGLE_PAY_SPACING } from '@/config/appearance';
import { walletButtonViews } from '@/platform/payments/walletButtons';
import { styled } from '@/theme/styled';

interface GooglePayButtonProps {
  readonly colorSchema?: ColorSchemas;
  readonly onPress?: () => void;
  readonly accessibilityLabel?: string;
  readonly style?: StyleProp<ViewStyle>;
}

/** Google's own picture as a button; nothing where there is no Google Pay. */
export const GooglePayButton = ({
  colorSchema = ColorSchemas.LIGHT,
  onPress,
  accessibilityLabel,
  style,
}: GooglePayButtonProps) => {
  const { GooglePayButtonImage, GooglePayLightButtonImage } = walletButtonViews;
  const Picture =
    colorSchema === ColorSchemas.LIGHT ? GooglePayButtonImage : GooglePayLightButtonImage;
  return Picture ? (
    <Pressable role="button" aria-label={accessibilityLabel} onPress={onPress}>
      <Frame style={style}>
        <Picture style={pictureStyle} />
      </Frame>
    </Pressable>
  ) : null;
};

const Frame = styled.View(({ theme }) => ({
  borderWidth: 1,
  borderStyle: 'solid',
  borderColor: theme.googlePay.outlineColor,
  borderRadius: 5,
  overflow: 'hidden',
}));

/** Cuts off the margin that is part of the picture. */
const pictureStyle = { flex: 1, margin: -NATIVE_GOOGLE_PAY_SPACING / 2 };
