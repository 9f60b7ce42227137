/** Returns whether it has handled the press; otherwise the navigator goes back. */
type Listener = () => boolean;

/**
 * Listens to Android's back button, and returns a function that stops. In browsers the navigator
 * handles the back button itself.
 */
export type OnBackButton = (listener: Listener) => () => void;

export const onBackButton: OnBackButton = () => () => {};
