/*
 * The toolkit leaves the Enter key on a link to the browser, and a browser follows only links with
 * an address of their own. This presses the others, which open a dialog as a rule.
 */
document.addEventListener(
  'keydown',
  ({ key, repeat, target }) => {
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return;
    if (target.getAttribute('role') === 'link' && !target.hasAttribute('href')) target.click();
  },
  // Before the toolkit, which stops the event.
  true,
);

export {};
