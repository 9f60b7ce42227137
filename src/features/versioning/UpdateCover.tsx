import { styled } from '@/theme/styled';

/** Covers the whole app while an update is downloaded. */
export const UpdateCover = styled.View(({ theme }) => ({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  zIndex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: theme.paddings.lg,
  backgroundColor: theme.semantic.background.app,
}));
