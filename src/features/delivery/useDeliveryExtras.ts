import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Config } from '@/config/Config';
import {
  getCanPassengerAssistProceedToBooking,
  getIsBookingAssistance,
  setHasUserTriedToProceed,
  setIsBookingAssistance,
} from '@/features/assistedTravel/checkout/passengerAssistSlice';
import { useNotificationPreference } from '@/features/journeyAlerts/useAlerts';
import { useOrder } from '@/features/order/useOrder';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch, useSelector } from '@/store/hooks';
import type { DeliveryScreenParameters } from './deliveryParameters';
import { hasReservableTrip } from './requestSeats';
import { getReservationPreferences } from './seatCodes';
import { useAlertChoice } from './useAlertChoice';

const isForToday = ({ trips }: Order) =>
  trips.every(({ fares }) => fares.outwardSingle?.getDepartureTime()?.isToday());

/** Seats, journey alerts and assistance for the order's journeys. */
export const useDeliveryExtras = (
  order: Order | undefined,
  { seatPreferences, shouldTogglePassengerAssist }: DeliveryScreenParameters = {},
) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { services } = useOrder();
  const { customerId } = useSession();
  const { enablePassengerAssistWidget } = useFeatureFlags();
  const isBookingAssistance = useSelector(getIsBookingAssistance);
  const canBookAssistance = useSelector(getCanPassengerAssistProceedToBooking);
  const [areSeatsWanted, setAreSeatsWanted] = useState(true);

  const { notificationPreference, isLoading } = useNotificationPreference(customerId);
  const isAllToday = order ? isForToday(order) : false;
  const alerts = useAlertChoice(notificationPreference, isAllToday);

  useFocusEffect(
    useCallback(() => {
      dispatch(setHasUserTriedToProceed(false));
      if (shouldTogglePassengerAssist) {
        dispatch(setIsBookingAssistance(true));
        // Otherwise it would be switched on again each time that the customer comes back.
        navigation.setParams({ shouldTogglePassengerAssist: undefined } as never);
      }
    }, [dispatch, navigation, shouldTogglePassengerAssist]),
  );

  const areSeatsOffered = hasReservableTrip(order?.trips ?? [], services);
  const isAssistanceOffered = Boolean(enablePassengerAssistWidget && order?.hasDayTrip());
  const hasManyPassengers = order?.hasManyPassengers() ?? false;
  const isAssistanceWanted = isBookingAssistance && isAssistanceOffered;

  return {
    isLoading,
    areSeatsOffered,
    areSeatsWanted,
    toggleSeats: () => setAreSeatsWanted(!areSeatsWanted),
    reservationPreferences:
      areSeatsOffered && areSeatsWanted ? getReservationPreferences(seatPreferences) : undefined,
    areAlertsOffered:
      !order ||
      (order.trips.some((trip) => !trip.isFareOnly()) && !(Config.isHVL && order.hasSeasonTrip())),
    notificationPreference,
    isAllToday,
    notifications: alerts.choice,
    setNotifications: alerts.setChoice,
    noteAlertsStored: alerts.noteStored,
    isAssistanceOffered,
    isAssistanceWanted,
    hasManyPassengers,
    checkAssistance: () => {
      const isComplete = !isAssistanceWanted || (canBookAssistance && !hasManyPassengers);
      if (!isComplete) {
        dispatch(setHasUserTriedToProceed(true));
      }
      return isComplete;
    },
  };
};

export type DeliveryExtras = ReturnType<typeof useDeliveryExtras>;
