import { styled } from '@/theme/styled';

/** Above the legs of a journey's details, planned or live. */
export const Bulletins = styled.View(({ theme }) => ({
  rowGap: theme.margins.sm,
  paddingBottom: theme.paddings.sm2,
  borderBottomWidth: 1,
  borderColor: theme.semantic.line.primary,
}));

/** Around what the journey's trains and stations are like for people who need help. */
export const Access = styled.View(({ theme }) => ({
  padding: theme.paddings.sm2,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));
