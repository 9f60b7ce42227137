/*
 * Shows the times of a train side by side, each with its changed time below it if there is one.
 * Whether a time is struck through, past or severe was decided before, in `TimeView`; here that
 * becomes colours and lines.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { ArrowShort } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { TimeView } from './describeTime';

/** One time or two, with an arrow between them. */
export const BoardTimes = ({ times }: { times: readonly TimeView[] }) => {
  const theme = useTheme();
  const { icon, text } = theme.semantic;
  // Grey just when all times are past: with a departure gone and an arrival still to come, the
  // arrow keeps its colour. An empty list would count as past too, but then no arrow is drawn.
  const arrowColour = times.every(({ isPast }) => isPast) ? icon.disabled : icon.secondary;
  // An arrow goes before each time but the first, so one time has none and two have one between
  // them. A past time wins over severity: its new time is grey however late the train was.
  return (
    <Row>
      {times.map(({ time, newTime, isStruck, isPast, newTimeSeverity }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the first is the departure, the second the arrival
        <Fragment key={place}>
          {place > 0 && (
            <Arrow>
              <ArrowShort width={16} height={16} color={arrowColour} />
            </Arrow>
          )}
          <View>
            <Time $isStruck={isStruck} $isPast={isPast}>
              {time}
            </Time>
            {newTime && (
              <NewTime
                $colour={isPast ? text.disabled : getTextColorBySeverity(theme, newTimeSeverity)}
              >
                {newTime}
              </NewTime>
            )}
          </View>
        </Fragment>
      ))}
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', columnGap: theme.margins.xs1 }));

/**
 * As high as one line of `Time`, 24, so the arrow stays centred on the upper times even when a new
 * time below makes the row higher.
 */
const Arrow = styled.View({ justifyContent: 'center', height: 24 });

/**
 * The line height is fixed to agree with `Arrow` and `NewTime`; change the three together.
 */
const Time = styled(BaseText)<{ $isStruck: boolean; $isPast: boolean }>(
  ({ theme, $isStruck, $isPast }) => ({
    color: $isPast ? theme.semantic.text.disabled : theme.semantic.text.primary,
    fontSize: theme.fontSizes.md2,
    lineHeight: 24,
    fontWeight: 700,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
  }),
);

const NewTime = styled(BaseText)<{ $colour: string }>(({ theme, $colour }) => ({
  color: $colour,
  fontSize: theme.fontSizes.md2,
  lineHeight: 24,
  fontWeight: 700,
}));
