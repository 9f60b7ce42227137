/*
 * Bordered box whose padding, colours and corner radius all come from the theme.
 */
import { styled } from '@/theme/styled';

export const Card = styled.View(({ theme }) => ({
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
