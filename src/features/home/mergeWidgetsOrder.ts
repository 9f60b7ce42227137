import { defaultWidgetOrder } from './widgetOrder';

/**
 * Adds new widgets to the customer's order at their default places, and drops widgets that no
 * longer exist.
 */
export const mergeWidgetsOrder = (stored: readonly string[], usual = defaultWidgetOrder) => {
  const order = [...stored];
  usual.forEach((widget, index) => {
    if (!stored.includes(widget)) {
      order.splice(index, 0, widget);
    }
  });
  return order.filter((widget) => usual.includes(widget));
};
