import type { PropsWithChildren } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { styled } from '@/theme/styled';

const WIDTH = 73;

/** Keeps what belongs to a time in line from one row to the next, however large the text. */
export const TimeColumn = ({ children }: PropsWithChildren) => {
  const { fontScale } = useFontScale();
  return <Column $width={WIDTH * Math.min(Math.max(fontScale, 1), 1.5)}>{children}</Column>;
};

const Column = styled.View<{ $width: number }>(({ $width }) => ({ width: $width }));

/** When the train really comes or leaves. */
export const LiveTime = styled(BaseText)<{ $colour: string; $isStruck?: boolean }>(
  ({ theme, $colour, $isStruck }) => ({
    color: $colour,
    fontSize: theme.fontSizes.md2,
    fontWeight: 700,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
  }),
);

/** When it should have, where that differs. */
export const MissedTime = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  textDecorationLine: 'line-through',
}));
