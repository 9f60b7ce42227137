/*
 * Shared text styles and layout boxes for showing fare conditions. The bold and muted texts extend
 * Terms, so a change to its size or shrinking reaches them as well.
 */
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

/**
 * Shrinking lets long text wrap inside a row instead of overflowing it.
 */
export const Terms = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm5,
}));

export const BoldTerms = styled(Terms)({ fontWeight: 700 });

export const MutedTerms = styled(Terms)(({ theme }) => ({
  color: theme.semantic.text.secondary,
}));

export const PriceRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'baseline',
  gap: theme.margins.sm,
}));

export const Section = styled.View(({ theme }) => ({
  gap: theme.margins.xs,
  paddingTop: theme.paddings.sm2,
  borderTopWidth: 1,
  borderColor: theme.semantic.line.primary,
}));
