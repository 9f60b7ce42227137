import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Screen } from '@/components/layout/Screen';
import { ActionModal } from '@/components/modals/ActionModal';
import { BannerComponent } from '@/components/status/BannerComponent';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { clearBasket } from '@/features/order/basketChanges';
import { useBasketChange } from '@/features/order/useBasketChange';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete, Plus } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { EmptyBasket } from '../summary/EmptyBasket';
import { OrderSummary } from '../summary/OrderSummary';
import { OrderTotal } from '../summary/OrderTotal';
import { SummaryBox } from '../summary/summaryElements';
import { useBasket } from './useBasket';

type BasketProps = Pick<
  NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_BASKET>,
  'navigation'
>;

const stay = () => {};

/** What the open order holds and costs. */
export const Basket = ({ navigation }: BasketProps) => {
  const formatMessage = useFormatMessage();
  const basket = useBasket(navigation);

  const showBody = () => {
    if (basket.trips.length > 0) {
      return <Trips navigation={navigation} basket={basket} />;
    }
    if (basket.isEmpty) {
      return <EmptyBasket navigation={navigation} />;
    }
    return basket.hasFailed ? (
      <ScreenError
        errorMsg={basket.isLocked ? 'delivery.paymentUnsettled' : 'api.error.network-fail'}
        onRetry={basket.readAgain}
      />
    ) : (
      <LoadingIndicator />
    );
  };

  return (
    <Screen
      title={formatMessage('planScreen.basket.title')}
      titleSRLabel={formatMessage('planScreen.basket.title.sr')}
      rightSection={<BasketButton onBasketClick={stay} />}
      gap="md"
    >
      {showBody()}
    </Screen>
  );
};

const Trips = ({ navigation, basket }: BasketProps & { basket: ReturnType<typeof useBasket> }) => {
  const formatMessage = useFormatMessage();
  const { orderId, deviceToken, delivery, isLocked } = basket;
  return (
    <>
      {isLocked && (
        <View role="alert">
          <BannerComponent
            state={BannerState.WARNING}
            title={formatMessage('delivery.paymentUnsettled')}
            withoutMarginBottom
          />
        </View>
      )}
      <TitleRow>
        <Title role="heading">{formatMessage('planScreen.payment.basket')}</Title>
        {!isLocked && <ClearControl />}
      </TitleRow>
      <OrderSummary navigation={navigation} deleteTripAvailable={!isLocked} />
      <SummaryBox>
        <OrderTotal fulfilmentMethod={delivery?.fulfilmentMethod} price={delivery?.price} />
      </SummaryBox>
      <AtTheLeft>
        <SecondaryButton
          fullWidth={false}
          icon={Plus}
          onPress={() => navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true })}
        >
          {formatMessage('planScreen.basket.addJourney')}
        </SecondaryButton>
      </AtTheLeft>
      <CaretButton
        isCentered
        variant={CaretButtonVariants.PRIMARY}
        label={formatMessage('planScreen.basket.checkout')}
        onPress={() =>
          // The delivery may be below, with the seats that the customer has chosen there.
          navigation.navigate(
            Routes.PLAN_DELIVERY,
            { orderId, deviceToken },
            { pop: true, merge: true },
          )
        }
      />
    </>
  );
};

const ClearControl = () => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const { isChanging, run } = useBasketChange();
  return isChanging ? (
    <LoadingIndicator showMargin={false} />
  ) : (
    <ActionModal
      modalType="clearBasket"
      accessibilityRole="button"
      accessibilityLabel={formatMessage('planScreen.basket.clear.sr')}
      onAgree={() => run(clearBasket)}
    >
      <ClearRow>
        <Delete width={20} height={20} color={secondary} />
        <SecondaryText>{formatMessage('planScreen.basket.clear')}</SecondaryText>
      </ClearRow>
    </ActionModal>
  );
};

const TitleRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

const ClearRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  minHeight: 44,
}));

const AtTheLeft = styled.View({ alignItems: 'flex-start' });
