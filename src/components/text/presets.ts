import { styled } from '@/theme/styled';
import { BaseText } from './BaseText';

/* The text styles that most screens need. */

export const BodyText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

export const BoldText = styled(BodyText)({ fontWeight: 700 });

/** Explains what stands beside it. */
export const SecondaryText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

export const SmallText = styled(SecondaryText)(({ theme }) => ({ fontSize: theme.fontSizes.sm4 }));

/** The title in the content of a page. */
export const TitleText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 500,
}));
