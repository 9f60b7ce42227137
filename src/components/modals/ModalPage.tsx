import type { ReactNode } from 'react';
import { Animated, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

/**
 * A page that slides in from below over the whole screen:
 *
 *   <ModalPage isVisible={isOpen} onClose={close} label={title}>
 *     <NavigationHeader title={title} onGoBackPressed={close} />
 *     ...
 *   </ModalPage>
 *
 * `onClose` is called for the back button, the Escape key and the screen reader's escape gesture.
 * The content is inside the safe area, and unmounted while the page is hidden.
 */
export const ModalPage = ({
  children,
  style,
  ...layer
}: ModalLayerProps & { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const { height } = useWindowDimensions();

  return (
    <ModalLayer {...layer}>
      {(progress) => (
        <Animated.View
          accessibilityViewIsModal
          // As it slides away, a second press would hit something else.
          pointerEvents={layer.isVisible ? 'auto' : 'none'}
          style={{
            flex: 1,
            transform: [
              {
                translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }),
              },
            ],
          }}
        >
          <DefaultSafeAreaView
            style={style}
            enableA11yEscape={false}
            onAccessibilityEscape={() => layer.onClose?.()}
          >
            {children}
          </DefaultSafeAreaView>
        </Animated.View>
      )}
    </ModalLayer>
  );
};
