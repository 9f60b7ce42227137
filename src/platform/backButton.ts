/** Answers whether the press was dealt with; otherwise the navigator goes back. */
type Listener = () => boolean;

/**
 * Listens to the phone's own back button; answers how to stop. A browser's back button belongs to
 * the navigator alone.
 */
export type OnBackButton = (listener: Listener) => () => void;

export const onBackButton: OnBackButton = () => () => {};
