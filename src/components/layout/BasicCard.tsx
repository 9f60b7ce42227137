import { styled } from '@/theme/styled';

export const BasicCard = styled.View<{ hasPaddings?: boolean }>(
  ({ theme, hasPaddings = true }) => ({
    flex: 1,
    // Otherwise browsers give all cards of a column the same height.
    minHeight: 'auto',
    padding: hasPaddings ? theme.paddings.sm : 0,
    borderWidth: hasPaddings ? 2 : 0,
    borderStyle: 'solid',
    borderColor: theme.colors.panelBorder,
    borderRadius: theme.radius.md,
    backgroundColor: theme.colors.panelBackground,
  }),
);
