import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { type ComponentPropsWithRef, useContext } from 'react';
import { View } from 'react-native';
import { type Edge, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isIOS } from '@/platform/system';

export type SafeAreaViewProps = ComponentPropsWithRef<typeof View> & {
  /** The edges to keep clear of the phone's notches and bars; all by default. */
  edges?: readonly Edge[];
  /** Whether the screen reader's escape gesture goes back one screen. */
  enableA11yEscape?: boolean;
};

const everyEdge: readonly Edge[] = ['top', 'bottom', 'left', 'right'];
const paddings = {
  top: 'paddingTop',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
  right: 'paddingRight',
} as const;

export const SafeAreaViewComponent = ({
  edges = everyEdge,
  enableA11yEscape = true,
  style,
  ...others
}: SafeAreaViewProps) => {
  const insets = useContext(SafeAreaInsetsContext);
  // A modal may be rendered outside the navigator, where there is nothing to go back to.
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext) ?? container;

  const goBack = () => {
    if (enableA11yEscape && isIOS() && navigation?.canGoBack()) {
      navigation.goBack();
    }
  };
  // Edges without an inset are left out, so that they keep the caller's padding.
  const safeArea = Object.fromEntries(
    edges.filter((edge) => insets?.[edge]).map((edge) => [paddings[edge], insets?.[edge]]),
  );
  return <View onAccessibilityEscape={goBack} {...others} style={[style, safeArea]} />;
};
