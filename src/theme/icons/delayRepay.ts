/*
 * Makes the icons for claiming money back after a delay, and for the reasons of a claim. A ring
 * that ends in an arrow and a pound sign share one set of units, so the helpers can place them
 * together at one scale. Helpers that take colours fix them in the drawing, and their light and
 * dark variants are separate icons. The helpers and shared shapes are constants, so they have to
 * stand above the icons that use them at load.
 */
import bullhornOutline from '@mdi/svg/svg/bullhorn-outline.svg';
import clockTimeFour from '@mdi/svg/svg/clock-time-four.svg';
import closeCircle from '@mdi/svg/svg/close-circle.svg';
import commentQuestionOutline from '@mdi/svg/svg/comment-question-outline.svg';
import currencyGbp from '@mdi/svg/svg/currency-gbp.svg';
import directionsFork from '@mdi/svg/svg/directions-fork.svg';
import exitRun from '@mdi/svg/svg/exit-run.svg';
import fileDocumentOutline from '@mdi/svg/svg/file-document-outline.svg';
import runFast from '@mdi/svg/svg/run-fast.svg';
import train from '@mdi/svg/svg/train.svg';
import { cutOut, disc, pathOf, place } from './compose';
import type { SvgComponent } from './drawing';
import { toStyledIcon } from './toStyledIcon';

/** A ring that turns back, in the units of the pound sign that stands in it. */
const wayBack =
  'M12-6a18 18 0 1 1-12.73 30.73l2.83-2.83A14 14 0 1 0-2 12h6l-8 8-8-8h6A18 18 0 0 1 12-6z';
/**
 * One path for a single colour. pathOf starts the pound sign with a move to 0 0, without which a
 * relative first move would count from the ring's start.
 */
const repay = wayBack + pathOf(currencyGbp);

/**
 * Two parts, so that each has its own fill. The arrow reaches out to -12, and at 0.5 around 13 the
 * whole spans 1 to 22.
 */
const onRing = (ring: string, pound: string) =>
  toStyledIcon({
    parts: [
      place(wayBack, 0.5, { x: 13, fill: ring }),
      place(currencyGbp, 0.5, { x: 13, fill: pound }),
    ],
  });

const onDisc = (ground: string, ring: string, pound: string) =>
  toStyledIcon({
    parts: [
      { d: disc(12), fill: ground },
      place(wayBack, 0.39, { x: 12.4, fill: ring }),
      place(currencyGbp, 0.4, { x: 12.4, fill: pound }),
    ],
  });

const seal = { x: 17.5, y: 17 };
/**
 * The hole has a radius of 6.5 and the disc in it 5.3, which leaves a clear rim of 1.2 between
 * paper and seal on whatever background.
 */
const claim = (paper: string, ground: string, pound: string) =>
  toStyledIcon({
    parts: [place(fileDocumentOutline, 1, { fill: paper })],
    hole: { d: disc(6.5, seal) },
    above: [
      { d: disc(5.3, seal), fill: ground },
      place(currencyGbp, 0.36, { ...seal, fill: pound }),
    ],
  });

const corner = { x: 18, y: 18 };
const history = (ring: string, ink: string) =>
  toStyledIcon({
    parts: [
      place(wayBack, 0.5, { x: 13, fill: ring }),
      place(currencyGbp, 0.5, { x: 12.5, y: 11.5, fill: ink }),
    ],
    hole: { d: disc(6, corner) },
    above: [place(clockTimeFour, 0.5, { ...corner, fill: ink })],
  });

/**
 * Train and badge share the icon's colour, so only the hole keeps them apart.
 */
const trainWith = (badge: SvgComponent) =>
  toStyledIcon({
    parts: [place(train, 0.92, { x: 11, y: 11 })],
    hole: { d: disc(6.4, corner) },
    above: [place(badge, 0.5, corner)],
  });

export const Ocdr = toStyledIcon({ parts: [place(repay, 0.5, { x: 13 })] });
export const OcdrLight = onRing('#0088CC', '#1E1E50');
export const OcdrDark = onRing('#66CCFF', '#ffffff');
export const OcdrClaimLight = claim('#1E1E50', '#0088CC', '#fff');
export const OcdrClaimDark = claim('#ffffff', '#66CCFF', '#0A1133');
export const OcdrHistoryLight = history('#0088CC', '#1E1E50');
export const OcdrHistoryDark = history('#66CCFF', '#ffffff');
export const OcdrMainLight = onDisc('#1E1E50', '#66CCFF', '#fff');
export const OcdrMainDark = onDisc('#66CCFF', '#0A1133', '#0A1133');
/**
 * cutOut moves the ground back by as much as the sign is shifted, so the disc stays centred on 12
 * while the sign sits at 12.3.
 */
export const DRCircle = toStyledIcon(cutOut(repay, 0.31, { x: 12.3 }));
export const ReasonAbandonedJourney = toStyledIcon(exitRun);
export const ReasonMissedConnection = toStyledIcon(runFast);
export const ReasonOther = toStyledIcon(commentQuestionOutline);
export const ReasonTrainCancelled = trainWith(closeCircle);
export const ReasonTrainDelayed = trainWith(clockTimeFour);
export const ReasonTrainDiverted = toStyledIcon(directionsFork);
export const IndustrialAction = toStyledIcon(bullhornOutline);
