import type { ComponentProps, PropsWithChildren } from 'react';
import type { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { useIsCramped } from '@/components/text/useIsCramped';
import { styled } from '@/theme/styled';

const WIDTH = 73;

/** What stands beside a time, or below it where there is no room. */
export const TimedRow = ({ children, ...others }: ComponentProps<typeof View>) => (
  <Row $isStacked={useIsCramped()} {...others}>
    {children}
  </Row>
);

const Row = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flex: 1,
  flexDirection: $isStacked ? 'column' : 'row',
  columnGap: theme.margins.sm,
}));

/** Keeps the times of all rows aligned, however large the text. */
export const TimeColumn = ({ children }: PropsWithChildren) => {
  const { fontScale } = useFontScale();
  return useIsCramped() ? (
    <Line>{children}</Line>
  ) : (
    <Column $width={WIDTH * Math.max(fontScale, 1)}>{children}</Column>
  );
};

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  columnGap: theme.margins.sm,
}));

const Column = styled.View<{ $width: number }>(({ $width }) => ({ width: $width }));

/** The actual time of arrival or departure. */
export const LiveTime = styled(BaseText)<{ $colour: string; $isStruck?: boolean }>(
  ({ theme, $colour, $isStruck }) => ({
    color: $colour,
    fontSize: theme.fontSizes.md2,
    fontWeight: 700,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
  }),
);

/** The timetable's time, where the actual one differs. */
export const MissedTime = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  textDecorationLine: 'line-through',
}));
