/* In a browser the toolkit's buttons and links are pressed otherwise than on a phone. What is missing: */

/*
 * It leaves the Enter key on a link to the browser, and a browser follows only links with an address of
 * their own. This presses the others, which open a dialog as a rule.
 */
document.addEventListener(
  'keydown',
  (event) => {
    const { key, repeat, target } = event;
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return;
    if (target.getAttribute('role') === 'link' && !target.hasAttribute('href')) {
      // The rest of the key press would go to the button that then has the focus.
      event.preventDefault();
      target.click();
    }
  },
  // Before the toolkit, which stops the event.
  true,
);

/*
 * A browser takes the focus from a field as soon as something else is pressed. The field then shows its
 * error, everything below moves down, and the press ends beside the button on which it began.
 */
document.addEventListener('mousedown', (event) => {
  const isTyping = document.activeElement?.matches('input, textarea');
  const { target } = event;
  if (isTyping && target instanceof Element && target.closest('[role=button], [role=link]')) {
    event.preventDefault();
  }
});

export {};
