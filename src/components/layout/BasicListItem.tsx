import type { ReactNode } from 'react';
import { styled } from '@/theme/styled';
import { ViewRow } from './ViewRow';

type BasicListItemProps = { children?: ReactNode; lineHeight?: number; color?: string };

export const BasicListItem = ({ children, lineHeight = 20, color }: BasicListItemProps) => (
  <ViewRow>
    <Dot $lineHeight={lineHeight} $color={color} />
    <Content $lineHeight={lineHeight}>{children}</Content>
  </ViewRow>
);

const Dot = styled.View<{ $lineHeight: number; $color?: string }>(
  ({ theme, $lineHeight, $color }) => ({
    width: 5,
    height: 5,
    margin: theme.margins.xs,
    marginTop: $lineHeight / 3,
    borderRadius: theme.margins.sm,
    backgroundColor: $color,
  }),
);

const Content = styled.Text<{ $lineHeight: number }>(({ theme, $lineHeight }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  lineHeight: $lineHeight,
}));
