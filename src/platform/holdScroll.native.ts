import type { HoldScroll } from './holdScroll';

/** On phones a list stops scrolling when it is told to. */
export const holdScroll: HoldScroll = () => () => {};
