import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useRef, useState } from 'react';
import { MIXPANEL_FLOW_STEP, MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { listIds } from '@/features/order/checkOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { useOrder } from '@/features/order/useOrder';
import type { PlanParameters } from '@/features/planner/planParameters';
import { mixpanelTimeEvent, mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';
import { store } from '@/store/handle';

/**
 * Reports each visit of the payment screen, and ends it when there is nothing to pay for, or when the delivery was chosen
 * for other tickets.
 */
export const usePaymentVisit = (isDone: boolean) => {
  const navigation = useNavigation<NativeStackNavigationProp<PlanParameters>>();
  const { orderId, totalPrice, trips, paidOrder } = useOrder();
  const [opened] = useState({ orderId, totalPrice });
  // The confirmation is about to open.
  const isPaid = isDone || paidOrder.id === opened.orderId;

  useFocusEffect(
    useCallback(() => {
      mixpanelTimeEvent(MIXPANEL_PROPERTY.PURCHASE);
      mixpanelTrackEvent(MIXPANEL_PROPERTY.PAYMENT_SCREEN_VIEWED, {
        order_id: opened.orderId,
        flow_step: MIXPANEL_FLOW_STEP.CHECKOUT,
        price: opened.totalPrice,
      });
    }, [opened]),
  );

  const hasEnded = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        hasEnded.current = getOrderState(store.getState()).orderId === null;
      },
      [],
    ),
  );

  useFocusEffect(
    useCallback(() => {
      // Somebody who comes back from the confirmation has nothing left to pay, either.
      if (!orderId && (!isPaid || hasEnded.current)) {
        navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true });
      }
    }, [orderId, isPaid, navigation]),
  );

  const held = listIds(trips);
  const [delivered, setDelivered] = useState(held);
  if (!delivered && held) {
    // After a restart the order has yet to be read.
    setDelivered(held);
  }
  const isForOthers = orderId === opened.orderId && held !== '' && held !== delivered;
  useFocusEffect(
    useCallback(() => {
      if (orderId && isForOthers) {
        navigation.popTo(Routes.PLAN_DELIVERY);
      }
    }, [orderId, isForOthers, navigation]),
  );
};
