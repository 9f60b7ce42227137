import type { ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { styled } from '@/theme/styled';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';
import { useSwipeDown } from './useSwipeDown';

type BottomSheetProps = ModalLayerProps & {
  children: ReactNode;
  position?: 'bottom' | 'top' | 'center';
  /** The edge from which the sheet slides in; by default the nearest one. */
  slidesFrom?: 'bottom' | 'top';
  /** For sheets whose content can be dragged itself, such as a list or a wheel. */
  ignoresSwipes?: boolean;
  backdropColor?: string;
  /** Added to the safe area. */
  marginBottom?: number;
};

/**
 * Slides its content in over the dimmed screen:
 *
 *   <BottomSheet isVisible={isOpen} onClose={close} label={title} testID="...">
 *     <Panel>...</Panel>
 *   </BottomSheet>
 *
 * `onClose` is called for a press outside the content, the back button, the Escape key, the screen
 * reader's escape gesture and a downward swipe. Without it only the content can close the sheet.
 *
 * The sheet has no look of its own; it keeps the content inside the safe area and above the
 * keyboard. Content that can be higher than the screen needs `flexShrink: 1` and a scroll view. It
 * is unmounted while the sheet is hidden.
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
          // Ignores presses while the sheet is closing, or they would run everything twice.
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
  // In a browser, "box-none" would take presses again although all around it ignores them.
  const pointerEvents = isVisible ? 'box-none' : 'none';

  return (
    <Column
      accessibilityViewIsModal
      pointerEvents={pointerEvents}
      style={{ marginBottom, transform: [{ translateY: Animated.add(slide, drag) }] }}
      {...handlers}
    >
      <Frame
        enableA11yEscape={false}
        onAccessibilityEscape={() => onClose?.()}
        pointerEvents={pointerEvents}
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
  // In a browser, swiping with the mouse would select text instead.
  userSelect: 'none',
}));

const Frame = styled(SafeAreaViewComponent)({ flexShrink: 1 });
