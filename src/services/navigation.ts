import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { type MenuRoutes, Routes } from '@/config/routes';

/** The `ref` of the navigation container. */
export const navigationReference = createNavigationContainerRef<ParamListBase>();

/** The parameters of a stack: the screen to open in it, with that screen's own parameters. */
export interface InnerScreen {
  readonly screen: Routes | MenuRoutes;
  readonly params?: InnerScreen | object;
  /** Whether the stack begins with this screen, without its usual first one below. */
  readonly initial?: boolean;
}

const tabs: readonly string[] = [
  Routes.HOME,
  Routes.PLAN,
  Routes.LIVE,
  Routes.TICKETS,
  Routes.MENU,
];

/** The screen of the root stack in which a tab or a screen opens. */
export const getRootRoute = (name: Routes) => (tabs.includes(name) ? Routes.TABS_NAVIGATION : name);

/**
 * Keeps the first screen of each nested stack below, and goes back to a screen that is already
 * open.
 */
const openInside = (params?: InnerScreen | object): object | undefined =>
  params && 'screen' in params
    ? { initial: false, pop: true, ...params, params: openInside(params.params) }
    : params;

/**
 * Opens a screen of the root stack, or a tab, from code outside components:
 *
 *   navigate(Routes.MENU, { screen: Routes.JOURNEY_ALERT, params: { id } });
 *
 * A call before the navigation is ready waits for it.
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
