import { getStateFromPath } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import type { ScreenAddresses } from './screenAddresses';

const tabs = { name: Routes.TABS_NAVIGATION };

/**
 * A link's path names the screens on the way, as the navigator reads it by itself. The tabs always lie beneath,
 * so that there is a way out. What follows the path is left out: anybody can write a link.
 */
export const screenAddresses: ScreenAddresses = {
  config: { initialRouteName: tabs.name, screens: {} },
  getStateFromPath: (path) => {
    const state = getStateFromPath(path.split('?')[0] ?? '');
    return state && state.routes[0]?.name !== tabs.name
      ? { routes: [tabs, ...state.routes] }
      : state;
  },
};
