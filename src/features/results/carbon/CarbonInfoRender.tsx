/*
 * Shows a carbon saving as a headline, either plain or inside a link to the screen that explains
 * it. The figures arrive as ready-made strings among the props. Whatever is not a display option
 * is gathered into one object, which supplies the number for the headline and also travels on as
 * the parameters of the opened screen, so that screen need not calculate anything again.
 */
import type { NavigationProp } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Earth } from '@/theme/icons/carbon';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { CarbonFigures } from './carbonFigures';

export type CarbonInfoRenderProps = CarbonFigures & {
  /** Needed for the link. */
  navigation?: Pick<NavigationProp<PlanParameters>, 'navigate'>;
  /** Shown instead of the saving in the figures. */
  overrideSavedCO2e?: string;
  /** Whether a press opens the screen that explains the saving. */
  hasLink?: boolean;
  /**
   * Has an effect in a 'box' frame only.
   */
  hasMargins?: boolean;
  /**
   * Picks sm instead of xs for the top margin of a 'box' frame; the other frames get no margin.
   */
  hasMarginTop?: boolean;
  /** Without a box of its own it stands in that of others; a line parts it from what follows. */
  frame?: CarbonFrame;
};

type CarbonFrame = 'box' | 'lineBelow' | 'none';

/** Renders nothing when there is no saving. */
export const CarbonInfoRender = ({
  navigation,
  overrideSavedCO2e,
  hasLink = false,
  hasMargins = false,
  hasMarginTop = false,
  frame = 'box',
  ...figures
}: CarbonInfoRenderProps) => {
  const formatMessage = useFormatMessage();
  const { savedCO2e } = figures;
  // The saving is compared as text, after rounding to two decimals, so 0.004 kg counts as none. An
  // override is shown even then, whatever its value.
  if (savedCO2e === '0.00' && overrideSavedCO2e === undefined) {
    return null;
  }

  const id = hasLink ? 'planScreen.carbonInfo.header' : 'planScreen.carbonInfo.subscreen.header';
  const headline = (
    <Row>
      <Earth width={24} height={24} />
      <Text>{formatMessage(id, { co2: overrideSavedCO2e ?? savedCO2e })}</Text>
    </Row>
  );
  // With `hasLink` but no `navigation` the link is still drawn, and a press on it does nothing.
  return (
    <Place $hasMargins={hasMargins} $hasMarginTop={hasMarginTop} $frame={frame}>
      {hasLink ? (
        <Pressable
          role="link"
          aria-label={formatMessage('planScreen.carbonInfo.link.sr', { co2: savedCO2e })}
          onPress={() => navigation?.navigate(Routes.PLAN_CARBON_INFO, figures)}
        >
          {headline}
          <Separator />
          <Row>
            <Text>{formatMessage('planScreen.carbonInfo.link')}</Text>
            <Caret width={15} height={15} />
          </Row>
        </Pressable>
      ) : (
        headline
      )}
    </Place>
  );
};

/**
 * Margins, the full border and the rounded corners belong to 'box' alone. For the other frames
 * only the bottom edge is set, with width 1 or 0, so the border colour shows there just for
 * 'lineBelow'.
 */
const Place = styled.View<{ $hasMargins: boolean; $hasMarginTop: boolean; $frame: CarbonFrame }>(
  ({ theme, $hasMargins, $hasMarginTop, $frame }) => ({
    borderColor: theme.semantic.border.secondary,
    backgroundColor: theme.semantic.background.component,
    ...($frame === 'box'
      ? {
          marginHorizontal: $hasMargins ? theme.margins.md : 0,
          marginTop: $hasMarginTop ? theme.margins.sm : theme.margins.xs,
          borderWidth: 1,
          borderRadius: theme.semantic.radius.m,
        }
      : { borderBottomWidth: $frame === 'lineBelow' ? 1 : 0 }),
  }),
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
}));

const Text = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Separator = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));
