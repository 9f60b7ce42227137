import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useOrder } from '@/features/order/useOrder';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { Cart } from '@/theme/icons/payment';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { PlanParameters } from './planParameters';

type BasketButtonProps = {
  /** Called instead of opening the basket. */
  onBasketClick?: () => void;
  color?: string;
};

/** Shows the open order's price in the headers between planner and payment. */
export const BasketButton = ({ onBasketClick, color }: BasketButtonProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const { icon } = useTheme().semantic;
  const { orderId, totalPrice } = useOrder();
  const total = `£${totalPrice ? (totalPrice / 100).toFixed(2) : 0}`;
  const shownColor = color ?? icon.primary;

  const openBasket = () => {
    if (orderId) {
      navigation.navigate(Routes.PLAN_BASKET, undefined, { pop: true });
    } else {
      showSystemAlert(formatMessage('planScreen.results.basketEmpty'));
    }
  };

  return (
    <Button
      role="link"
      aria-label={formatMessage('planScreen.sr.basketLink')}
      hitSlop={{ top: 20, bottom: 20, right: 20 }}
      onPress={onBasketClick ?? openBasket}
    >
      <Cart width={22} height={22} color={shownColor} />
      <Total maxFontSizeMultiplier={1.4} $color={shownColor}>
        {total}
      </Total>
    </Button>
  );
};

const Button = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Total = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));
