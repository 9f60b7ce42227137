type Key = { key: string; preventDefault: () => void };

/**
 * For a pressable checkbox or radio item: in a browser the toolkit presses it with Enter alone,
 * while everyone who lives by the keyboard expects the space bar.
 */
export const pressOnSpace = (onPress: () => void) => ({
  onKeyDownCapture: (event: Key) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
