/*
 * Wraps four library glyphs for dates, clocks and waiting as icons that take their colour from the
 * theme unless the caller gives one.
 */
import calendar from '@mdi/svg/svg/calendar.svg';
import clockOutline from '@mdi/svg/svg/clock-outline.svg';
import clockTimeFour from '@mdi/svg/svg/clock-time-four.svg';
import timerSand from '@mdi/svg/svg/timer-sand.svg';
import { toStyledIcon } from './toStyledIcon';

export const Calendar = toStyledIcon(calendar);
export const Clock = toStyledIcon(clockOutline);
export const Time = toStyledIcon(clockTimeFour);
export const SandTimer = toStyledIcon(timerSand);
