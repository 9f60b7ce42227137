import {
  findFocusedRoute,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

/** How the browser's address and back button follow the screens. */
export type ScreenAddresses = Pick<
  LinkingOptions<ParamListBase>,
  'config' | 'getInitialURL' | 'getPathFromState' | 'getStateFromPath'
>;

/**
 * The address contains the screen's name but not its parameters, so a reloaded page starts again.
 */
export const screenAddresses: ScreenAddresses = {
  getPathFromState: (state) =>
    `/?screen=${encodeURIComponent(findFocusedRoute(state)?.name ?? '')}`,
  getStateFromPath: () => undefined,
};
