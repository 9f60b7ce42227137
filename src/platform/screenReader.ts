import type { HostInstance } from 'react-native';

/** Moves the screen reader to an element, which a browser does by focusing it. */
export type FocusScreenReader = (element: HostInstance) => void;

export const focusScreenReader: FocusScreenReader = (element) => {
  const node = element as unknown as HTMLElement;
  // A text or header takes the focus only when told so. It stays out of the tab order, and nothing
  // can be done with it that a ring around it would point to.
  if (node.tabIndex < 0 && !node.hasAttribute('tabindex')) {
    node.tabIndex = -1;
    node.style.outline = 'none';
  }
  node.focus();
};

/** Whether the customer is in a field, which must not lose the browser's focus to the screen reader. */
export const isTyping = () => Boolean(document.activeElement?.matches('input, textarea, select'));
