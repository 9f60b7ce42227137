import type { AccessibilityActionEvent } from 'react-native';
import type { UseColumnControls } from './dateWheelControls';

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** One adjustable element to the screen reader, which speaks the chosen row. */
export const useColumnControls: UseColumnControls = ({ name, labels, selected, rollTo }) => ({
  column: {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: name,
    accessibilityValue: { text: labels[selected] },
    accessibilityActions: actions,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
      const index = selected + (nativeEvent.actionName === 'increment' ? 1 : -1);
      if (index in labels) rollTo(index);
    },
  },
  row: () => ({}),
});
