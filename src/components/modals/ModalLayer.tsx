import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Modal } from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { onBackButton } from '@/platform/backButton';
import { ModalTurns, ModalTurnsContext, useModalTurn } from './modalTurns';

/** The props that `BottomSheet`, `ModalPage` and all other modals share. */
export type ModalLayerProps = {
  /** Controlled by the caller: `onClose` only asks for it to become false. */
  isVisible: boolean;
  /** Called for the back button, the Escape key and the screen reader's escape gesture. */
  onClose?: () => void;
  /** Called each time the modal appears. */
  onShow?: () => void;
  /** Called each time the modal has left the screen. */
  onHidden?: () => void;
  /** Milliseconds. */
  showDuration?: number;
  hideDuration?: number;
  /** What a screen reader calls the modal in a browser. */
  label?: string;
  testID?: string;
};

/**
 * The base of all modals: covers the screen, keeps the focus of keyboard and screen reader inside
 * and returns it when it closes. `progress` animates the content, from 0 (hidden) to 1 (in place);
 * the content is unmounted while the modal is hidden.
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

  const close = useEffectEvent(() => {
    onClose?.();
    return true;
  });
  const isOpen = isVisible && isOurTurn;
  useEffect(() => (isOpen ? onBackButton(() => close(), 'dialog') : undefined), [isOpen]);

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
