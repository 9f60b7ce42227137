import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { FormPage } from '@/components/forms/FormPage';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { Routes } from '@/config/routes';
import { useOrder } from '@/features/order/useOrder';
import { BasketButton } from '@/features/planner/BasketButton';
import { useFavouriteTickets } from '@/features/planner/favourites/useFavouriteTickets';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useForceAppUpdate } from '@/features/versioning/useForceAppUpdate';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { Hidable } from './Hidable';
import { PaymentBlock } from './PaymentBlock';
import { PaymentModal } from './PaymentModal';
import { PromoForm } from './PromoForm';
import { SectionHeader } from './SectionHeader';
import { OrderSummary } from './summary/OrderSummary';
import { usePaymentVisit } from './usePaymentVisit';
import { usePlanPayment } from './usePlanPayment';

type PlanPaymentProps = NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_PAYMENT>;

const openActiveTickets = () =>
  navigate(Routes.TICKETS, {
    screen: Routes.TICKETS_MAIN,
    params: { screen: Routes.ACTIVE_TICKETS_TAB },
  });

/** Pays for the open order. */
export const PlanPayment = ({ navigation, route }: PlanPaymentProps) => {
  const formatMessage = useFormatMessage();
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  const isInFront = useIsFocused();
  const isCheckingVersion = useForceAppUpdate();
  const { totalPrice } = useOrder();
  const { customerId, isAuthenticated } = useSession();
  const { favouriteTickets } = useFavouriteTickets(customerId);
  const { enableRewards, enableMyTicketsTab } = useFeatureFlags();
  const {
    isJourneyAlertAdded = false,
    isTimetableAlertSelected = false,
    isPassengerAssistAdded = false,
  } = route.params ?? {};
  const payment = usePlanPayment({
    isJourneyAlertAdded,
    isTimetableAlertSelected,
    isPassengerAssistAdded,
  });
  usePaymentVisit(payment.state.hasTag('done'));

  const hasTicketsTab = isAuthenticated && enableMyTicketsTab;
  const leaveDuplicate = () => {
    payment.closeDuplicate();
    if (hasTicketsTab) {
      openActiveTickets();
    }
  };

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <PaymentModal
        isVisible={isInFront && payment.mode !== undefined}
        mode={payment.mode ?? 'loading'}
        error={payment.state.context.errorDetails}
        onDismiss={() => payment.send({ type: 'errorDismiss' })}
        isAuthenticated={hasTicketsTab}
        onPrimaryPress={leaveDuplicate}
        onSecondaryPress={payment.payDuplicate}
      />
      <NavigationHeader
        focusRef={header}
        title={formatMessage('planScreen.payment.title')}
        titleSRLabel={formatMessage('planScreen.payment.title.sr')}
        onGoBackPressed={navigation.goBack}
        rightSection={<BasketButton />}
      />
      <FormPage>
        {totalPrice > 0 && (
          <Hidable>
            <SectionHeader role="heading">
              {formatMessage('planScreen.payment.basket')}
            </SectionHeader>
            <OrderSummary
              navigation={navigation}
              deleteTripAvailable={false}
              showFavouriteButton
              favouriteTickets={favouriteTickets}
            />
          </Hidable>
        )}
        {enableRewards && (
          <Hidable $isHidden={isCheckingVersion}>
            <SectionHeader role="heading">
              {formatMessage('planScreen.payment.promo.title')}
            </SectionHeader>
            <PromoForm route={route} />
          </Hidable>
        )}
        {totalPrice > 0 && <PaymentBlock payment={payment} isCheckingVersion={isCheckingVersion} />}
      </FormPage>
    </DefaultSafeAreaView>
  );
};
