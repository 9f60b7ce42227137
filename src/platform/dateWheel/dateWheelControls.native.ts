import type { AccessibilityActionEvent } from 'react-native';
import type { UseColumnControls } from './dateWheelControls';

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** To a screen reader the column is one adjustable control with the selected row as its value. */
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
