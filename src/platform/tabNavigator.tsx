import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from './safeArea';

/** Screens side by side, and a bar below them to choose one. */
export type CreateTabNavigator = typeof createBottomTabNavigator;

/** Without the library's own view for browsers, for the reason told in `stackNavigator.tsx`. */
const TabNavigator = ({ tabBar, ...props }: BottomTabNavigatorProps) => {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);
  const insets = useSafeAreaInsets();

  // A tab is drawn when it is first opened, and then kept as it was left.
  const openKey = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState([openKey]);
  if (!opened.includes(openKey)) {
    setOpened([...opened, openKey]);
  }

  return render(
    <View style={styles.page}>
      <View style={styles.page}>
        {state.routes.map(
          ({ key }) =>
            opened.includes(key) && (
              <View
                key={key}
                aria-hidden={key !== openKey}
                style={[StyleSheet.absoluteFill, key !== openKey && styles.closed]}
              >
                {descriptors[key]?.render()}
              </View>
            ),
        )}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets })}
    </View>,
  );
};

export const createTabNavigator: CreateTabNavigator = createNavigatorFactory(TabNavigator);

const styles = StyleSheet.create({
  page: { flex: 1 },
  closed: { display: 'none' },
});
