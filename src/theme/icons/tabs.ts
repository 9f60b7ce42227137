/*
 * Makes the icons of the tab bar, in pairs of a plain and a Filled form. Glyphs come from the
 * library where it has both forms; the others are drawn here from stroked lines and solid paths.
 * The two forms of a pair share their outer shape, so a change to one usually needs the same
 * change in the other.
 */
import cog from '@mdi/svg/svg/cog.svg';
import home from '@mdi/svg/svg/home.svg';
import homeOutline from '@mdi/svg/svg/home-outline.svg';
import ticketConfirmation from '@mdi/svg/svg/ticket-confirmation.svg';
import ticketConfirmationOutline from '@mdi/svg/svg/ticket-confirmation-outline.svg';
import { cutOut } from './compose';
import { line } from './drawing';
import { toStyledIcon } from './toStyledIcon';

/* What the first screen shows, so that a browser gets little more than that before it. */

export const SettingsCircle = toStyledIcon(cutOut(cog, 0.64));
export const Home = toStyledIcon(homeOutline);
export const HomeFilled = toStyledIcon(home);
/**
 * The lens has its middle at 10.5, 10.5 and a radius of 7. The handle starts 7.35 from that
 * middle, near enough for the strokes to join.
 */
export const Plan = toStyledIcon({
  parts: [line('M10.5 3.5a7 7 0 1 0 0 14 7 7 0 0 0 0-14zM15.7 15.7 21 21')],
});
/**
 * The solid lens has a radius of 8 around the same middle, so the handle now starts inside it and
 * no gap can show.
 */
export const PlanFilled = toStyledIcon({
  parts: ['M2.5 10.5a8 8 0 1 0 16 0a8 8 0 1 0 -16 0z', line('M15.7 15.7 21 21', 2.6)],
});
/**
 * The second argument of line is the stroke width. The body's outline runs from x 8 to 16, and at
 * 1.7 its outer edges are at 7.15 and 16.85.
 */
export const Live = toStyledIcon({
  parts: [
    line(
      'M8 7.5a2.5 2.5 0 0 1 2.5-2.5h3A2.5 2.5 0 0 1 16 7.5v8a1.5 1.5 0 0 1-1.5 1.5h-5A1.5 1.5 0 0 1 8 15.5z',
      1.7,
    ),
    line('M8 11h8M9.4 20l1.2-2.6M14.6 20l-1.2-2.6', 1.7),
    line('M4.6 6.6a8 8 0 0 0 0 8.8M19.4 6.6a8 8 0 0 1 0 8.8', 1.7),
  ],
});
/**
 * The solid body starts at x 7.15, which is the outer edge of the stroke in Live (8 − 0.85), so
 * both forms have the same size. The window and the two lamps run against the body and are
 * therefore holes.
 */
export const LiveFilled = toStyledIcon({
  parts: [
    'M7.15 7.5c0-1.85 1.5-3.35 3.35-3.35h3c1.85 0 3.35 1.5 3.35 3.35v8c0 1.3-1.05 2.35-2.35 2.35h-5c-1.3 0-2.35-1.05-2.35-2.35zM14.4 6.6h-4.8c-.44 0-.8 .36-.8 .8v2.9c0 .44 .36 .8 .8 .8h4.8c.44 0 .8-.36 .8-.8v-2.9c0-.44-.36-.8-.8-.8zM8.9 14.6c0 .55 .45 1 1 1c.55 0 1-.45 1-1c0-.55-.45-1-1-1c-.55 0-1 .45-1 1zM13.1 14.6c0 .55 .45 1 1 1c.55 0 1-.45 1-1c0-.55-.45-1-1-1c-.55 0-1 .45-1 1z',
    line('M9.4 20l1.2-2.6M14.6 20l-1.2-2.6', 1.7),
    line('M4.6 6.6a8 8 0 0 0 0 8.8M19.4 6.6a8 8 0 0 1 0 8.8', 1.7),
  ],
});
export const Ticket = toStyledIcon(ticketConfirmationOutline);
export const TicketFilled = toStyledIcon(ticketConfirmation);
export const Menu = toStyledIcon({ parts: [line('M4 6.5h16M4 12h16M4 17.5h16', 1.8)] });
/**
 * Bars 6 units apart and 3.2 thick leave gaps of 2.8; a much thicker stroke would make them run
 * together.
 */
export const MenuFilled = toStyledIcon({
  parts: [line('M4.3 6h15.4M4.3 12h15.4M4.3 18h15.4', 3.2)],
});
