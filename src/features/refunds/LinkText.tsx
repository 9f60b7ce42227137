import { VariantText } from '@/components/text/VariantText';
import { styled } from '@/theme/styled';

/** In the title's colour: some brands' own link colour is too dark on a dark screen. */
export const LinkText = styled(VariantText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationColor: theme.semantic.text.title,
}));
