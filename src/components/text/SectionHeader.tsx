import { styled } from '@/theme/styled';
import { BaseText } from './BaseText';

export const SectionHeader = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
  lineHeight: 20,
}));
