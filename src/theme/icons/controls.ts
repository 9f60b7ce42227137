/*
 * Makes the icons for buttons, fields and switches, each built once as the module loads. Signs of
 * the package pass straight through. Arrows and marks drawn here are strokes made by line, in the
 * icon's colour, while the other drawings are filled outlines. A drawing that names no size is 24
 * square, and one in other units has to give its width and height, as its paths are read in those
 * units.
 */
import arrowLeft from '@mdi/svg/svg/arrow-left.svg';
import arrowLeftRight from '@mdi/svg/svg/arrow-left-right.svg';
import arrowRightCircle from '@mdi/svg/svg/arrow-right-circle.svg';
import arrowRightCircleOutline from '@mdi/svg/svg/arrow-right-circle-outline.svg';
import camera from '@mdi/svg/svg/camera.svg';
import cameraOutline from '@mdi/svg/svg/camera-outline.svg';
import chevronRight from '@mdi/svg/svg/chevron-right.svg';
import close from '@mdi/svg/svg/close.svg';
import deleteOutline from '@mdi/svg/svg/delete-outline.svg';
import dotsVertical from '@mdi/svg/svg/dots-vertical.svg';
import eye from '@mdi/svg/svg/eye.svg';
import eyeOff from '@mdi/svg/svg/eye-off.svg';
import filePdfBox from '@mdi/svg/svg/file-pdf-box.svg';
import filter from '@mdi/svg/svg/filter.svg';
import heart from '@mdi/svg/svg/heart.svg';
import heartOutline from '@mdi/svg/svg/heart-outline.svg';
import imageMultiple from '@mdi/svg/svg/image-multiple.svg';
import magnify from '@mdi/svg/svg/magnify.svg';
import minus from '@mdi/svg/svg/minus.svg';
import openInNew from '@mdi/svg/svg/open-in-new.svg';
import paperclip from '@mdi/svg/svg/paperclip.svg';
import pencilOutline from '@mdi/svg/svg/pencil-outline.svg';
import pin from '@mdi/svg/svg/pin.svg';
import pinOutline from '@mdi/svg/svg/pin-outline.svg';
import plus from '@mdi/svg/svg/plus.svg';
import refresh from '@mdi/svg/svg/refresh.svg';
import tuneVariant from '@mdi/svg/svg/tune-variant.svg';
import { line } from './drawing';
import { toStyledIcon } from './toStyledIcon';

export const Arrow = toStyledIcon(arrowLeft);
/**
 * Points left, as Arrow does, while ArrowLong, ArrowShort and the circled arrows point right.
 * Swapping one for another can therefore turn the direction round.
 */
export const ArrowNew = toStyledIcon({ parts: [line('M19.5 12H5M11 5.5 4.5 12l6.5 6.5', 1.6)] });
/**
 * The shaft and the head meet at 36, and the round ends add 1, so the ink spans 2 to 37 of the 40.
 */
export const ArrowLong = toStyledIcon({
  width: 40,
  height: 24,
  parts: [line('M3 12h33M29.5 5.5 36 12l-6.5 6.5')],
});
export const ArrowShort = toStyledIcon({ parts: [line('M6 12h11.5M12.5 7l5 5-5 5')] });
export const ArrowShortCircle = toStyledIcon(arrowRightCircleOutline);
export const ArrowCircle = toStyledIcon(arrowRightCircle);
export const ArrowBothSides = toStyledIcon(arrowLeftRight);
export const Caret = toStyledIcon(chevronRight);
export const CaretNew = toStyledIcon({ parts: [line('M9.5 6l6 6-6 6', 1.6)] });
/**
 * Has its tip at 15.5 by 12, the same point as CaretNew, but with a stroke of 2.4 against 1.6.
 */
export const Chevron = toStyledIcon({ parts: [line('M9 5.5l6.5 6.5L9 18.5', 2.4)] });
export const Cross = toStyledIcon(close);
export const Plus = toStyledIcon(plus);
export const PlusNew = toStyledIcon({ parts: [line('M12 5.5v13M5.5 12h13')] });
export const Minus = toStyledIcon(minus);
/**
 * The same bar as the level one in PlusNew, from 5.5 to 18.5, so a button that changes between the
 * two keeps its bar in place.
 */
export const MinusNew = toStyledIcon({ parts: [line('M5.5 12h13')] });
export const Delete = toStyledIcon(deleteOutline);
export const Edit = toStyledIcon(pencilOutline);
export const Search = toStyledIcon(magnify);
export const Filter = toStyledIcon(filter);
export const Filters = toStyledIcon(tuneVariant);
/**
 * One path with no fill rule, so the direction of each outline decides what is solid. The square
 * runs clockwise, the arrows run the other way and cancel it to a hole, and the inner outline runs
 * clockwise again and is solid. Turning one of them round would fill in the hole or empty the
 * middle.
 */
export const Swap = toStyledIcon({
  width: 29,
  height: 29,
  parts: [
    'M6.61 .51h16c3.31 0 6 2.69 6 6v16c0 3.31-2.69 6-6 6h-16c-3.31 0-6-2.69-6-6v-16c0-3.31 2.69-6 6-6zM14.61 5.32c-4.53 0-8.3 3.28-9.06 7.59h-3.24l3.47 4.16c1.11 3.83 4.65 6.62 8.83 6.62c4.53 0 8.3-3.28 9.06-7.59h3.24l-3.47-4.16c-1.11-3.83-4.65-6.62-8.83-6.62zM8.32 16.49l2.99-3.58h-3.1c.72-2.87 3.3-4.99 6.4-4.99c2.94 0 5.44 1.93 6.29 4.6l-2.99 3.58h3.1c-.72 2.87-3.3 4.99-6.4 4.99c-2.94 0-5.44-1.93-6.29-4.6z',
  ],
});
/**
 * The arrows without the square. Here the outer outline runs clockwise and the inner one against
 * it, which opens the middle.
 */
export const SwapNoBg = toStyledIcon(
  'M4.03 10.59c.67-3.8 3.98-6.69 7.97-6.69c3.7 0 6.84 2.49 7.79 5.89l3.03 3.63l-2.85-.01c-.67 3.8-3.98 6.69-7.97 6.69c-3.7 0-6.84-2.49-7.79-5.89l-3.03-3.63zM17.55 10.24c-.74-2.35-2.94-4.06-5.55-4.06c-2.73 0-5.01 1.87-5.64 4.4h2.74l-2.65 3.18c.74 2.35 2.94 4.06 5.55 4.06c2.73 0 5.01-1.87 5.64-4.4h-2.74z',
);
/**
 * Its blue is fixed, so the colour given to the icon has no effect on it.
 */
export const Share = toStyledIcon({
  width: 19,
  height: 15,
  parts: [
    {
      d: 'M11.3.9c0-.8.9-1.2 1.5-.7l5.8 5.3c.4.4.4 1 0 1.4l-5.8 5.3c-.6.5-1.5.1-1.5-.7V9.2C6.9 9.2 3.5 10.5 1.2 14.2c-.3.5-1.2.3-1.1-.4C.9 8 4.8 3.8 11.3 3.3z',
      fill: '#009ADB',
    },
  ],
});
export const ExternalLink = toStyledIcon(openInNew);
export const OverflowMenu = toStyledIcon(dotsVertical);
export const Retry = toStyledIcon(refresh);
export const Show = toStyledIcon(eye);
export const Hide = toStyledIcon(eyeOff);
export const Pin = toStyledIcon(pinOutline);
export const PinFilled = toStyledIcon(pin);
export const HeartFilled = toStyledIcon(heart);
export const HeartFilledNew = toStyledIcon(
  'M12 20.5c-.4 0-.8-.2-1.1-.4C6.2 16.3 2.5 13 2.5 9A5 5 0 0 1 7.6 3.9c1.7 0 3.3.8 4.4 2.2 1.1-1.4 2.7-2.2 4.4-2.2A5 5 0 0 1 21.5 9c0 4-3.7 7.3-8.4 11.1-.3.2-.7.4-1.1.4z',
);
export const HeartOutline = toStyledIcon(heartOutline);
/**
 * Touches all four edges of the box, where a disc from cutOut is 20 wide unless told. It takes two
 * half arcs, because SVG draws nothing for an arc that ends where it starts.
 */
export const Circle = toStyledIcon('M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0z');
/**
 * The track takes the icon's colour at 0.35 and the thumb stays white. The thumb's middle is at
 * 25, half of the width, and its radius of 13 leaves 2 of the track above and below.
 */
export const SwitchMiddleStateIOS = toStyledIcon({
  width: 50,
  height: 30,
  parts: [
    {
      d: 'M15 0h20a15 15 0 0 1 15 15v0a15 15 0 0 1 -15 15h-20a15 15 0 0 1 -15 -15v0a15 15 0 0 1 15 -15z',
      fillOpacity: 0.35,
    },
    { d: 'M12 15a13 13 0 1 0 26 0a13 13 0 1 0 -26 0z', fill: '#fff' },
  ],
});
/**
 * Here the thumb is a plain path, so it has the icon's colour at full strength over the paler
 * track. It runs from 5 to 25 down, beyond the track's 8 to 22, and its middle is at 17.5, half of
 * 35.
 */
export const SwitchMiddleStateAndroid = toStyledIcon({
  width: 35,
  height: 30,
  parts: [
    {
      d: 'M7 8h21a7 7 0 0 1 7 7v0a7 7 0 0 1 -7 7h-21a7 7 0 0 1 -7 -7v0a7 7 0 0 1 7 -7z',
      fillOpacity: 0.35,
    },
    'M7.5 15a10 10 0 1 0 20 0a10 10 0 1 0 -20 0z',
  ],
});
export const Camera = toStyledIcon(camera);
export const CameraOutline = toStyledIcon(cameraOutline);
export const PhotoLibrary = toStyledIcon(imageMultiple);
export const Pdf = toStyledIcon(filePdfBox);
export const Attachment = toStyledIcon(paperclip);
