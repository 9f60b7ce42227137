import type { PropsWithChildren } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { styled } from '@/theme/styled';

const WIDTH = 73;

/** Keeps the times of all rows aligned, however large the text. */
export const TimeColumn = ({ children }: PropsWithChildren) => {
  const { fontScale } = useFontScale();
  return <Column $width={WIDTH * Math.min(Math.max(fontScale, 1), 1.5)}>{children}</Column>;
};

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
