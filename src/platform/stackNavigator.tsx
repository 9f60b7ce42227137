import {
  createNavigatorFactory,
  NavigationProvider,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

/** Screens that lie on one another, each with a way back to the one below. */
export type CreateStackNavigator = typeof createNativeStackNavigator;

const isSeenThrough = ({ presentation }: NativeStackNavigationOptions) =>
  presentation === 'transparentModal' || presentation === 'containedTransparentModal';

/**
 * The library's own view for browsers brings headers and animations that the app does without, and
 * took as long as all the rest of the first screen. A header is drawn where `header` makes one.
 */
const StackNavigator = (props: NativeStackNavigatorProps) => {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  const { background } = useTheme().colors;

  const screens = state.routes.flatMap((route) => descriptors[route.key] ?? []);
  const lowestSeen = screens.findLastIndex(({ options }) => !isSeenThrough(options));

  return render(
    <View style={styles.stack}>
      {screens.map(({ route, navigation, options, render: renderScreen }, index) => (
        <View
          key={route.key}
          aria-hidden={index !== state.index}
          style={[
            StyleSheet.absoluteFill,
            !isSeenThrough(options) && { backgroundColor: background },
            index < lowestSeen && styles.covered,
          ]}
        >
          {options.headerShown !== false && options.header && (
            <NavigationProvider route={route} navigation={navigation}>
              {options.header({ route, navigation, options })}
            </NavigationProvider>
          )}
          {renderScreen()}
        </View>
      ))}
    </View>,
  );
};

export const createStackNavigator: CreateStackNavigator = createNavigatorFactory(StackNavigator);

const styles = StyleSheet.create({
  stack: { flex: 1 },
  covered: { display: 'none' },
});
