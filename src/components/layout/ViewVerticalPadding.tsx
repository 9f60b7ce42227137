import { styled } from '@/theme/styled';
import type { Theme } from '@/theme/theme';

/** An empty gap, as high as one of the theme's paddings. */
export const ViewVerticalPadding = styled.View<{ size: keyof Theme['paddings'] }>(
  ({ theme, size }) => ({ height: theme.paddings[size] }),
);
