import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { type MenuRoutes, Routes } from '@/config/routes';

/** Given to the navigation container as its `ref`. */
export const navigationReference = createNavigationContainerRef<ParamListBase>();

/** What a stack is given: the screen to open in it, and that screen's own parameters. */
export interface InnerScreen {
  readonly screen: Routes | MenuRoutes;
  readonly params?: InnerScreen | object;
}

const tabs: readonly string[] = [
  Routes.HOME,
  Routes.PLAN,
  Routes.LIVE,
  Routes.TICKETS,
  Routes.MENU,
];

/** The first screen of each stack on the way stays beneath, and a screen that is already open is gone back to. */
const openInside = (params?: InnerScreen | object): object | undefined =>
  params && 'screen' in params
    ? { initial: false, pop: true, ...params, params: openInside(params.params) }
    : params;

/**
 * Opens a screen of the root stack, or a tab, from outside the views and whatever screen is open:
 *
 *   navigate(Routes.MENU, { screen: Routes.JOURNEY_ALERT, params: { id } });
 *
 * Waits until there is a navigation tree.
 */
export const navigate = (name: Routes, params?: InnerScreen | object) => {
  if (!navigationReference.isReady()) {
    const stopWaiting = navigationReference.addListener('ready', () => {
      stopWaiting();
      navigate(name, params);
    });
    return;
  }
  const inner = openInside(params);
  const [root, rootParams] = tabs.includes(name)
    ? [Routes.TABS_NAVIGATION, { screen: name, params: inner, pop: true }]
    : [name, inner];
  navigationReference.dispatch(CommonActions.navigate(root, rootParams, { pop: true }));
};
