import { styled } from '@/theme/styled';

/** The frame of the widget on Home. */
export const Card = styled.View(({ theme }) => ({
  justifyContent: 'center',
  rowGap: theme.margins.md,
  minHeight: 80,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
