import { CommonActions } from '@react-navigation/native';
import { replaceSteps } from '@/components/forms/replaceSteps';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';

/** Leaves a form for the One Click screen that is open behind it. */
export const closeOneClickForm = () => navigate(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });

const getStateOf = (route: string) =>
  navigationReference.getRootState()?.routes.find(({ name }) => name === route)?.state;

/** Browsers would lead back from the home page to the steps that are still open below the last one. */
const forgetEarlierSteps = async () => {
  const steps = getStateOf(Routes.OCDR_SETUP_NAVIGATION);
  if (steps?.key && steps.routes.length > 1) {
    const state = { ...steps, routes: steps.routes.slice(-1), index: 0 };
    navigationReference.dispatch({
      ...CommonActions.reset(state as Parameters<typeof CommonActions.reset>[0]),
      target: steps.key,
    });
    // The browser's history follows one change of the screens after the other.
    await new Promise((resolve) => setTimeout(resolve));
  }
};

/** Leaves the sign-up for the home page, with only the menu below it. */
export const openOneClickHome = async () => {
  await forgetEarlierSteps();
  const tabs = getStateOf(Routes.TABS_NAVIGATION);
  const menu = tabs?.routes.find(({ name }) => name === Routes.MENU)?.state;
  if (menu?.key) {
    const isAboveMenu = (name: string) => name !== Routes.MENU_MAIN;
    const open = replaceSteps(Routes.OCDR_NAVIGATION, isAboveMenu);
    navigationReference.dispatch({ ...open(menu as Parameters<typeof open>[0]), target: menu.key });
  }
  closeOneClickForm();
};
