/** How far ahead tickets are planned. */
export const WEEKS_AHEAD = 12;
export const MINUTE_STEP = 5;
