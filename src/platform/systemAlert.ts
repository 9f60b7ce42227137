import { onBackButton } from './backButton';

export interface SystemAlertButton {
  readonly text: string;
  readonly onPress?: () => void;
  /** Marks the button that changes nothing. */
  readonly isCancel?: boolean;
}

/**
 * Shows the phone's own dialog, with an "OK" button by default. If there is an `onDismiss`, a press
 * outside closes it as well.
 */
export type ShowSystemAlert = (
  title: string,
  text?: string,
  buttons?: readonly SystemAlertButton[],
  onDismiss?: () => void,
) => void;

const styles = `
.system-alert {
  color-scheme: light dark; box-sizing: border-box; width: min(calc(100% - 48px), 340px);
  margin: auto; padding: 24px; border: 0; border-radius: 16px; font: 16px/1.4 system-ui, sans-serif;
  background: light-dark(#fff, #2c2c2e); color: light-dark(#1c1c1e, #fff);
}
.system-alert::backdrop { background: rgba(0, 0, 0, 0.5); }
.system-alert h2 { margin: 0; font-size: 20px; }
.system-alert p { margin: 8px 0 0; white-space: pre-wrap; }
.system-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 16px; }
.system-alert button {
  min-height: 44px; padding: 0 16px; border: 0; border-radius: 8px; background: none; cursor: pointer;
  font: inherit; font-weight: 600; color: light-dark(#0a58ca, #8ab4ff);
}
.system-alert button[data-cancel] { font-weight: 400; }`;

const addStyles = () => {
  if (!document.getElementById('system-alert')) {
    const element = document.createElement('style');
    element.id = 'system-alert';
    element.textContent = styles;
    document.head.append(element);
  }
};

const createText = (tag: 'h2' | 'p', text: string) => {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
};

/** `window.alert` would block the app, so this builds a dialog element. */
export const showSystemAlert: ShowSystemAlert = (
  title,
  text = '',
  buttons = [{ text: 'OK' }],
  onDismiss,
) => {
  addStyles();
  const dialog = document.createElement('dialog');
  const close = () => {
    stopListening();
    dialog.remove();
  };
  const dismiss = () => {
    if (onDismiss) {
      close();
      onDismiss();
    }
    return true;
  };
  const stopListening = onBackButton(dismiss, 'dialog');
  dialog.className = 'system-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const choices = document.createElement('div');
  for (const { text: label, onPress, isCancel = false } of buttons) {
    const button = document.createElement('button');
    button.textContent = label;
    button.toggleAttribute('data-cancel', isCancel);
    button.addEventListener('click', () => {
      close();
      onPress?.();
    });
    choices.append(button);
  }
  dialog.append(createText('h2', title), ...(text ? [createText('p', text)] : []), choices);

  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    dismiss();
  });
  // Browsers close a dialog at the second Escape even if the first was prevented.
  dialog.addEventListener('close', close);
  dialog.addEventListener('click', (event) => {
    const { left, right, top, bottom } = dialog.getBoundingClientRect();
    const { clientX: x, clientY: y, target } = event;
    if (target === dialog && (x < left || x > right || y < top || y > bottom)) {
      dismiss();
    }
  });

  document.body.append(dialog);
  // jsdom has no `showModal`.
  if (typeof dialog.showModal === 'function') {
    dialog.showModal();
  } else {
    dialog.toggleAttribute('open', true);
  }
};
