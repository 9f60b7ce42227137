import type { ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { styled } from '@/theme/styled';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';
import { useSwipeDown } from './useSwipeDown';

type BottomSheetProps = ModalLayerProps & {
  children: ReactNode;
  position?: 'bottom' | 'top' | 'center';
  /** The edge from which the sheet slides in: the nearest one unless told. */
  slidesFrom?: 'bottom' | 'top';
  /** For sheets with a list or wheel of their own that is dragged. */
  ignoresSwipes?: boolean;
  backdropColor?: string;
  /** The gap under the sheet, beside the safe area. */
  marginBottom?: number;
};

/**
 * Content that slides in over the dimmed screen:
 *
 *   <BottomSheet isVisible={isOpen} onClose={close} label={title} testID="...">
 *     <Panel>...</Panel>
 *   </BottomSheet>
 *
 * A press beside it, the back button, the Escape key, the screen reader's escape gesture and a
 * downward swipe ask for `onClose`; without one, only the content's own buttons end it.
 *
 * The sheet draws nothing itself but keeps its content inside the safe area, off the edges and out
 * of the keyboard's way. A panel that can outgrow the screen takes `flexShrink: 1` and scrolls.
 * The content exists only while the sheet is on screen.
 */
export const BottomSheet = ({
  children,
  position = 'bottom',
  slidesFrom = position === 'top' ? 'top' : 'bottom',
  ignoresSwipes = false,
  backdropColor = '#000',
  marginBottom = 15,
  onClose,
  ...layer
}: BottomSheetProps) => (
  <ModalLayer {...layer} onClose={onClose}>
    {(progress) => (
      <>
        <Animated.View
          aria-hidden
          testID="MODAL_BACKDROP"
          pointerEvents={layer.isVisible ? 'auto' : 'none'}
          onStartShouldSetResponder={() => true}
          onResponderRelease={() => onClose?.()}
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: backdropColor, opacity: Animated.multiply(progress, 0.6) },
          ]}
        />
        <Place
          $position={position}
          behavior="padding"
          // A second press on a sheet that is already leaving would do everything again.
          pointerEvents={layer.isVisible ? 'box-none' : 'none'}
        >
          <Sheet
            progress={progress}
            marginBottom={marginBottom}
            from={slidesFrom}
            isVisible={layer.isVisible}
            onSwipe={ignoresSwipes ? undefined : onClose}
            onClose={onClose}
          >
            {children}
          </Sheet>
        </Place>
      </>
    )}
  </ModalLayer>
);

type SheetProps = {
  children: ReactNode;
  progress: Animated.Value;
  marginBottom: number;
  from: 'bottom' | 'top';
  isVisible: boolean;
  onSwipe?: () => void;
  onClose?: () => void;
};

const Sheet = ({
  children,
  progress,
  marginBottom,
  from,
  isVisible,
  onSwipe,
  onClose,
}: SheetProps) => {
  const { height } = useWindowDimensions();
  const [drag, handlers] = useSwipeDown(isVisible, onSwipe);
  const away = from === 'top' ? -height : height;
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });

  return (
    <Column
      accessibilityViewIsModal
      pointerEvents="box-none"
      style={{ marginBottom, transform: [{ translateY: Animated.add(slide, drag) }] }}
      {...handlers}
    >
      <Frame
        enableA11yEscape={false}
        onAccessibilityEscape={() => onClose?.()}
        pointerEvents="box-none"
      >
        {children}
      </Frame>
    </Column>
  );
};

const sides = { bottom: 'flex-end', top: 'flex-start', center: 'center' } as const;

const Place = styled(KeyboardAvoidingView)<{ $position: keyof typeof sides }>(({ $position }) => ({
  flex: 1,
  justifyContent: sides[$position],
}));

const Column = styled(Animated.View)(({ theme }) => ({
  flexShrink: 1,
  width: '100%',
  maxWidth: 600,
  alignSelf: 'center',
  marginTop: theme.margins.md,
  paddingHorizontal: theme.paddings.md,
  // In a browser a swipe with the mouse would select the texts it passes and end there.
  userSelect: 'none',
}));

const Frame = styled(SafeAreaViewComponent)({ flexShrink: 1 });
