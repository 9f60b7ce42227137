import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { Routes } from '@/config/routes';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { DeliveryChoices } from './DeliveryChoices';
import { NoDeliveryOptions } from './NoDeliveryOptions';
import { useBasketHint } from './useBasketHint';
import { useDelivery } from './useDelivery';
import { useDeliveryExtras } from './useDeliveryExtras';

type DeliveryProps = Pick<
  NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_DELIVERY>,
  'navigation' | 'route'
>;

/** How the tickets are delivered, and everything else that belongs to the order before its payment. */
export const Delivery = ({ navigation, route }: DeliveryProps) => {
  const formatMessage = useFormatMessage();
  const delivery = useDelivery();
  const extras = useDeliveryExtras(delivery.order, route.params);
  const { undeliverable } = delivery;
  const isJustAdded = useBasketHint() && !undeliverable;
  const header = useRef<View>(null);
  const seats = useRef<View>(null);
  useOnLoadFocus(route.params?.shouldFocusOnSeatPref ? seats : header);

  const showBody = () => {
    if (undeliverable) {
      return (
        <NoDeliveryOptions
          isSmartcarServiceDown={undeliverable.isSmartcardServiceDown}
          isEmptyBasket={delivery.isBasketEmpty}
          onSkip={delivery.forgetRemovedTrip}
        />
      );
    }
    if (delivery.isBasketEmpty) {
      return (
        <ScreenError
          errorMsg="planScreen.results.basketEmpty"
          buttonText="deliveryScreen.noDeliveryOptions.selectDifferent"
          onClickButton={() =>
            navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true })
          }
        />
      );
    }
    if (delivery.failure) {
      return <ScreenError errorMsg={delivery.failure} onRetry={delivery.askAgain} />;
    }
    return delivery.isLoading || extras.isLoading || !delivery.order ? (
      <LoadingIndicator />
    ) : (
      <DeliveryChoices
        order={delivery.order}
        delivery={delivery}
        extras={extras}
        navigation={navigation}
        route={route}
        seatsRef={seats}
      />
    );
  };

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <NavigationHeader
        focusRef={header}
        title={formatMessage('plan.delivery.title')}
        titleSRLabel={formatMessage(
          isJustAdded ? 'plan.delivery.title.basket.sr' : 'plan.delivery.title',
        )}
        onGoBackPressed={navigation.goBack}
        rightSection={<BasketButton />}
      />
      <Page>{showBody()}</Page>
    </DefaultSafeAreaView>
  );
};

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { flexGrow: 1, padding: theme.paddings.md, paddingTop: 0 },
  keyboardShouldPersistTaps: 'handled' as const,
}))({ flex: 1 });
