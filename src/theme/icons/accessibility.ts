/*
 * Builds the accessibility icons from library drawings, either passed to `toStyledIcon` as they
 * are or first combined with simple shapes. Parts without a fill take the colour given when the
 * icon is drawn, while the step-free icons fix theirs.
 */
import cardAccountDetailsStar from '@mdi/svg/svg/card-account-details-star.svg';
import cardAccountDetailsStarOutline from '@mdi/svg/svg/card-account-details-star-outline.svg';
import handHeartOutline from '@mdi/svg/svg/hand-heart-outline.svg';
import humanWheelchair from '@mdi/svg/svg/human-wheelchair.svg';
import wheelchair from '@mdi/svg/svg/wheelchair.svg';
import wheelchairAccessibility from '@mdi/svg/svg/wheelchair-accessibility.svg';
import { box, cutOut, disc, place, ring } from './compose';
import { toStyledIcon } from './toStyledIcon';

/**
 * With `evenodd`, the area covered by both boxes stays unpainted, which leaves a frame with room
 * for the symbol.
 */
export const Accessibility = toStyledIcon({
  parts: [
    { d: box(20, 20, 4) + box(16.4, 16.4, 2.4), fillRule: 'evenodd' },
    place(wheelchairAccessibility, 0.66),
  ],
});
export const AccessibilityCircle = toStyledIcon({ parts: [ring, place(wheelchair, 0.6)] });
export const AccessibilityCircleFilled = toStyledIcon(cutOut(wheelchair, 0.62));
/**
 * Uses the same corner radius, 4, as the outer box of `Accessibility`, so change the two together.
 */
export const AccessibilityFilled = toStyledIcon(
  cutOut(wheelchairAccessibility, 0.7, { radius: 4 }),
);
export const Accessible = toStyledIcon(humanWheelchair);
/**
 * This icon and the next two carry fixed fills, so a `color` prop does not alter their meaning.
 * They also differ in outline (disc, rounded box, octagon) and can be told apart without seeing
 * the colour.
 */
export const StepFreeGreen = toStyledIcon({
  parts: [{ d: disc(11), fill: '#1E8E3E' }, place(wheelchair, 0.68, { fill: '#fff' })],
});
export const StepFreeOrange = toStyledIcon({
  parts: [{ d: box(21, 21, 4), fill: '#C96A07' }, place(wheelchair, 0.68, { fill: '#fff' })],
});
/**
 * The order of the parts matters, as later ones cover earlier ones. The red bar crosses the white
 * symbol first, then a narrower white bar lies on it: about 2.8 against 1.7 units wide, which
 * leaves a red edge of nearly 0.6 on each side. Without that edge the white bar would merge with
 * the symbol.
 */
export const StepFreeRed = toStyledIcon({
  parts: [
    { d: 'M7.4 1h9.2L23 7.4v9.2L16.6 23H7.4L1 16.6V7.4z', fill: '#D93025' },
    place(wheelchair, 0.68, { fill: '#fff' }),
    { d: 'M4 6 6 4 20 18 18 20z', fill: '#D93025' },
    { d: 'M5 6.2 6.2 5 19 17.8 17.8 19z', fill: '#fff' },
  ],
});
export const AssistedSchemes = toStyledIcon(cardAccountDetailsStarOutline);
export const AssistedTravelPolicy = toStyledIcon(handHeartOutline);
export const DisabilityCardCircle = toStyledIcon(cutOut(cardAccountDetailsStar, 0.62));
