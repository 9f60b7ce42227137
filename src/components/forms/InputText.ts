import { TextInput } from 'react-native';
import { fontFamily } from '@/platform/fonts';
import { styled } from '@/theme/styled';

/** Has no focus outline of its own: the field's frame shows the focus. */
export const InputText = styled(TextInput).attrs<{ $color?: string }>(({ theme, ...props }) => ({
  maxFontSizeMultiplier: 2,
  placeholderTextColor: props.placeholderTextColor ?? theme.semantic.text.secondary,
}))(({ theme, $color }) => ({
  flex: 1,
  minWidth: 0,
  minHeight: 42,
  padding: theme.paddings.sm,
  color: $color ?? theme.semantic.text.primary,
  fontFamily,
  fontSize: 16,
  outlineWidth: 0,
  outlineStyle: 'solid',
}));
