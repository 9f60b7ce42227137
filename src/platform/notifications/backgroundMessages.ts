import type { PushMessage } from './push';

type Handler = (message: PushMessage) => unknown;

/**
 * Handles messages that arrive while the app is in the background or closed. The phone may start
 * the app only for this, so set the handler at start-up, before anything is rendered.
 */
export type SetBackgroundMessageHandler = (handler: Handler) => void;

let handler: Handler = () => {};

export const setBackgroundMessageHandler: SetBackgroundMessageHandler = (given) => {
  handler = given;
};

export const isInBackground = () => document.hidden;
export const takeInBackground: Handler = (message) => handler(message);
