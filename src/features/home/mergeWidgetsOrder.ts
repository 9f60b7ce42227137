import { defaultWidgetOrder } from './widgetOrder';

/** The customer's order, with the widgets it does not know yet at their usual places and without those that are no more. */
export const mergeWidgetsOrder = (stored: readonly string[], usual = defaultWidgetOrder) => {
  const order = [...stored];
  usual.forEach((widget, index) => {
    if (!stored.includes(widget)) {
      order.splice(index, 0, widget);
    }
  });
  return order.filter((widget) => usual.includes(widget));
};
