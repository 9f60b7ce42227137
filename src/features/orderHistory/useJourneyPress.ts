import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { MenuRoutes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import type { TripOrder } from '@/model/order/TripOrder';

/** Opens the details of a trip's journey. */
export const useJourneyPress = () => {
  const { navigate } = useNavigation<NavigationProp<MenuParameters>>();
  return useCallback(
    (trip: TripOrder) => navigate(MenuRoutes.ORDER_JOURNEY_DETAILS, { trip }),
    [navigate],
  );
};
