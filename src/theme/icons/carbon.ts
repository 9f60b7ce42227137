/*
 * Gives the icons for comparing carbon use: ways to travel, the Earth and things in the home. The
 * vehicles and the Earth are layered drawings, whose parts are painted in the order of the list,
 * so the ground must come first. Fills given as currentColor follow the icon's colour, and those
 * given as a hex value stay as they are. The household signs come from the package and are passed
 * on with 32 as their size.
 */
import batteryHigh from '@mdi/svg/svg/battery-high.svg';
import batteryOutline from '@mdi/svg/svg/battery-outline.svg';
import cellphoneCharging from '@mdi/svg/svg/cellphone-charging.svg';
import kettleOutline from '@mdi/svg/svg/kettle-outline.svg';
import lightbulbOutline from '@mdi/svg/svg/lightbulb-outline.svg';
import microwave from '@mdi/svg/svg/microwave.svg';
import television from '@mdi/svg/svg/television.svg';
import washingMachine from '@mdi/svg/svg/washing-machine.svg';
import { place } from './compose';
import { toStyledIcon } from './toStyledIcon';

/**
 * The disc follows the icon's colour and the car on it stays white. Even-odd filling turns the
 * windscreen and the two lamps into holes in the car, so the disc's colour shows there. The test
 * of fixed colours reads these two paths by position, disc first.
 */
export const Car = toStyledIcon({
  width: 27,
  height: 26,
  parts: [
    { d: 'M.313 13a12.893 13 0 1 0 25.786 0a12.893 13 0 1 0 -25.786 0z', fill: 'currentColor' },
    {
      d: 'M8.1 6.6h10.2c.8 0 1.5.5 1.8 1.2l1.6 4.1c1 .5 1.6 1.4 1.6 2.5v5.2c0 .6-.4 1-1 1h-1.6c-.6 0-1-.4-1-1v-1.1H6.7v1.1c0 .6-.4 1-1 1H4.1c-.6 0-1-.4-1-1v-5.2c0-1.1.6-2 1.6-2.5l1.6-4.1c.3-.7 1-1.2 1.8-1.2zM8.3 8.4 7 11.7h12.4l-1.3-3.3zM6.6 13.6a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3zM19.8 13.6a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3z',
      fill: '#fff',
      fillRule: 'evenodd',
    },
  ],
});
/**
 * The lamps are painted over the white body in the disc's colour, while the gap between the rails
 * is a real hole. In the arcs, 1.2.95 is two numbers, 1.2 and .95, since a second point starts a
 * new one.
 */
export const TrainCarbon = toStyledIcon({
  width: 27,
  height: 26,
  parts: [
    { d: 'M.697 13a12.96 13 0 1 0 25.92 0a12.96 13 0 1 0 -25.92 0z', fill: 'currentColor' },
    {
      d: 'M13.66 4.6c3.3 0 5.3 1.2 5.3 3.7v8.2c0 1.3-1 2.3-2.3 2.3h-6c-1.3 0-2.3-1-2.3-2.3V8.3c0-2.5 2-3.7 5.3-3.7zM10 8v4.3h7.32V8z',
      fill: '#fff',
      fillRule: 'evenodd',
    },
    { d: 'M10.6 8.7h6.12v2.9H10.6z', fill: 'currentColor' },
    {
      d: 'M11.06 14.3a1.2.95 0 1 0 0 1.9 1.2.95 0 0 0 0-1.9zM16.26 14.3a1.2.95 0 1 0 0 1.9 1.2.95 0 0 0 0-1.9z',
      fill: 'currentColor',
    },
    {
      d: 'M10.4 19.4h6.5l2.7 4.1h-1.7l-.6-.9H10l-.6.9H7.7zM11.5 20.7l-.5.8h5.3l-.5-.8z',
      fill: '#fff',
      fillRule: 'evenodd',
    },
  ],
});
/**
 * Each part has a fixed fill, so a colour from the caller or the theme changes nothing here. The
 * land is painted over the disc and is not clipped to it, so its outer edges have to follow the
 * disc's curve themselves.
 */
export const Earth = toStyledIcon({
  width: 25,
  height: 25,
  parts: [
    { d: 'M0 12.5a12.5 12.5 0 1 0 25 0a12.5 12.5 0 1 0 -25 0z', fill: '#75C043' },
    {
      d: 'M.42 9.26c1.1-4.1 4.23-7.37 8.25-8.67c1.29-.32 2.56-.42 3.73-.3c1.9 .6 1.2 1.8-.2 2.5c-1.1 .6-.3 1.7 .8 1.8c1.5 .2 1.4 1.9 .1 2.6c-1.5 .8-2.7 1.7-3 3.3c-.2 1.2-1.5 1-2.1 .2c-.7-.9-2-.3-1.7 .8c.3 1.2 1.6 1.3 2.7 1.5c2 .4 4.4 1.3 4.9 3.2c.4 1.7-1 2.7-1.7 4c-.7 1.2-.7 2.8-1.9 3.9c-1 .9-2.2-.3-2.4-1.6c-.3-1.8-.4-3.4-1.7-4.8c-1.4-1.5-2.6-2.8-3-4.8c-.35-1.68-1.78-2.68-2.78-3.64z',
      fill: '#32AE57',
    },
    {
      d: 'M25 12.5c0 3.16-1.18 6.05-3.11 8.25c-1.43 .39-2.2-.98-2.29-2.35c-.1-1.4-.3-2.4-1.5-3.2c-1.4-.9-2.9-1.9-2.9-3.9c0-1.9 .8-3.9 2.1-5.1c1.5-1.4 3.6-1.6 5.3-.8c.1 .04 .19 .09 .29 .14c1.34 1.99 2.11 4.38 2.11 6.96z',
      fill: '#32AE57',
    },
    {
      d: 'M15.2 21.3c.8-.5 1.8-.2 1.9 .5c.1 .7-.8 1.3-1.7 1.3c-1 0-1.1-1.2-.2-1.8z',
      fill: '#32AE57',
    },
  ],
});
export const Bulb = toStyledIcon(lightbulbOutline, 32);
export const Kettle = toStyledIcon(kettleOutline, 32);
export const Microwave = toStyledIcon(microwave, 32);
export const PhoneWithBattery = toStyledIcon(cellphoneCharging, 32);
export const TV = toStyledIcon(television, 32);
export const WashingMachine = toStyledIcon(washingMachine, 32);
/**
 * States 32 by 32 itself, to match the single signs above. The middles, 9.6 and 22.4, lie 6.4 to
 * either side of 16. At 1.267 each square is about 30.4 wide, so the first spans -5.6 to 24.8: a
 * sign that filled its square to the sides would run out of the box.
 */
export const Batteries = toStyledIcon({
  width: 32,
  height: 32,
  parts: [
    place(batteryHigh, 1.267, { x: 9.6, y: 16 }),
    place(batteryOutline, 1.267, { x: 22.4, y: 16 }),
  ],
});
