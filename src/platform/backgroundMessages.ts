import type { PushMessage } from './push';

type Handler = (message: PushMessage) => unknown;

let handler: Handler = () => {};

/** For messages that arrive while the app is not in front; a phone runs it without any view. */
export const setBackgroundMessageHandler = (given: Handler) => {
  handler = given;
};

export const isInBackground = () => document.hidden;
export const takeInBackground: Handler = (message) => handler(message);
