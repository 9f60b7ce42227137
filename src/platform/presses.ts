/*
 * Fixes two differences between pressing the toolkit's buttons and links in a browser and on a
 * phone.
 */

/*
 * The toolkit leaves the Enter key on links to the browser, which only follows links with an
 * address. This presses the others, most of which open a dialog.
 */
document.addEventListener(
  'keydown',
  (event) => {
    const { key, repeat, target } = event;
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return;
    if (target.getAttribute('role') === 'link' && !target.hasAttribute('href')) {
      // Otherwise the key would also press the button that gets the focus.
      event.preventDefault();
      target.click();
    }
  },
  // Captures the event before the toolkit stops it.
  true,
);

/*
 * Browsers blur a field as soon as something else is pressed. The field then shows its error, the
 * content below moves down, and the press misses its button.
 */
document.addEventListener('mousedown', (event) => {
  const isTyping = document.activeElement?.matches('input, textarea');
  const { target } = event;
  if (isTyping && target instanceof Element && target.closest('[role=button], [role=link]')) {
    event.preventDefault();
  }
});

export {};
