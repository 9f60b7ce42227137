import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { fontFamily } from '@/platform/fonts';
import { useColumnControls } from './dateWheelControls';

type DateWheelColumnProps = {
  name: string;
  labels: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  isWide: boolean;
  textColor: string;
  secondaryTextColor: string;
  selectionColor: string;
};

const ROW_HEIGHT = 38;
/** Keys of the empty rows that let the first and the last option scroll to the middle. */
const NEIGHBOURS = [0, 1];

/** A scrolling column, in which the middle row is the selected one. */
export const DateWheelColumn = ({
  name,
  labels,
  selected,
  onSelect,
  isWide,
  textColor,
  secondaryTextColor,
  selectionColor,
}: DateWheelColumnProps) => {
  const rows = useRef<ScrollView>(null);
  // The index of the middle row, or of the row that the column is scrolling to.
  const middle = useRef(-1);
  const isRolling = useRef(false);
  const told = useRef(new Set<number>());

  useLayoutEffect(() => {
    // A busy phone may draw a row that the column has already left again.
    if (middle.current !== selected && told.current.has(selected)) return;
    told.current.clear();
    if (middle.current === selected) return;
    middle.current = selected;
    isRolling.current = false;
    rows.current?.scrollTo({ y: selected * ROW_HEIGHT, animated: false });
  }, [selected]);

  const latest = useRef(onSelect);
  useLayoutEffect(() => {
    latest.current = onSelect;
  });

  const select = useCallback((index: number) => {
    middle.current = index;
    told.current.add(index);
    latest.current(index);
  }, []);

  const rollTo = useCallback(
    (index: number) => {
      // Also for the middle row, as the column may have begun to scroll away from it.
      isRolling.current = true;
      rows.current?.scrollTo({ y: index * ROW_HEIGHT, animated: true });
      if (index !== middle.current) select(index);
    },
    [select],
  );

  const selectMiddleRow = (offset: number) => {
    const index = Math.min(Math.max(Math.round(offset / ROW_HEIGHT), 0), labels.length - 1);
    if (index === middle.current) {
      isRolling.current = false;
    } else if (!isRolling.current) {
      select(index);
    }
  };

  /** Rows on the way to a pressed one do not count, until the customer scrolls elsewhere. */
  const stopRolling = () => {
    isRolling.current = false;
  };

  const controls = useColumnControls({ name, labels, selected, rollTo, stopRolling });

  return (
    <View style={isWide ? styles.wideColumn : styles.column}>
      <View style={[styles.selection, { backgroundColor: selectionColor }]} />
      <ScrollView
        ref={rows}
        // In browsers this snaps to each row; phones use `snapToInterval`.
        pagingEnabled
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onTouchStart={stopRolling}
        onScroll={({ nativeEvent }) => selectMiddleRow(nativeEvent.contentOffset.y)}
        contentOffset={{ x: 0, y: selected * ROW_HEIGHT }}
        {...controls.column}
        style={styles.rows}
      >
        {NEIGHBOURS.map((row) => (
          <View key={`above ${row}`} style={styles.row} />
        ))}
        {labels.map((label, index) => (
          <Row
            key={label}
            {...controls.row(index)}
            label={label}
            index={index}
            onPress={rollTo}
            isSelected={index === selected}
            color={index === selected ? textColor : secondaryTextColor}
          />
        ))}
        {NEIGHBOURS.map((row) => (
          <View key={`below ${row}`} style={styles.row} />
        ))}
      </ScrollView>
    </View>
  );
};

type RowProps = {
  id?: string;
  role?: 'option';
  label: string;
  index: number;
  onPress: (index: number) => void;
  isSelected: boolean;
  color: string;
};

const Row = memo(({ id, role, label, index, onPress, isSelected, color }: RowProps) => (
  <Pressable
    id={id}
    role={role}
    aria-selected={isSelected}
    tabIndex={-1}
    onPress={() => onPress(index)}
    style={styles.row}
  >
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={1.3}
      style={[styles.label, { color }, isSelected && styles.selectedLabel]}
    >
      {label}
    </Text>
  </Pressable>
));

const column = { height: (2 * NEIGHBOURS.length + 1) * ROW_HEIGHT, marginHorizontal: 3 };
const styles = StyleSheet.create({
  column: { ...column, flex: 1, maxWidth: 90 },
  wideColumn: { ...column, flex: 2.2, maxWidth: 200 },
  selection: {
    position: 'absolute',
    top: NEIGHBOURS.length * ROW_HEIGHT,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: 8,
  },
  rows: { borderRadius: 8 },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily, fontSize: 18, fontVariant: ['tabular-nums'] },
  selectedLabel: { fontWeight: 500 },
});
