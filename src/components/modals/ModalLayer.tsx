import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Modal } from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { ModalTurns, ModalTurnsContext, useModalTurn } from './modalTurns';

/** What `BottomSheet`, `ModalPage` and every other layer have in common. */
export type ModalLayerProps = {
  /** The caller's flag: the layer asks through `onClose`, the caller answers by clearing it. */
  isVisible: boolean;
  /** The back button, the Escape key and the screen reader's escape gesture. */
  onClose?: () => void;
  /** Run each time the layer appears. */
  onShow?: () => void;
  /** Run each time the layer has left the screen. */
  onHidden?: () => void;
  /** Milliseconds. */
  showDuration?: number;
  hideDuration?: number;
  /** What a screen reader calls the layer in a browser. */
  label?: string;
  testID?: string;
};

/**
 * A layer above everything on screen, which keeps the focus of keyboard and screen reader inside
 * and gives it back when it goes. Its content exists from the moment it begins to appear until it
 * has left, and moves with `progress`, from 0 (away) to 1 (in its place).
 */
export const ModalLayer = ({
  isVisible,
  onClose,
  onShow,
  onHidden,
  showDuration = 300,
  hideDuration = 300,
  label,
  testID,
  children,
}: ModalLayerProps & { children: (progress: Animated.Value) => ReactNode }) => {
  const [isAway, setIsAway] = useState(true);
  if (isVisible && isAway) setIsAway(false);
  const isOurTurn = useModalTurn(!isAway);
  const [progress] = useState(() => new Animated.Value(0));
  const [turnsInside] = useState(() => new ModalTurns());

  const leave = useEffectEvent(() => {
    setIsAway(true);
    onHidden?.();
  });

  useEffect(() => {
    if (!isOurTurn) {
      if (!isVisible) setIsAway(true);
      return;
    }
    const movement = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? showDuration : hideDuration,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver,
    });
    movement.start(({ finished }) => {
      if (finished && !isVisible) leave();
    });
    return () => movement.stop();
  }, [isVisible, isOurTurn, progress, showDuration, hideDuration]);

  if (isAway || !isOurTurn) return null;
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => {
        if (isVisible) onClose?.();
      }}
      onShow={() => onShow?.()}
      aria-label={label}
      testID={testID}
    >
      <ModalTurnsContext value={turnsInside}>{children(progress)}</ModalTurnsContext>
    </Modal>
  );
};
