import {
  findFocusedRoute,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

/** How the browser's address and its back button follow the screens. */
export type ScreenAddresses = Pick<
  LinkingOptions<ParamListBase>,
  'config' | 'getPathFromState' | 'getStateFromPath'
>;

/**
 * The address names the screen alone. What the screen was given is not in it, so that a reloaded page
 * begins anew.
 */
export const screenAddresses: ScreenAddresses = {
  getPathFromState: (state) =>
    `/?screen=${encodeURIComponent(findFocusedRoute(state)?.name ?? '')}`,
  getStateFromPath: () => undefined,
};
