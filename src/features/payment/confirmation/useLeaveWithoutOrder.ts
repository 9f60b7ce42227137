import { type NavigationProp, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';

type PlanNavigation = Pick<NavigationProp<PlanParameters>, 'navigate'>;

/** Without a paid order there is nothing to confirm, for example after a sign-out. */
export const useLeaveWithoutOrder = (navigation: PlanNavigation, orderId: string) =>
  useFocusEffect(
    useCallback(() => {
      if (!orderId) {
        navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true });
      }
    }, [navigation, orderId]),
  );
