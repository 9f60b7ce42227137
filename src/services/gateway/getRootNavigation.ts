/*
 * Climbs from a navigator through its parents by recursion and returns the topmost; a navigator
 * without a parent comes back itself.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type AnyNavigation = NavigationProp<ParamListBase>;

export const getRootNavigation = <
  Navigation extends { getParent(): AnyNavigation | undefined } = AnyNavigation,
>(
  navigation: Navigation,
): Navigation | AnyNavigation => {
  const parent = navigation.getParent();
  return parent ? getRootNavigation(parent) : navigation;
};
