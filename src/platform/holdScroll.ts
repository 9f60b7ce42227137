/** Keeps the page still while a finger drags something over it. Returns a function that lets go. */
export type HoldScroll = () => () => void;

export const holdScroll: HoldScroll = () => {
  const hold = (event: TouchEvent) => event.preventDefault();
  // Once the finger is down, a browser heeds no change of the list's style.
  document.addEventListener('touchmove', hold, { passive: false });
  return () => document.removeEventListener('touchmove', hold);
};
