/** Lets the screen reader say a text, once the current update has finished. */
export type Announce = (text: string) => void;

/** As long as a slow screen reader may take to notice the text. */
const HELD_MS = 3000;

/** A browser's screen reader speaks what appears in a live region, and hears none outside an open dialog. */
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
