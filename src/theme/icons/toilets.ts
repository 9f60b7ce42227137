/*
 * Makes the toilet icons, which show by a green tick or a red cross what is in working order. A
 * single figure gets one badge in its corner, while two figures side by side get one each below
 * them. Both layouts build their badges in the same way, from a state that pairs a sign with its
 * colour.
 */
import checkBold from '@mdi/svg/svg/check-bold.svg';
import closeThick from '@mdi/svg/svg/close-thick.svg';
import humanMaleFemale from '@mdi/svg/svg/human-male-female.svg';
import toilet from '@mdi/svg/svg/toilet.svg';
import wheelchair from '@mdi/svg/svg/wheelchair.svg';
import { disc, place } from './compose';
import type { SvgComponent } from './drawing';
import { toStyledIcon } from './toStyledIcon';

const works = { sign: checkBold, fill: '#1E8E3E' };
const fails = { sign: closeThick, fill: '#D93025' };

/**
 * The sign grows with the disc: its box is 24 × radius / 15, or 1.6 times the radius. For a radius
 * of 4.8 that is 7.7 units inside a disc 9.6 across.
 */
const badge = ({ sign, fill }: typeof works, radius: number, middle: { x: number; y: number }) => [
  { d: disc(radius, middle), fill },
  place(sign, radius / 15, { ...middle, fill: '#fff' }),
];

const corner = { x: 18.2, y: 18.2 };
/**
 * The hole's radius of 6.2 leaves a clear rim of 1.4 around the badge of 4.8. The badge goes in
 * above so that the hole does not remove it.
 */
const withBadge = (icon: SvgComponent, state: typeof works) =>
  toStyledIcon({
    parts: [place(icon, 0.92, { x: 11, y: 11 })],
    hole: { d: disc(6.2, corner) },
    above: badge(state, 4.8, corner),
  });

/**
 * The standard state comes first and is shown at the left. Both arguments have the same type, so
 * the compiler does not notice if they are swapped.
 */
const withBadges = (standard: typeof works, accessible: typeof works) =>
  toStyledIcon({
    parts: [
      place(humanMaleFemale, 0.62, { x: 6.2, y: 8.2 }),
      place(wheelchair, 0.62, { x: 17.6, y: 8 }),
      ...badge(standard, 4, { x: 6.2, y: 19 }),
      ...badge(accessible, 4, { x: 17.8, y: 19 }),
    ],
  });

export const StandardToilets = toStyledIcon(humanMaleFemale);
export const StandardToiletsAvailable = withBadge(humanMaleFemale, works);
export const StandardToiletsAvailableAccessibleToiletsNotAvailable = withBadges(works, fails);
export const AccessibleToiletsAvailable = withBadge(wheelchair, works);
export const AccessibleToiletsAvailableStandardToiletsNotAvailable = withBadges(fails, works);
export const NoWorkingStandardToilets = withBadge(humanMaleFemale, fails);
export const NoWorkingToilets = withBadge(toilet, fails);
