/** Makes the screen reader say a text after the current update has finished. */
export type Announce = (text: string) => void;

/** Gives slow screen readers enough time to notice the text. */
const HELD_MS = 3000;

/**
 * In browsers, screen readers speak what appears in a live region, which must be inside the dialog
 * if one is open.
 */
export const announce: Announce = (text) => {
  const region = document.createElement('div');
  region.setAttribute('role', 'status');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden';
  (document.activeElement?.closest('[role="dialog"]') ?? document.body).append(region);
  setTimeout(() => {
    region.textContent = text;
  });
  setTimeout(() => region.remove(), HELD_MS);
};
