import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { VariantText } from '@/components/text/VariantText';
import type { MenuRoutes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTheme } from '@/theme/ThemeProvider';
import { Container } from './Container';
import { RefundServices } from './RefundServices';

type RefundsProps = NativeStackScreenProps<MenuParameters, typeof MenuRoutes.REFUNDS>;

/** Where the customer asks for money back for an order. */
export const Refunds = ({ route: { params } }: RefundsProps) => {
  const formatMessage = useFormatMessage();
  const { title } = useTheme().semantic.text;
  return (
    <Container>
      <VariantText role="heading" variant="headerMedium">
        {formatMessage('menuScreen.refunds.details.title')}
      </VariantText>
      <VariantText variant="headerSmall" color={title}>
        {formatMessage('menuScreen.refunds.details.order.title', { orderId: params.orderId })}
      </VariantText>
      <RefundServices orderId={params.orderId} />
    </Container>
  );
};
