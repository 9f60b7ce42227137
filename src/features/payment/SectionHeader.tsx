/*
 * Styles the base text as a section title from the theme's values.
 */
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

export const SectionHeader = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
  lineHeight: 20,
}));
