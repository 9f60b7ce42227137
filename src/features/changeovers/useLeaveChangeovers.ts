import { CommonActions, type NavigationProp, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { MenuRoutes, Routes } from '@/config/routes';

const flows: readonly string[] = [Routes.CHANGEOVERS_NAVIGATION, MenuRoutes.CHANGEOVERS_NAVIGATION];

/** Leaves for the screen from which the exchange was begun, whatever tab that is in. */
export const useLeaveChangeovers = () => {
  const navigation = useNavigation<NavigationProp<object>>();
  return useCallback(() => {
    const holder = navigation.getParent();
    const state = holder?.getState();
    const routes = state?.routes.filter(({ name }) => !flows.includes(name)) ?? [];
    if (state && routes.length > 0) {
      const index = routes.length - 1;
      holder?.dispatch(CommonActions.reset({ ...state, routes, index } as typeof state));
    }
  }, [navigation]);
};
