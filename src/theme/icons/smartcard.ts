/*
 * Makes the smartcard icons, from library glyphs and from hand-made paths of a V with a wave
 * beside it. The one-colour forms cut or fill their shapes by the direction of each subpath, while
 * the coloured forms use a separate part for each fill.
 */
import cellphoneNfc from '@mdi/svg/svg/cellphone-nfc.svg';
import creditCardRefreshOutline from '@mdi/svg/svg/credit-card-refresh-outline.svg';
import history from '@mdi/svg/svg/history.svg';
import linkVariant from '@mdi/svg/svg/link-variant.svg';
import { toStyledIcon } from './toStyledIcon';

/**
 * The direction alternates: the card runs clockwise, its inside anticlockwise, the V and the wave
 * clockwise again. Under the nonzero rule that gives a solid border, an empty middle and solid
 * signs; turn one subpath round and it fills or vanishes.
 */
export const SmartVexo = toStyledIcon(
  'M4 4.5h16c1.38 0 2.5 1.12 2.5 2.5v10c0 1.38-1.12 2.5-2.5 2.5h-16c-1.38 0-2.5-1.12-2.5-2.5v-10c0-1.38 1.12-2.5 2.5-2.5zM19.7 6.3h-15.4c-.55 0-1 .45-1 1v9.4c0 .55 .45 1 1 1h15.4c.55 0 1-.45 1-1v-9.4c0-.55-.45-1-1-1zM7.68 9.57h1.75l1.49 3.56l1.48-3.55h1.71l-2.38 5.4h-1.58zM15.57 9.71c.47 .74 .75 1.62 .75 2.56c0 .94-.27 1.82-.75 2.56l-.66-.47c.38-.61 .59-1.32 .59-2.09c0-.76-.22-1.48-.59-2.09z',
);
/**
 * Here the V and the wave run against the circle, so they are holes and the background shows
 * through them.
 */
export const VexoCircle = toStyledIcon(
  'M12 22c-5.52 0-10-4.48-10-10c0-5.52 4.48-10 10-10c5.52 0 10 4.48 10 10c0 5.52-4.48 10-10 10zM8.38 8.76h-2.34l3.3 7.2h2.1l3.18-7.2h-2.28l-1.98 4.74zM17.56 12.36c0-1.25-.37-2.43-1-3.41l-.88 .63c.5 .81 .79 1.76 .79 2.78c0 1.02-.29 1.97-.79 2.78l.88 .63c.63-.98 1-2.16 1-3.41z',
);
/**
 * The V and the wave are painted over the disc instead of cut out, so they stay white on any
 * background.
 */
export const VexoCircleColored = toStyledIcon({
  parts: [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0z', fill: '#0088CC' },
    {
      d: 'M5.08 8.22h2.73l2.31 5.53l2.31-5.53h2.66l-3.71 8.4h-2.45zM17.36 8.44c.73 1.15 1.16 2.52 1.16 3.98c0 1.46-.43 2.84-1.16 3.98l-1.02-.73c.59-.95 .92-2.06 .92-3.25c0-1.19-.34-2.3-.92-3.25z',
      fill: '#fff',
    },
  ],
});
/**
 * Repeats both paths of VexoCircleColored with other fills, so edit the two icons together.
 */
export const VexoCircleColoredDark = toStyledIcon({
  parts: [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0z', fill: '#66CCFF' },
    {
      d: 'M5.08 8.22h2.73l2.31 5.53l2.31-5.53h2.66l-3.71 8.4h-2.45zM17.36 8.44c.73 1.15 1.16 2.52 1.16 3.98c0 1.46-.43 2.84-1.16 3.98l-1.02-.73c.59-.95 .92-2.06 .92-3.25c0-1.19-.34-2.3-.92-3.25z',
      fill: '#0A1133',
    },
  ],
});
export const VexoHistory = toStyledIcon(history);
export const VexoLinked = toStyledIcon(linkVariant);
export const VexoReplacement = toStyledIcon(creditCardRefreshOutline);
export const ScanningVexo = toStyledIcon(cellphoneNfc);
