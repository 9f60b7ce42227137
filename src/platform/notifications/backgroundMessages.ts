import type { PushMessage } from './push';

type Handler = (message: PushMessage) => unknown;

/**
 * For messages that arrive while the app is not in front. A phone may start the app only to run the handler,
 * so start-up sets it before there is any view.
 */
export type SetBackgroundMessageHandler = (handler: Handler) => void;

let handler: Handler = () => {};

export const setBackgroundMessageHandler: SetBackgroundMessageHandler = (given) => {
  handler = given;
};

export const isInBackground = () => document.hidden;
export const takeInBackground: Handler = (message) => handler(message);
