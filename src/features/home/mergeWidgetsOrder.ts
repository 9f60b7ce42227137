import { defaultWidgetOrder } from './widgetOrder';

/** Adds the widgets that an order lacks at their default places. */
export const mergeMissedValues = (given: readonly string[], usual = defaultWidgetOrder) => {
  const order = [...given];
  usual.forEach((widget, index) => {
    if (!given.includes(widget)) {
      order.splice(index, 0, widget);
    }
  });
  return order;
};

/** The same for an order from the cloud, which may also hold widgets that no longer exist. */
export const mergeWidgetsOrder = (stored: readonly string[], usual = defaultWidgetOrder) =>
  mergeMissedValues(stored, usual).filter((widget) => usual.includes(widget));
