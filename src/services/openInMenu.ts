import { type MenuRoutes, Routes } from '@/config/routes';
import { navigate } from './navigation';

/** Returns a function that opens a screen of the Menu tab above the menu. */
export const openInMenu = (screen: Routes | MenuRoutes, params?: object) => () =>
  navigate(Routes.MENU, { screen, params });
