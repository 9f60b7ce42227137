import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type Ref, useRef, useState } from 'react';
import type { View } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { DiscountInfoModal } from '@/components/modals/DiscountInfoModal';
import { BaseText } from '@/components/text/BaseText';
import { CaretButtonVariants } from '@/config/appearance';
import { OrderDeliveryType } from '@/config/orders';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { PassengerAssistWidget } from '@/features/assistedTravel/checkout/PassengerAssistWidget';
import { getGeneralTicket } from '@/features/planner/journeyPlannerSelectors';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSelector } from '@/store/hooks';
import { Plus } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { DeliveryCards } from './DeliveryCards';
import { getExtras } from './deliveryParameters';
import { JourneyAlertsSection } from './JourneyAlertsSection';
import { SeatWidget } from './SeatWidget';
import type { DeliveryState } from './useDelivery';
import { type QorbCard, type StationCard, useDeliveryCheckout } from './useDeliveryCheckout';
import type { DeliveryExtras } from './useDeliveryExtras';
import { useSignInForDelivery } from './useSignInForDelivery';

const { QORB, SMARTCARD, STATION, ETICKET } = OrderDeliveryType;

const methodNames = {
  [QORB]: 'planScreen.fulfilment.qorb',
  [SMARTCARD]: 'planScreen.fulfilment.smartcard',
  [ETICKET]: 'planScreen.fulfilment.eticket',
  [STATION]: 'planScreen.fulfilment.collection',
} as const;

interface DeliveryChoicesProps
  extends Pick<
    NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_DELIVERY>,
    'navigation' | 'route'
  > {
  delivery: DeliveryState;
  order: Order;
  extras: DeliveryExtras;
  /** For the screen reader, which comes back here from the seat preferences. */
  seatsRef: Ref<View>;
}

export const DeliveryChoices = ({
  delivery,
  order,
  extras,
  navigation,
  route,
  seatsRef,
}: DeliveryChoicesProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const { mixpanelTrackEvent } = useMixpanel();
  const signIn = useSignInForDelivery(route.params);
  const { limitationsCopy } = useSelector(getGeneralTicket).discount ?? {};
  const [isDiscountShown, setIsDiscountShown] = useState(false);
  const qorbCard = useRef<QorbCard>(null);
  const stationCard = useRef<StationCard>(null);

  const { method, smartcard, customer, isCheckingOut } = delivery;
  const { notifications, reservationPreferences, isAssistanceWanted } = extras;
  const { submit, updateOrderWithPassengers } = useDeliveryCheckout({
    navigation,
    method,
    options: delivery.options,
    smartcard: delivery.customerSmartcard,
    loadingStation: delivery.loadingStation,
    reservationPreferences,
    notifications,
    isBookingAssistance: isAssistanceWanted,
    checkAssistance: extras.checkAssistance,
    qorbCard,
    stationCard,
    onStart: () => delivery.setIsCheckingOut(true),
    onOrderChanged: delivery.keepFor,
    onAlertsStored: extras.noteAlertsStored,
    onEnd: () => delivery.setIsCheckingOut(false),
  });

  /** The checkout has already taken what was chosen before. */
  const beforeCheckout =
    <Choice extends unknown[]>(choose: (...choice: Choice) => void) =>
    (...choice: Choice) => {
      if (!isCheckingOut) {
        choose(...choice);
      }
    };

  const proceed = () => {
    if (isCheckingOut) {
      return;
    }
    if (!isAuthenticated && (method === SMARTCARD || method === QORB)) {
      signIn({ isSmartcardRequired: method === SMARTCARD });
    } else if (
      isAuthenticated &&
      method === SMARTCARD &&
      smartcard &&
      !customer?.smartcardRegistered
    ) {
      if (extras.checkAssistance()) {
        navigation.navigate(Routes.PLAN_DELIVERY_REGISTER_SMARTCARD, {
          ...getExtras(notifications, isAssistanceWanted),
          smartcardOption: smartcard,
          reservationPreferences,
          notifications,
        });
      }
    } else {
      submit();
    }
  };

  const addJourney = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.ADD_ANOTHER_JOURNEY_CLICKED);
    navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true });
  };

  return (
    <Column>
      <Heading role="heading">{formatMessage('delivery.title')}</Heading>
      <DeliveryCards
        delivery={delivery}
        order={order}
        qorbCard={qorbCard}
        stationCard={stationCard}
        updateOrderWithPassengers={updateOrderWithPassengers}
        onQuestionPress={() => setIsDiscountShown(true)}
      />
      {extras.areSeatsOffered && (
        <SeatWidget
          isOn={extras.areSeatsWanted}
          onToggle={beforeCheckout(extras.toggleSeats)}
          seatPreferences={route.params?.seatPreferences}
          linkRef={seatsRef}
        />
      )}
      {extras.areAlertsOffered && (
        <JourneyAlertsSection
          notifications={notifications}
          setNotifications={beforeCheckout(extras.setNotifications)}
          notificationPreference={extras.notificationPreference}
          hideTimetableNotificationsOption={extras.isAllToday}
          navigateToLogin={signIn}
        />
      )}
      {extras.isAssistanceOffered && (
        <PassengerAssistWidget
          hasManyPassengers={extras.hasManyPassengers}
          navigateToLogin={() => signIn({ shouldTogglePassengerAssist: true })}
        />
      )}
      <SecondaryButton icon={Plus} iconSize={20} onPress={addJourney}>
        {formatMessage('plan.delivery.addJourney')}
      </SecondaryButton>
      <CaretButton
        variant={CaretButtonVariants.PRIMARY}
        isCentered
        loading={isCheckingOut}
        label={formatMessage('plan.delivery.checkout')}
        aria-label={formatMessage('plan.delivery.checkout.sr', {
          collectionMethod: formatMessage(
            method ? methodNames[method] : 'planScreen.fulfilment.other',
          ),
        })}
        onPress={proceed}
      />
      <DiscountInfoModal
        info={limitationsCopy || formatMessage('plan.delivery.discountNotApplayble')}
        isVisible={isDiscountShown}
        onClose={() => setIsDiscountShown(false)}
      />
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));
