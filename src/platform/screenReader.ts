import type { HostInstance } from 'react-native';

/** Moves the screen reader to a component. In browsers this moves the focus, too. */
export type FocusScreenReader = (element: HostInstance) => void;

export const focusScreenReader: FocusScreenReader = (element) => {
  const node = element as unknown as HTMLElement;
  // Texts and headers need a `tabindex` to take the focus. -1 keeps them out of the tab order, and
  // without an outline, as there is nothing to press.
  if (node.tabIndex < 0 && !node.hasAttribute('tabindex')) {
    node.tabIndex = -1;
    node.style.outline = 'none';
  }
  node.focus();
};

/** Whether the customer is typing in a field, which would lose the focus to the screen reader. */
export const isTyping = () => Boolean(document.activeElement?.matches('input, textarea, select'));

/** Browsers do not reveal whether a screen reader is on. */
export const isScreenReaderOn = async () => false;

/** Calls the listener each time the screen reader is switched on or off. */
export type OnScreenReaderChange = (listener: (isOn: boolean) => void) => () => void;

export const onScreenReaderChange: OnScreenReaderChange = () => () => {};
