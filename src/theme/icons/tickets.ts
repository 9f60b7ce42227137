/*
 * Makes the icons for tickets, delivery, codes and railcards. Simple ones wrap a library glyph,
 * while the rest are single paths with holes, stroked lines, or glyphs placed on a drawn frame.
 * The railcard icons share one card path, which is built once and then scaled for each use. The
 * icons are made while the module loads, so the shared constants have to stay above the exports
 * that use them.
 */
import arrowRight from '@mdi/svg/svg/arrow-right.svg';
import arrowRightBoldCircleOutline from '@mdi/svg/svg/arrow-right-bold-circle-outline.svg';
import arrowULeftTop from '@mdi/svg/svg/arrow-u-left-top.svg';
import calendarMonthOutline from '@mdi/svg/svg/calendar-month-outline.svg';
import cardAccountDetailsOutline from '@mdi/svg/svg/card-account-details-outline.svg';
import cellphoneText from '@mdi/svg/svg/cellphone-text.svg';
import checkBold from '@mdi/svg/svg/check-bold.svg';
import contactlessPaymentCircleOutline from '@mdi/svg/svg/contactless-payment-circle-outline.svg';
import informationSlabCircle from '@mdi/svg/svg/information-slab-circle.svg';
import informationSlabCircleOutline from '@mdi/svg/svg/information-slab-circle-outline.svg';
import printerPos from '@mdi/svg/svg/printer-pos.svg';
import qrcodeScan from '@mdi/svg/svg/qrcode-scan.svg';
import seatPassenger from '@mdi/svg/svg/seat-passenger.svg';
import swapHorizontal from '@mdi/svg/svg/swap-horizontal.svg';
import swapHorizontalCircleOutline from '@mdi/svg/svg/swap-horizontal-circle-outline.svg';
import ticketConfirmation from '@mdi/svg/svg/ticket-confirmation.svg';
import train from '@mdi/svg/svg/train.svg';
import { box, cutOut, disc, pathOf, place, ring } from './compose';
import { line } from './drawing';
import { toStyledIcon } from './toStyledIcon';

/**
 * Middle of both the hole and the tick in ETicketDelivery, which keeps the margin around the tick
 * even.
 */
const corner = { x: 18, y: 18 };

/** A card with a train and two lines cut out of it, in the train's units. */
const card =
  box(43.5, 32.6, 5.4, { x: 21.1 }) +
  pathOf(train) +
  box(13.9, 3.5, 0.9, { x: 30.2, y: 7.2 }) +
  box(10, 3.5, 0.9, { x: 28.3, y: 15 });
/**
 * The card's middle is at x 21.1, which is 9.1 to the right of the grid's middle, and 9.1 × 0.46
 * is about 4.2. Moving x back by 4.2 × scale therefore centres the card at any scale. The evenodd
 * rule cuts the train and the lines out of the card whichever way their paths run.
 */
const railcard = (scale: number) =>
  place(card, 0.46 * scale, { x: 12 - 4.2 * scale, fillRule: 'evenodd' });

export const Single = toStyledIcon(arrowRight);
export const SingleNew = toStyledIcon(arrowRightBoldCircleOutline);
export const Return = toStyledIcon(swapHorizontal);
export const ReturnNew = toStyledIcon(swapHorizontalCircleOutline);
export const OpenReturn = toStyledIcon(arrowULeftTop);
export const Season = toStyledIcon(calendarMonthOutline);
/**
 * One stroked path holds the frame, the rule under the header at y 10, the two rings and a line
 * for the entry.
 */
export const SeasonNew = toStyledIcon({
  parts: [
    line(
      'M6.5 5h11A2.5 2.5 0 0 1 20 7.5v10a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 17.5v-10A2.5 2.5 0 0 1 6.5 5zM4 10h16M8.5 3v3.5M15.5 3v3.5M8.5 15h7',
      1.7,
    ),
  ],
});
/**
 * The rings are part of the body's outline. The slit under the header and the six squares run
 * against it and so are holes. The squares are 2.4 wide and repeat every 4.3 units in both
 * directions, which leaves 1.9 between them.
 */
export const SeasonFilled = toStyledIcon(
  'M5 4h1.5v-2.5h2.2v2.5h6.6v-2.5h2.2v2.5h1.5c1.1 0 2 .9 2 2v14c0 1.1-.9 2-2 2h-14c-1.1 0-2-.9-2-2v-14c0-1.1 .9-2 2-2zM8.9 11.5h-2.4v2.4h2.4zM8.9 15.8h-2.4v2.4h2.4zM13.2 11.5h-2.4v2.4h2.4zM13.2 15.8h-2.4v2.4h2.4zM17.5 11.5h-2.4v2.4h2.4zM17.5 15.8h-2.4v2.4h2.4zM19 8h-14v1.4h14z',
);
/**
 * Two separate shapes: the header ends at y 9.2 and the body starts at 10.8, so the gap of 1.6
 * between them is simply unpainted. Only the rounded slot in the body is a hole, made by its
 * opposite direction.
 */
export const SeasonFilledNew = toStyledIcon(
  'M6.5 4h1.1v-1.1c0-.5 .4-.9 .9-.9c.5 0 .9 .4 .9 .9v1.1h5.2v-1.1c0-.5 .4-.9 .9-.9c.5 0 .9 .4 .9 .9v1.1h1.1c1.93 0 3.5 1.57 3.5 3.5l0 1.7h-18l0-1.7c0-1.93 1.57-3.5 3.5-3.5zM21 10.8l0 6.7c0 1.93-1.57 3.5-3.5 3.5h-11c-1.93 0-3.5-1.57-3.5-3.5l0-6.7zM15.6 14.2h-7.2c-.5 0-.9 .4-.9 .9c0 .5 .4 .9 .9 .9h7.2c.5 0 .9-.4 .9-.9c0-.5-.4-.9-.9-.9z',
);
/**
 * The screen is a hole in the phone from x 7 to 17 and from y 4 to 19.5. The ticket at 0.42 is
 * about 10 units wide, as the screen is, and y 11.7 puts it near the screen's middle of 11.75.
 */
export const Eticket = toStyledIcon({
  parts: [
    'M7.5 1h9c1.38 0 2.5 1.12 2.5 2.5v17c0 1.38-1.12 2.5-2.5 2.5h-9c-1.38 0-2.5-1.12-2.5-2.5v-17c0-1.38 1.12-2.5 2.5-2.5zM17 4h-10v15.5h10z',
    place(ticketConfirmation, 0.42, { y: 11.7 }),
  ],
});
/**
 * The phone is moved up and left to make room. The tick's box is 24 × 0.5 = 12 wide, a reach of 6
 * from the corner's middle, and the hole's radius of 6.4 keeps the phone clear of it. The tick has
 * to be in above, or the hole would cut it away as well.
 */
export const ETicketDelivery = toStyledIcon({
  parts: [place(cellphoneText, 0.92, { x: 11, y: 11 })],
  hole: { d: disc(6.4, corner) },
  above: [place(checkBold, 0.5, corner)],
});
/**
 * The phone of Eticket with the sign of QorbWidgetItem on its screen, at 0.4 of the size: the lens
 * radius of 9.4 becomes 3.76 and the inner 7.2 becomes 2.88. Directions alternate from phone to
 * screen to lens to its opening to the squares, so these are solid, empty, solid, empty and solid
 * in turn.
 */
export const QorbDelivery = toStyledIcon(
  'M7.5 1h9c1.38 0 2.5 1.12 2.5 2.5v17c0 1.38-1.12 2.5-2.5 2.5h-9c-1.38 0-2.5-1.12-2.5-2.5v-17c0-1.38 1.12-2.5 2.5-2.5zM17 4h-10v15.5h10zM11.76 15.22c-2.08 0-3.76-1.68-3.76-3.76c0-2.08 1.68-3.76 3.76-3.76c2.08 0 3.76 1.68 3.76 3.76c0 .88-.3 1.68-.8 2.32l1.28 1.28l-.64 .64l-1.28-1.28c-.64 .5-1.44 .8-2.32 .8zM8.88 11.46c0 1.59 1.29 2.88 2.88 2.88c.63 0 1.22-.2 1.69-.55l-.09-.09l.64-.64l.09 .09c.34-.48 .55-1.06 .55-1.69c0-1.59-1.29-2.88-2.88-2.88c-1.59 0-2.88 1.29-2.88 2.88zM10.44 9.94h.92c.11 0 .2 .09 .2 .2v.92c0 .11-.09 .2-.2 .2h-.92c-.11 0-.2-.09-.2-.2v-.92c0-.11 .09-.2 .2-.2zM12.2 9.94h.92c.11 0 .2 .09 .2 .2v.92c0 .11-.09 .2-.2 .2h-.92c-.11 0-.2-.09-.2-.2v-.92c0-.11 .09-.2 .2-.2zM10.44 11.7h.92c.11 0 .2 .09 .2 .2v.92c0 .11-.09 .2-.2 .2h-.92c-.11 0-.2-.09-.2-.2v-.92c0-.11 .09-.2 .2-.2zM12.24 11.94h.72v.72h-.72z',
);
/**
 * The lens has its middle at 11.4, 11.4. Its opening runs the other way and leaves a ring 2.2
 * wide, and the squares run with the outer edge so that they stay solid inside the opening.
 */
export const QorbWidgetItem = toStyledIcon(
  'M11.4 20.8c-5.19 0-9.4-4.21-9.4-9.4c0-5.19 4.21-9.4 9.4-9.4c5.19 0 9.4 4.21 9.4 9.4c0 2.19-.75 4.2-2 5.8l3.2 3.2l-1.6 1.6l-3.2-3.2c-1.6 1.25-3.61 2-5.8 2zM4.2 11.4c0 3.98 3.22 7.2 7.2 7.2c1.58 0 3.04-.51 4.23-1.37l-.23-.23l1.6-1.6l.23 .23c.86-1.19 1.37-2.65 1.37-4.23c0-3.98-3.22-7.2-7.2-7.2c-3.98 0-7.2 3.22-7.2 7.2zM8.1 7.6h2.3c.28 0 .5 .22 .5 .5v2.3c0 .28-.22 .5-.5 .5h-2.3c-.28 0-.5-.22-.5-.5v-2.3c0-.28 .22-.5 .5-.5zM12.5 7.6h2.3c.28 0 .5 .22 .5 .5v2.3c0 .28-.22 .5-.5 .5h-2.3c-.28 0-.5-.22-.5-.5v-2.3c0-.28 .22-.5 .5-.5zM8.1 12h2.3c.28 0 .5 .22 .5 .5v2.3c0 .28-.22 .5-.5 .5h-2.3c-.28 0-.5-.22-.5-.5v-2.3c0-.28 .22-.5 .5-.5zM12.6 12.6h1.8v1.8h-1.8z',
);
export const InfoQorbsIcon = toStyledIcon(informationSlabCircle);
export const CollectFromStation = toStyledIcon(printerPos);
export const QRScan = toStyledIcon(qrcodeScan);
export const Seat = toStyledIcon(seatPassenger);
export const ICCap = toStyledIcon(contactlessPaymentCircleOutline);
/**
 * At scale 1 the card is 43.5 × 0.46 = 20 units wide and 32.6 × 0.46 = 15 high.
 */
export const Railcard = toStyledIcon({ parts: [railcard(1)] });
/**
 * The figures 16-17 are outlines and need no font. They run against the card and are holes, while
 * the inside of the 6 runs with the card and stays solid.
 */
export const Railcard1617Saver = toStyledIcon(
  'M4.5 4.5h15c1.38 0 2.5 1.12 2.5 2.5v10c0 1.38-1.12 2.5-2.5 2.5h-15c-1.38 0-2.5-1.12-2.5-2.5v-10c0-1.38 1.12-2.5 2.5-2.5zM5.2 8.86c-.04 0-.08 .01-.13 .03l-.74 .29c-.05 .03-.08 .07-.08 .13l.03 .77c0 .07 .03 .1 .1 .1h.01l.69-.08c.03 0 .05 .01 .05 .03v4.9c0 .03 .01 .06 .03 .08c.02 .02 .05 .03 .08 .03h1.05c.03 0 .05-.01 .07-.03c.03-.02 .04-.05 .04-.08v-6.06c0-.03-.01-.06-.04-.08c-.02-.02-.04-.03-.07-.03zM10.46 13.18c0-.21-.01-.38-.04-.52c-.02-.47-.16-.84-.41-1.11c-.25-.27-.59-.41-1.01-.41c-.25 0-.48 .08-.68 .25c-.01 .01-.02 .02-.03 .01c-.01 0-.02-.01-.02-.03v-.9c0-.17 .04-.31 .13-.41c.08-.11 .19-.16 .32-.16c.1 0 .19 .05 .27 .16c.08 .11 .12 .24 .12 .41v.19c0 .03 .01 .06 .03 .08c.02 .02 .04 .03 .07 .03h1.05c.03 0 .06-.01 .08-.03c.02-.02 .03-.05 .03-.08v-.27c0-.48-.15-.87-.46-1.16c-.31-.29-.7-.44-1.19-.44c-.52 0-.94 .14-1.25 .43c-.31 .29-.47 .68-.47 1.17l.01 2.9c0 .21 .01 .37 .04 .5c.05 .47 .23 .83 .53 1.06c.29 .24 .68 .36 1.16 .36c.51 0 .91-.13 1.22-.39c.31-.26 .47-.63 .48-1.1c.01-.23 .02-.41 .02-.54zM9.18 13.09c0 .07-.01 .24-.02 .53c-.02 .17-.07 .29-.14 .38c-.07 .09-.17 .14-.29 .14c-.12 0-.22-.04-.29-.13c-.08-.09-.13-.21-.14-.36c-.02-.23-.03-.41-.03-.56c0-.12 .01-.3 .03-.53c.01-.15 .06-.26 .14-.34c.07-.08 .17-.12 .29-.12c.11 0 .21 .04 .28 .12c.07 .07 .11 .18 .13 .32c.03 .21 .04 .39 .04 .55zM10.91 13c.03 .02 .05 .03 .08 .03h2.32c.03 0 .06-.01 .08-.03c.02-.02 .03-.05 .03-.08v-.87c0-.03-.01-.05-.03-.07c-.02-.02-.05-.03-.08-.03h-2.32c-.03 0-.05 .01-.08 .03c-.02 .02-.03 .04-.03 .07v.87c0 .03 .01 .06 .03 .08zM14.67 8.86c-.04 0-.08 .01-.13 .03l-.74 .29c-.05 .03-.08 .07-.08 .13l.03 .77c0 .07 .03 .1 .09 .1h.02l.69-.08c.03 0 .05 .01 .05 .03v4.9c0 .03 .01 .06 .03 .08c.02 .02 .05 .03 .08 .03h1.05c.03 0 .05-.01 .07-.03c.02-.02 .03-.05 .03-.08v-6.06c0-.03-.01-.06-.03-.08c-.02-.02-.04-.03-.07-.03zM16.94 15.11c.02 .02 .05 .03 .08 .03h1.11c.06 0 .1-.03 .12-.09l1.48-5.04c.01-.06 .02-.1 .02-.13v-.91c0-.03-.01-.06-.03-.08c-.02-.02-.05-.03-.08-.03h-3.22c-.03 0-.05 .01-.08 .03c-.02 .02-.03 .05-.03 .08l-.01 1.33c0 .03 .01 .06 .03 .08c.03 .02 .05 .03 .08 .03h.81c.03 0 .05-.01 .08-.03c.02-.02 .03-.05 .03-.08v-.31c0-.03 .01-.05 .04-.05h.99c.03 0 .04 .02 .03 .06l-1.46 5.02c-.01 .03-.01 .06 .01 .09z',
);
/**
 * The same proportions as railcard with a scale of 0.6: 0.46 × 0.6 = 0.276, and 12 − 4.2 × 0.6 is
 * about 9.5. It does not go through railcard, so a change of the numbers there has to be carried
 * over here.
 */
export const RailcardCircle = toStyledIcon(cutOut(card, 0.276, { x: 9.5 }));
/**
 * At 0.55 the card is about 11 by 8.3 units.
 */
export const DRCCircle = toStyledIcon({ parts: [ring, railcard(0.55)] });
/**
 * The white fill comes after the spread, so it wins over a fill that railcard might set. The card
 * is about 13.2 by 9.9 here, well inside the disc of 24.
 */
export const DRCCircleLogo = toStyledIcon({
  parts: [
    { d: disc(12), fill: '#3A4FA8' },
    { ...railcard(0.66), fill: '#fff' },
  ],
});
export const DrcInfo = toStyledIcon(informationSlabCircleOutline);
export const DrcMenu = toStyledIcon(cardAccountDetailsOutline);
