import { styled } from '@/theme/styled';
import type { Theme } from '@/theme/theme';

type Size = keyof Theme['paddings'];

export const ViewPadding = styled.View<{ vertical?: Size; horizontal?: Size }>(
  ({ theme, vertical, horizontal }) => ({
    paddingVertical: vertical && theme.paddings[vertical],
    paddingHorizontal: horizontal && theme.paddings[horizontal],
  }),
);
