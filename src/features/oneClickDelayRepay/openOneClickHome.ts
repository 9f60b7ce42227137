import { replaceSteps } from '@/components/forms/replaceSteps';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';

/** Leaves a form for the One Click screen that is open behind it. */
export const closeOneClickForm = () => navigate(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });

/** Leaves the sign-up for the home page, with only the menu below it. */
export const openOneClickHome = () => {
  const tabs = navigationReference
    .getRootState()
    ?.routes.find(({ name }) => name === Routes.TABS_NAVIGATION)?.state;
  const menu = tabs?.routes.find(({ name }) => name === Routes.MENU)?.state;
  if (menu?.key) {
    const isAboveMenu = (name: string) => name !== Routes.MENU_MAIN;
    const open = replaceSteps(Routes.OCDR_NAVIGATION, isAboveMenu);
    navigationReference.dispatch({ ...open(menu as Parameters<typeof open>[0]), target: menu.key });
  }
  closeOneClickForm();
};
