import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';

/** The alerts are in two tabs; the customer stays in the Menu tab if that is where they came from. */
const getTab = () => {
  const tabs = navigationReference
    .getRootState()
    ?.routes.find(({ name }) => name === Routes.TABS_NAVIGATION)?.state;
  const open = tabs?.routes[tabs.index ?? 0]?.name;
  return open === Routes.MENU ? Routes.MENU : Routes.HOME;
};

type AlertsScreen = typeof Routes.JOURNEY_ALERTS | typeof Routes.MANAGE_JOURNEY_ALERTS;

/** Leaves the forms over the tabs for a screen of the alerts. */
export const openAlerts = (screen: AlertsScreen, params?: object) =>
  navigate(getTab(), { screen, params });

export const closeAlertForm = () => openAlerts(Routes.JOURNEY_ALERTS);
