import { CommonActions } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';

const flowScreens: readonly string[] = [
  Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY,
  Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY,
  Routes.CHANGEOVERS_PAYMENT,
  Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED,
  Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE,
  Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED,
  Routes.CHANGEOVERS_SUCCESS,
];

/** Tells a customer, who may be on any screen, that the new ticket is there. */
export const openChangeoverSuccess = () => {
  const current = navigationReference.isReady() && navigationReference.getCurrentRoute()?.name;
  if (current && flowScreens.includes(current)) {
    navigationReference.dispatch(CommonActions.navigate(Routes.CHANGEOVERS_SUCCESS));
  } else {
    navigate(Routes.TICKETS, {
      screen: Routes.CHANGEOVERS_NAVIGATION,
      params: { screen: Routes.CHANGEOVERS_SUCCESS, initial: true },
    });
  }
};
