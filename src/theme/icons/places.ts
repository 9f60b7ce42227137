/*
 * Makes the icons for a station's places and facilities, most of them from a single library glyph.
 * The export tells the use and the import tells the picture, so a glyph can be swapped here
 * without touching the callers. Where one glyph is not enough, the icon is put together from a
 * placed glyph, path data or stroked lines on the same 24 unit grid.
 */
import alphaPBox from '@mdi/svg/svg/alpha-p-box.svg';
import atm from '@mdi/svg/svg/atm.svg';
import benchBack from '@mdi/svg/svg/bench-back.svg';
import crosshairsGps from '@mdi/svg/svg/crosshairs-gps.svg';
import dotsHorizontalCircleOutline from '@mdi/svg/svg/dots-horizontal-circle-outline.svg';
import elevatorPassenger from '@mdi/svg/svg/elevator-passenger.svg';
import escalator from '@mdi/svg/svg/escalator.svg';
import humanBabyChangingTable from '@mdi/svg/svg/human-baby-changing-table.svg';
import informationVariantCircleOutline from '@mdi/svg/svg/information-variant-circle-outline.svg';
import mapMarker from '@mdi/svg/svg/map-marker.svg';
import mapMarkerOutline from '@mdi/svg/svg/map-marker-outline.svg';
import parking from '@mdi/svg/svg/parking.svg';
import silverwareForkKnife from '@mdi/svg/svg/silverware-fork-knife.svg';
import sofa from '@mdi/svg/svg/sofa.svg';
import sofaOutline from '@mdi/svg/svg/sofa-outline.svg';
import stairs from '@mdi/svg/svg/stairs.svg';
import storefront from '@mdi/svg/svg/storefront.svg';
import subway from '@mdi/svg/svg/subway.svg';
import ticketAccount from '@mdi/svg/svg/ticket-account.svg';
import train from '@mdi/svg/svg/train.svg';
import tree from '@mdi/svg/svg/tree.svg';
import tunnel from '@mdi/svg/svg/tunnel.svg';
import wifi from '@mdi/svg/svg/wifi.svg';
import { cutOut, place } from './compose';
import { line } from './drawing';
import { toStyledIcon } from './toStyledIcon';

export const Station = toStyledIcon(subway);
/**
 * The path is one outline: a slab from y 19 to 21.6, a post at its right and a sign on top. The
 * train's box is 24 × 0.8 = 19.2 high around y 9.4, so it ends at 9.4 + 9.6 = 19 and stands on the
 * slab. Move one and the other has to follow.
 */
export const Platform = toStyledIcon({
  parts: [
    place(train, 0.8, { x: 8.6, y: 9.4 }),
    'M2.1 19h16V8.2h-1.4c-.55 0-1-.45-1-1V4c0-.55.45-1 1-1h4.5c.55 0 1 .45 1 1v3.2c0 .55-.45 1-1 1h-1.4V19h2.1c.33 0 .6.27.6.6V21c0 .33-.27.6-.6.6H2.1c-.33 0-.6-.27-.6-.6v-1.4c0-.33.27-.6.6-.6z',
  ],
});
export const BookingHall = toStyledIcon(ticketAccount);
export const CarPark = toStyledIcon(alphaPBox);
export const Parking = toStyledIcon(parking);
export const Escalator = toStyledIcon(escalator);
/**
 * Steps and deck use the default stroke, the railing a thinner one of 1.5. The posts at x 7.6, 12
 * and 16.4 run down to y 13.5, the height of the deck, so they meet it.
 */
export const Footbridge = toStyledIcon({
  parts: [
    line('M2 20h2.8v-3.2h2.8v-3.3h8.8v3.3h2.8V20H22'),
    line('M4.5 12.5 7.6 8.5h8.8l3.1 4M7.6 8.5v5M12 8.5v5M16.4 8.5v5', 1.5),
  ],
});
export const Lift = toStyledIcon(elevatorPassenger);
export const Stairs = toStyledIcon(stairs);
export const Underpass = toStyledIcon(tunnel);
export const OutsideArea = toStyledIcon(tree);
export const Other = toStyledIcon(dotsHorizontalCircleOutline);
/**
 * Outline and solid forms of one sofa, so replace both glyphs together.
 */
export const WaitingRoom = toStyledIcon(sofaOutline);
export const WaitingRoomFilled = toStyledIcon(sofa);
export const SeatedArea = toStyledIcon(benchBack);
export const Shops = toStyledIcon(storefront);
export const StationBuffet = toStyledIcon(silverwareForkKnife);
/**
 * The glyph at 0.78 is 18.7 units wide, which fits in the plate of 21 with about 1.1 to spare at
 * either side.
 */
export const Atm = toStyledIcon(cutOut(atm, 0.78, { width: 21, height: 12, radius: 2 }));
export const BabyChanging = toStyledIcon(humanBabyChangingTable);
export const Wifi = toStyledIcon(wifi);
export const General = toStyledIcon(informationVariantCircleOutline);
export const Location = toStyledIcon(mapMarker);
export const LocationOutline = toStyledIcon(mapMarkerOutline);
export const Geolocation = toStyledIcon(crosshairsGps);
