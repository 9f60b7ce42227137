import type { PropsWithChildren } from 'react';
import { useFontScale } from '@/components/text/useFontScale';
import { styled } from '@/theme/styled';

const WIDTH = 73;

/** Keeps what belongs to a time in line from one row to the next, however large the text. */
export const TimeColumn = ({ children }: PropsWithChildren) => {
  const { fontScale } = useFontScale();
  return <Column $width={WIDTH * Math.min(Math.max(fontScale, 1), 1.5)}>{children}</Column>;
};

const Column = styled.View<{ $width: number }>(({ $width }) => ({ width: $width }));
