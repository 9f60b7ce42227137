import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, ScrollView, StyleSheet, View } from 'react-native';
import { holdScroll } from '@/platform/holdScroll';
import { DraggableRow } from './DraggableRow';
import { findPlace, getShift, moveItem } from './dragPlaces';
import { useEdgeScroll } from './useEdgeScroll';

/** For the pressable of an item: a long press picks the item up. */
export interface DragHandlers {
  readonly onLongPress: () => void;
  readonly onPressOut: () => void;
}

interface DraggableListProps<Item extends string> {
  /** Each one once. */
  readonly items: readonly Item[];
  readonly renderItem: (item: Item, handlers: DragHandlers) => ReactNode;
  /** Called with the new order when an item is dropped. */
  readonly onMoved: (items: readonly Item[]) => void;
  readonly gap: number;
}

/** A scrolling list whose items can be dragged to other places, with a finger or a mouse. */
export const DraggableList = <Item extends string>({
  items,
  renderItem,
  onMoved,
  gap,
}: DraggableListProps<Item>) => {
  const [drag, setDrag] = useState<{ item: Item; to: number }>();
  const [offset] = useState(() => new Animated.Value(0));
  const heights = useRef(new Map<Item, number>());
  /** Where on the screen the finger began to drag; unknown until it moves. */
  const start = useRef<number>(undefined);
  const edge = useEdgeScroll();
  const isDragging = drag !== undefined;
  useEffect(() => (isDragging ? holdScroll() : undefined), [isDragging]);

  const from = drag ? items.indexOf(drag.item) : -1;
  const steps = items.map((item) => (heights.current.get(item) ?? 0) + gap);

  const follow = (pageY: number) => {
    start.current ??= pageY;
    const moved = pageY - start.current + edge.getScrolled();
    offset.setValue(moved);
    const to = findPlace(steps, from, moved);
    setDrag((held) => (held && held.to !== to ? { ...held, to } : held));
  };
  const move = ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
    follow(pageY);
    edge.scrollNear(pageY, () => follow(pageY));
  };
  const end = () => {
    edge.stop();
    offset.setValue(0);
    start.current = undefined;
    setDrag(undefined);
  };
  const drop = () => {
    // The item may have gone from the list meanwhile.
    if (drag && from >= 0) {
      onMoved(moveItem(items, from, drag.to));
    }
    end();
  };
  const pickUp = (item: Item) => {
    edge.start();
    setDrag({ item, to: items.indexOf(item) });
  };
  /** The item's pressable also lets go when the list takes over the drag. */
  const letGo = () => {
    setTimeout(() => {
      if (start.current === undefined) {
        setDrag(undefined);
      }
    });
  };

  return (
    <ScrollView {...edge.scrollProps} style={styles.list} scrollEnabled={!isDragging}>
      <View
        style={{ gap, paddingBottom: gap }}
        onMoveShouldSetResponderCapture={() => isDragging}
        onResponderGrant={move}
        onResponderMove={move}
        onResponderRelease={drop}
        onResponderTerminate={end}
        onResponderTerminationRequest={() => false}
      >
        {items.map((item, index) => (
          <DraggableRow
            key={item}
            offset={item === drag?.item ? offset : undefined}
            shift={drag && getShift(steps, from, drag.to, index)}
            onLayout={({ nativeEvent }) => {
              heights.current.set(item, nativeEvent.layout.height);
            }}
          >
            {renderItem(item, { onLongPress: () => pickUp(item), onPressOut: letGo })}
          </DraggableRow>
        ))}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
