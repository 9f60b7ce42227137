/*
 * Builds the icons for notices, warnings, faults, information and ticks, once, when the module
 * loads. A sign of the package goes to toStyledIcon as it is, and a round icon is first cut out of
 * a disc by cutOut. The narrow and thin ones are drawn here as paths, with a size of their own.
 * None of them names a fixed colour, so they follow the colour the icon is given.
 */
import alert from '@mdi/svg/svg/alert.svg';
import alertCircle from '@mdi/svg/svg/alert-circle.svg';
import alertCircleOutline from '@mdi/svg/svg/alert-circle-outline.svg';
import alertOctagon from '@mdi/svg/svg/alert-octagon.svg';
import alertOctagonOutline from '@mdi/svg/svg/alert-octagon-outline.svg';
import alertOutline from '@mdi/svg/svg/alert-outline.svg';
import bell from '@mdi/svg/svg/bell.svg';
import bellAlertOutline from '@mdi/svg/svg/bell-alert-outline.svg';
import bellOutline from '@mdi/svg/svg/bell-outline.svg';
import bellRingOutline from '@mdi/svg/svg/bell-ring-outline.svg';
import bellSleepOutline from '@mdi/svg/svg/bell-sleep-outline.svg';
import check from '@mdi/svg/svg/check.svg';
import checkCircle from '@mdi/svg/svg/check-circle.svg';
import closeCircle from '@mdi/svg/svg/close-circle.svg';
import creation from '@mdi/svg/svg/creation.svg';
import exclamationThick from '@mdi/svg/svg/exclamation-thick.svg';
import helpCircle from '@mdi/svg/svg/help-circle.svg';
import helpCircleOutline from '@mdi/svg/svg/help-circle-outline.svg';
import information from '@mdi/svg/svg/information.svg';
import informationOutline from '@mdi/svg/svg/information-outline.svg';
import loading from '@mdi/svg/svg/loading.svg';
import wrench from '@mdi/svg/svg/wrench.svg';
import { cutOut } from './compose';
import { line } from './drawing';
import { toStyledIcon } from './toStyledIcon';

export const Alert = toStyledIcon(bellAlertOutline);
export const AlertNotification = toStyledIcon(bellRingOutline);
export const AlertPaused = toStyledIcon(bellSleepOutline);
export const BellFilled = toStyledIcon(bell);
export const BellOutline = toStyledIcon(bellOutline);
/**
 * The bell is a hole in the disc, so the background shows through it. At 0.6 its square of 24
 * becomes 14.4 wide, while cutOut first divides the disc's 20 by 0.6, so that after scaling it is
 * 20 again, from 2 to 22.
 */
export const NotificationCircle = toStyledIcon(cutOut(bell, 0.6));
export const Warning = toStyledIcon(alert);
export const WarningOutline = toStyledIcon(alertOutline);
/**
 * The bar ends at 15.5 and the dot runs from 18.9 to 21.9, which leaves a gap of 3.4 and just fits
 * the height of 22. Both are 3 wide, the full width of the box.
 */
export const WarningSymbol = toStyledIcon({
  width: 3,
  height: 22,
  parts: [
    'M1.5 0h0a1.5 1.5 0 0 1 1.5 1.5v12.5a1.5 1.5 0 0 1 -1.5 1.5h0a1.5 1.5 0 0 1 -1.5 -1.5v-12.5a1.5 1.5 0 0 1 1.5 -1.5z',
    'M0 20.4a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0z',
  ],
});
export const MajorDisruption = toStyledIcon(alertOctagon);
export const MajorDisruptionOutline = toStyledIcon(alertOctagonOutline);
// biome-ignore lint/suspicious/noShadowRestrictedNames: the set has its names from the designers.
export const Error = toStyledIcon(alertCircle);
export const ErrorOutline = toStyledIcon(alertCircleOutline);
export const Exclamation = toStyledIcon(exclamationThick);
export const InfoCircle = toStyledIcon(informationOutline);
export const InfoFill = toStyledIcon(information);
export const QuestionCircle = toStyledIcon(helpCircle);
export const QuestionCircleEmpty = toStyledIcon(helpCircleOutline);
export const Tick = toStyledIcon(check);
export const TickCircle = toStyledIcon(checkCircle);
/**
 * The stroke is 2 wide with round ends, so the ink reaches 1 beyond the points: from 0.5 to 22.5
 * across and 0.5 to 15.5 down. A thicker line needs a larger box.
 */
export const CheckThin = toStyledIcon({
  width: 23,
  height: 16,
  parts: [line('M1.5 8.5 8 14.5 21.5 1.5')],
});
export const CrossThin = toStyledIcon({
  width: 21,
  height: 21,
  parts: [line('M2 2l17 17M19 2 2 19')],
});
export const Clear = toStyledIcon(closeCircle);
export const FaultCircle = toStyledIcon(cutOut(wrench, 0.58));
export const FaultFilled = toStyledIcon(wrench);
export const NewFeatures = toStyledIcon(creation);
export const Loading = toStyledIcon(loading);
