import { act, cleanup, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Routes } from '@/config/routes';
import type { InnerScreen } from '@/services/navigation';
import { NavigationContainer } from '../navigation/NavigationContainer';
import { RootNavigation } from '../navigation/RootNavigation';
import { tabs } from '../navigation/tabs';
import { AppProviders } from './AppProviders';

/** The first screen of each stack stays below, as after `navigate`. */
const keepFirst = (params?: InnerScreen | object): object | undefined =>
  params && 'screen' in params
    ? { initial: false, ...params, params: keepFirst(params.params) }
    : params;

const getRoutes = (name: Routes, params?: InnerScreen | object) => {
  const inner = keepFirst(params);
  return tabs.some(({ key }) => key === name)
    ? [{ name: Routes.TABS_NAVIGATION, params: { screen: name, params: inner } }]
    : [{ name: Routes.TABS_NAVIGATION }, { name, params: inner }];
};

interface Start {
  /** Rendered inside the navigation container, beside the screens. */
  readonly beside?: ReactNode;
}

/**
 * Opens the app with its real stacks and tabs, at Home or where `navigate` would lead:
 *
 *   await openApp(Routes.PLAN, { screen: Routes.PLAN_BASKET });
 *
 * The first call loads the code of all screens, which takes a second or two. Prefer `openScreen` where one
 * screen is enough.
 */
export const openApp = async (
  name?: Routes,
  params?: InnerScreen | object,
  { beside }: Start = {},
) => {
  cleanup();
  await act(async () => {
    render(
      <AppProviders>
        <NavigationContainer initialState={name && { routes: getRoutes(name, params) }}>
          {beside}
          <RootNavigation />
        </NavigationContainer>
      </AppProviders>,
    );
  });
};
