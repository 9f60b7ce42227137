import {
  CommonActions,
  type NavigationProp,
  useFocusEffect,
  useIsFocused,
} from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFinishReplacement } from '@/features/delivery/useFinishReplacement';
import { checkOrder } from '@/features/order/checkOrder';
import { useOrder } from '@/features/order/useOrder';
import type { PlanParameters } from '@/features/planner/planParameters';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';

/** Screens that have nothing to show without an order. */
const orderScreens: readonly string[] = [
  Routes.PLAN_DELIVERY,
  Routes.PLAN_PAYMENT,
  Routes.PLAN_PAYMENT_CONFIRMATION,
];

type BasketNavigation = Pick<NavigationProp<PlanParameters>, 'getState' | 'dispatch'>;

/** Makes the way back from the basket lead to the planner. */
const dropOrderScreen = (navigation: BasketNavigation) => {
  const state = navigation.getState();
  const [first] = state.routes;
  const [below, basket] = state.routes.slice(-2);
  if (first && below && basket && orderScreens.includes(below.name)) {
    // With the rest of the state, a browser also forgets the screens in between.
    navigation.dispatch(CommonActions.reset({ ...state, index: 1, routes: [first, basket] }));
  }
};

/**
 * The open order, read again each time that the basket comes to the front. After a restart the app
 * knows that there is an order, but not what it holds.
 */
export const useBasket = (navigation: BasketNavigation) => {
  const order = useOrder();
  const finishReplacement = useFinishReplacement();
  const isInFront = useIsFocused();
  const [reading, setReading] = useState<'running' | 'failed' | 'done'>('running');

  const read = useCallback(async () => {
    setReading('running');
    await finishReplacement();
    const { state } = await checkOrder();
    setReading(state === 'unread' ? 'failed' : 'done');
  }, [finishReplacement]);

  useFocusEffect(
    useCallback(() => {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.BASKET_VIEWED);
      read();
    }, [read]),
  );

  const hasTrips = order.trips.length > 0;
  const isEmpty = !hasTrips && (!order.orderId || reading === 'done');
  useEffect(() => {
    if (isEmpty && isInFront) {
      dropOrderScreen(navigation);
    }
  }, [isEmpty, isInFront, navigation]);

  return { ...order, isEmpty, hasFailed: !hasTrips && reading === 'failed', readAgain: read };
};
