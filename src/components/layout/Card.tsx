import { styled } from '@/theme/styled';

/** Frames what belongs together on a screen. */
export const Card = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
