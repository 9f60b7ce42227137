type Key = { key: string; preventDefault: () => void };

/**
 * In a browser the toolkit presses checkboxes and radio buttons with Enter only, but keyboard users
 * expect the space bar to work.
 */
export const pressOnSpace = (onPress: () => void) => ({
  onKeyDownCapture: (event: Key) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
