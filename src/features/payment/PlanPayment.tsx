/*
 * Shows the order to be paid, a promo form and the ways to pay, with a dialog over them for what
 * the payment is doing. The payment's state lives in what `usePlanPayment` returns: the screen
 * renders from its mode and context, and answers with events or by calling its functions. Changed
 * eVouchers reach it the same way. Feature flags, the total price and a version check decide which
 * parts appear.
 */
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormPage } from '@/components/forms/FormPage';
import { Screen } from '@/components/layout/Screen';
import { SectionHeader } from '@/components/text/SectionHeader';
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
import { PromoForm } from './reward/PromoForm';
import { OrderSummary } from './summary/OrderSummary';
import { usePaymentVisit } from './usePaymentVisit';
import { usePlanPayment } from './usePlanPayment';
import { useVoucherRefresh } from './vouchers/useVoucherRefresh';

type PlanPaymentProps = NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_PAYMENT>;

/**
 * Each level of the nested navigators has to be named: the tab lies in the main tickets screen,
 * which lies in the tickets route.
 */
const openActiveTickets = () =>
  navigate(Routes.TICKETS, {
    screen: Routes.TICKETS_MAIN,
    params: { screen: Routes.ACTIVE_TICKETS_TAB },
  });

/** Pays for the open order. */
export const PlanPayment = ({ navigation, route }: PlanPaymentProps) => {
  const formatMessage = useFormatMessage();
  // A native stack keeps a screen mounted beneath those opened on top of it. Tying the dialog to
  // the focus keeps it from covering another screen.
  const isInFront = useIsFocused();
  const isCheckingVersion = useForceAppUpdate();
  const { orderId, totalPrice } = useOrder();
  const { customerId, isAuthenticated } = useSession();
  const { favouriteTickets } = useFavouriteTickets(customerId);
  const { enableRewards, enableMyTicketsTab } = useFeatureFlags();
  // The route may be opened without parameters, hence the `?? {}`. Given `{ isJourneyAlertAdded:
  // true }`, the other two come out as false, so the payment gets three real booleans.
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
  useVoucherRefresh({
    kind: 'order',
    vouchers: payment.state.context.vouchers,
    isLoading: payment.state.matches({ vouchers: 'loading' }),
    // New eVouchers go in as an event instead of being kept here, so the payment's context stays
    // the one place that holds them. They come back through `vouchers` above.
    onChange: (data) => payment.send({ type: 'vouchersChanged', data }),
  });

  // Being signed in is not enough: without the tab there is nowhere to go, so the dialog then uses
  // the guest's wording with "Close".
  const hasTicketsTab = isAuthenticated && enableMyTicketsTab;
  // The duplicate is closed first and in either case. For a customer without the tickets tab, that
  // is all this button does.
  const leaveDuplicate = () => {
    payment.closeDuplicate();
    if (hasTicketsTab) {
      openActiveTickets();
    }
  };

  // The dialog needs the focus, an open order and a mode. The 'loading' given for a missing mode
  // is not seen, as a hidden `PaymentModal` keeps its last content. The summary and the ways to
  // pay need a total above 0, while the promo form depends on its flag and not on the total.
  return (
    <Screen
      title={formatMessage('planScreen.payment.title')}
      titleSRLabel={formatMessage('planScreen.payment.title.sr')}
      rightSection={<BasketButton />}
      hasOwnScroll
    >
      <PaymentModal
        isVisible={isInFront && orderId !== null && payment.mode !== undefined}
        mode={payment.mode ?? 'loading'}
        error={payment.state.context.errorDetails}
        onDismiss={() => payment.send({ type: 'errorDismiss' })}
        isAuthenticated={hasTicketsTab}
        onPrimaryPress={leaveDuplicate}
        onSecondaryPress={payment.payDuplicate}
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
    </Screen>
  );
};
