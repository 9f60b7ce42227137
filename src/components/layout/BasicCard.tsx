import { styled } from '@/theme/styled';

export const BasicCard = styled.View<{ hasPaddings?: boolean }>(
  ({ theme, hasPaddings = true }) => ({
    flex: 1,
    // A browser would give all such blocks of a column the same height, whatever is in them.
    minHeight: 'auto',
    padding: hasPaddings ? theme.paddings.sm : 0,
    borderWidth: hasPaddings ? 2 : 0,
    borderStyle: 'solid',
    borderColor: theme.colors.panelBorder,
    borderRadius: theme.radius.md,
    backgroundColor: theme.colors.panelBackground,
  }),
);
