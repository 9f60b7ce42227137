import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Screen } from '@/components/layout/Screen';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { AccountFilled } from '@/theme/icons/menu';
import { Basket } from '@/theme/icons/payment';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ProductItem } from '../product/ProductItem';
import { ClaimCompensation } from './ClaimCompensation';
import { useRoute } from './useRoute';

type ProductInfoProps = NativeStackScreenProps<TicketsParameters, typeof Routes.PRODUCT_INFO>;

/** One ticket of the smartcard. */
export const ProductInfoTickets = ({ navigation, route }: ProductInfoProps) => {
  const { product } = route.params;
  const { ticketType = '', travelClass, routeCode, passengerText, priceText } = product;
  const formatMessage = useFormatMessage();
  const { enableDelayRepay } = useFeatureFlags();
  const { secondary } = useTheme().semantic.icon;
  useRedrawAfterAMinute();

  return (
    <Screen
      title={ticketType}
      titleSRLabel={formatMessage('ticketsScreen.product.sr.title', { ticketType })}
    >
      <ProductItem product={product} navigation={navigation} isStandAlone />
      <Divider />
      <Frame>
        <BodyText>{travelClass}</BodyText>
        <RouteText routeCode={routeCode} />
        <Row>
          <AccountFilled width={24} height={24} color={secondary} />
          <FillingText>{passengerText}</FillingText>
        </Row>
        <Row>
          <Basket width={24} height={24} color={secondary} />
          <FillingText>{priceText}</FillingText>
          {product.hasRailcard && (
            <BodyText>{formatMessage('ticketsScreen.product.railcard')}</BodyText>
          )}
        </Row>
        <MoreInfo
          role="link"
          hitSlop={10}
          onPress={() => navigation.navigate(Routes.DETAILED_PRODUCT_INFO, { product })}
        >
          <MoreInfoText>{formatMessage('ticketsScreen.product.moreInfo')}</MoreInfoText>
        </MoreInfo>
      </Frame>
      {enableDelayRepay && <ClaimCompensation />}
    </Screen>
  );
};

const RouteText = ({ routeCode }: { routeCode?: string | number }) => {
  const formatMessage = useFormatMessage();
  const { data } = useRoute(routeCode);
  return data?.description ? (
    <BodyText
      aria-label={
        data.description === '.' ? formatMessage('ticketsScreen.product.sr.noRouteInfo') : undefined
      }
    >
      {data.description}
    </BodyText>
  ) : null;
};

const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));

const Frame = styled.View(({ theme }) => ({
  gap: theme.margins.sm2,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.l,
  backgroundColor: theme.semantic.background.component,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const FillingText = styled(BodyText)({ flex: 1 });

const MoreInfo = styled.Pressable({ alignSelf: 'flex-start' });

const MoreInfoText = styled(BodyText)(({ theme }) => ({ color: theme.semantic.text.title }));
