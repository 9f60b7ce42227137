import { styled } from '@/theme/styled';

/** A part of the payment screen; hidden, it keeps what the customer has typed. */
export const Hidable = styled.View<{ $isHidden?: boolean }>(({ theme, $isHidden = false }) => ({
  display: $isHidden ? 'none' : 'flex',
  gap: theme.margins.md,
}));
