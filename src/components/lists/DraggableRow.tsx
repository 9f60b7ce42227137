import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { useNativeDriver } from '@/platform/animation';

const MAKE_ROOM_MS = 150;

interface DraggableRowProps extends Pick<ViewProps, 'onLayout'> {
  /** How far the finger has moved this row; only for the dragged one. */
  readonly offset?: Animated.Value;
  /** How far it makes room for the dragged one; undefined while none is dragged. */
  readonly shift?: number;
  readonly children: ReactNode;
}

export const DraggableRow = ({ offset, shift, onLayout, children }: DraggableRowProps) => {
  const [room] = useState(() => new Animated.Value(0));
  useLayoutEffect(() => {
    if (shift === undefined) {
      // The new order has put it there already.
      room.setValue(0);
      return;
    }
    const moving = Animated.timing(room, {
      toValue: shift,
      duration: MAKE_ROOM_MS,
      useNativeDriver,
    });
    moving.start();
    return () => moving.stop();
  }, [room, shift]);

  return (
    <Animated.View
      onLayout={onLayout}
      style={[{ transform: [{ translateY: offset ?? room }] }, offset && dragged]}
    >
      {children}
    </Animated.View>
  );
};

const dragged = { zIndex: 1, opacity: 0.7 };
