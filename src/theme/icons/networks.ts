/*
 * Makes the transport network icons, handing each one to toStyledIcon as the module loads. Some
 * are a bare glyph or initials and take their shape as it is; others are built from parts with
 * fixed fills. Parts are painted in order, so a background has to come before the glyph that lies
 * on it.
 */
import subwayVariant from '@mdi/svg/svg/subway-variant.svg';
import train from '@mdi/svg/svg/train.svg';
import trainVariant from '@mdi/svg/svg/train-variant.svg';
import tram from '@mdi/svg/svg/tram.svg';
import { disc, place } from './compose';
import { tile } from './drawing';
import { initials } from './initials';
import { toStyledIcon } from './toStyledIcon';

export const Tfl = toStyledIcon(initials('TL', '#5A45A8'));
export const Overground = toStyledIcon(initials('LO', '#C85A00'));
export const Tube = toStyledIcon(subwayVariant);
/**
 * The glyph's 24 units at 0.66 come to about 15.8, which leaves a rim inside the disc of radius
 * 11, 22 across.
 */
export const TubeColored = toStyledIcon({
  parts: [{ d: disc(11), fill: '#C62828' }, place(subwayVariant, 0.66, { fill: '#fff' })],
});
export const TubeColouredDark = toStyledIcon(tile('#1F4FA3', place(subwayVariant, 0.74)));
export const LondonTram = toStyledIcon(tile('#4F8A10', place(tram, 0.78)));
export const Metro = toStyledIcon(initials('M', '#F2B705', '#1A1A1A'));
export const Rail = toStyledIcon(trainVariant);
export const RailRed = toStyledIcon(tile('#C62828', place(train, 0.8)));
export const RailDark = toStyledIcon(tile('#37474F', place(trainVariant, 0.8)));
/**
 * The white square covers the full 24 units, so the page does not show through the sign. In the
 * red path the openings run the opposite way to the outline, and the nonzero fill rule leaves them
 * empty.
 */
export const LogoRailwayNotTransparent = toStyledIcon({
  parts: [
    {
      d: 'M4 0h16a4 4 0 0 1 4 4v16a4 4 0 0 1 -4 4h-16a4 4 0 0 1 -4 -4v-16a4 4 0 0 1 4 -4z',
      fill: '#fff',
    },
    {
      d: 'M9 3h1.8l-.29 2l2.98 0l-.29-2h1.8l.37 2l1.93 0v1.5l-1.66 0l.42 2.3l2.44 0v1.9l-2.09 0l.46 2.5l2.93 0v2.2l-2.53 0l.48 2.6l3.55 0v2.5l-3.09 0l.09 .5h-2.5l-.07-.5h-7.46l-.07 .5h-2.5l.09-.5h-3.09l0-2.5h3.55l.48-2.6l-2.53 0l0-2.2l2.93 0l.46-2.5l-2.09 0v-1.9l2.44 0l.42-2.3l-1.66 0l0-1.5l1.93 0zM15.37 18l-.38-2.6h-5.98l-.38 2.6zM14.67 13.2l-.36-2.5h-4.62l-.36 2.5zM14.04 8.8l-.33-2.3l-3.41 0l-.33 2.3z',
      fill: '#C62828',
    },
  ],
});
/**
 * The bar ends at x 7.2 and the chevron's tip is at 8.2, so a gap of one unit parts them.
 */
export const KvDark = toStyledIcon({
  parts: [
    { d: 'M2.5 3h4.7v18H2.5z', fill: '#1E1E50' },
    { d: 'M16.5 3h6l-8.2 9 8.2 9h-6L8.2 12z', fill: '#009ADB' },
  ],
});
/**
 * The same two paths as KvDark in lighter fills; a change of shape has to be made in both.
 */
export const KvLight = toStyledIcon({
  parts: [
    { d: 'M2.5 3h4.7v18H2.5z', fill: '#7FD5F5' },
    { d: 'M16.5 3h6l-8.2 9 8.2 9h-6L8.2 12z', fill: '#32BEF0' },
  ],
});
