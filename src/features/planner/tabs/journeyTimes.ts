/** How far ahead the planner's dates go. */
export const WEEKS_AHEAD = 12;
export const MINUTE_STEP = 5;
