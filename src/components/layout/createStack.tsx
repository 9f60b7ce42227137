import type { ParamListBase, RouteProp } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { guardScreen } from './ScreenGuard';

type ScreenProps<Parameters extends ParamListBase, Name extends keyof Parameters> = {
  route: RouteProp<Parameters, Name>;
  /** Typed by the screen as it likes: it may know more or fewer screens than the stack. */
  navigation: never;
};
type Screens<Parameters extends ParamListBase> = {
  readonly [Name in keyof Parameters]: ComponentType<ScreenProps<Parameters, Name>>;
};
type Options<Parameters extends ParamListBase> = {
  readonly [Name in keyof Parameters]?: NativeStackNavigationOptions;
};
type Defaults<Parameters extends ParamListBase> = {
  readonly [Name in keyof Parameters]?: Partial<NonNullable<Parameters[Name]>>;
};

interface StackProps<Parameters extends ParamListBase> {
  initialRouteName?: keyof Parameters & string;
  /** Given to a stack inside another one. */
  route?: unknown;
}

/**
 * A stack of the named screens, the first of which it opens on, unless it gets an `initialRouteName`. None
 * has the navigator's header unless `options` says so. `defaults` are parameters that each screen has if it
 * is not given others.
 */
export const createStack = <Parameters extends ParamListBase>(
  screens: Screens<Parameters>,
  options: Options<Parameters> = {},
  common: NativeStackNavigationOptions = {},
  defaults: Defaults<Parameters> = {},
) => {
  const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is loaded.
  const Stack = ({ initialRouteName }: StackProps<Parameters>) => (
    <Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, ...common }}
      screenLayout={guardScreen}
    >
      {Object.entries(screens as Record<string, ComponentType>).map(([name, component]) => (
        <Screen
          key={name}
          name={name}
          component={component}
          options={options[name]}
          initialParams={defaults[name]}
        />
      ))}
    </Navigator>
  );
  return Stack;
};
