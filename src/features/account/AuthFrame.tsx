import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

/** Around the screens for signing in. */
export const AuthFrame = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.component,
}));

export const AuthHeading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.xxl,
}));

export const AuthText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md2,
}));

export const AuthNote = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm5,
}));
