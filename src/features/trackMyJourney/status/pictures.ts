import { line } from '@/theme/icons/drawing';
import { toStyledIcon } from '@/theme/icons/toStyledIcon';

/** A ticket with an unhappy face. */
export const NoData = toStyledIcon({
  width: 100,
  height: 65,
  parts: [
    line(
      'M8 4h84a4 4 0 0 1 4 4v14a10.5 10.5 0 0 0 0 21v14a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4V43a10.5 10.5 0 0 0 0-21V8a4 4 0 0 1 4-4z',
      3,
    ),
    'M35 27a4 4 0 1 0 8 0a4 4 0 1 0 -8 0zM57 27a4 4 0 1 0 8 0a4 4 0 1 0 -8 0z',
    line('M42 44h16', 3),
  ],
});

/** A pin on a place. */
export const NoLocation = toStyledIcon({
  width: 74,
  height: 74,
  parts: [
    line('M22 55c-9 1.5-15 4-15 7.5C7 67.5 20 71 37 71s30-3.5 30-8.5c0-3.5-6-6-15-7.5', 3),
    line('M37 4C25 4 16 13 16 24.5 16 40 37 60 37 60s21-20 21-35.5C58 13 49 4 37 4z', 3),
    'M30 25a7 7 0 1 0 14 0a7 7 0 1 0 -14 0z',
  ],
});

/** Bars of a signal, crossed out. */
export const ConnectionLost = toStyledIcon({
  width: 80,
  height: 63,
  parts: [line('M8 58v-6M24 58V45M40 58V36M56 58V25M72 58V12', 8), line('M8 6l22 22M30 6L8 28', 4)],
});
