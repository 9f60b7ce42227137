import { type ComponentPropsWithRef, useState } from 'react';
import type { View } from 'react-native';
import { styled } from '@/theme/styled';

type FormFieldContainerProps = ComponentPropsWithRef<typeof View> & {
  disabled?: boolean;
  hasErrors?: boolean;
  isShort?: boolean;
};

/** The frame of a field, highlighted while something inside it has the focus. */
export const FormFieldContainer = ({
  disabled = false,
  hasErrors = false,
  isShort = false,
  ...others
}: FormFieldContainerProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Frame
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      {...others}
      $isFocused={isFocused}
      $isDisabled={disabled}
      $hasErrors={hasErrors}
      $isShort={isShort}
    />
  );
};

const Frame = styled.View<{
  $isFocused: boolean;
  $isDisabled: boolean;
  $hasErrors: boolean;
  $isShort: boolean;
}>(({ theme: { semantic, radius }, $isFocused, $isDisabled, $hasErrors, $isShort }) => {
  const lineColor = $hasErrors ? semantic.text.negative : semantic.icon.primary;
  return {
    width: $isShort ? 180 : '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: $isFocused || $hasErrors ? lineColor : semantic.border.secondary,
    borderRadius: radius.sm,
    backgroundColor: $isDisabled
      ? semantic.background.disabled
      : semantic.background.textField.primary,
    ...($isFocused && { outlineWidth: 1, outlineStyle: 'solid', outlineColor: lineColor }),
  };
});
