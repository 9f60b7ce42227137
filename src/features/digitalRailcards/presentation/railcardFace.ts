import { generateCustomScaleObject } from '@/components/text/screenScale';
import { DRC_PRESENTATION_CONFIGS, DRC_TYPE } from '@/config/digitalRailcards';
import type { CustomerDRC } from '../railcardRecords';

const { getWidthWithScaleFactor, getHeightWithScaleFactor } = generateCustomScaleObject(320, 568);

/** A railcard fills the screen, whose narrower side decides. */
export const scaled = (size: number) =>
  Math.min(getWidthWithScaleFactor(size), getHeightWithScaleFactor(size));

const BLACK = '#000000';
const WHITE = '#ffffff';

/** The colours of a railcard, which are the same in every colour scheme. */
export const getFace = ({ railcardCode, titleBgColor = BLACK }: CustomerDRC) => {
  const isSaver = railcardCode === DRC_TYPE.TSU;
  const known = DRC_PRESENTATION_CONFIGS[railcardCode] as
    | (typeof DRC_PRESENTATION_CONFIGS)[DRC_TYPE]
    | undefined;
  const [top, bottom] = known?.backgroundGradient ?? [titleBgColor, titleBgColor];
  return { top, bottom, text: isSaver ? BLACK : WHITE, codeBackground: isSaver ? BLACK : WHITE };
};
