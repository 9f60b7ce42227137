import { getStateFromPath } from '@react-navigation/native';
import { Linking } from 'react-native';
import { Routes } from '@/config/routes';
import type { ScreenAddresses } from './screenAddresses';

const tabs = { name: Routes.TABS_NAVIGATION };

/**
 * The phone tells of a link once. It may come before there are screens: while the app starts, or to an
 * iPhone that has started it for a silent message.
 */
let earlyLink: string | undefined;
const waiting = Linking.addEventListener('url', ({ url }) => {
  earlyLink = url;
});

/**
 * React Navigation maps a link's path to nested screens. The tabs are always put below them, so
 * that there is a way back. Query parameters are ignored, as anybody can create a link.
 */
export const screenAddresses: ScreenAddresses = {
  config: { initialRouteName: tabs.name, screens: {} },
  getInitialURL: () => {
    waiting.remove();
    return earlyLink ?? Linking.getInitialURL();
  },
  getStateFromPath: (path) => {
    const state = getStateFromPath(path.split('?')[0] ?? '');
    return state && state.routes[0]?.name !== tabs.name
      ? { routes: [tabs, ...state.routes] }
      : state;
  },
};
