import type { Ref } from 'react';
import type { StyleProp, TextStyle, View, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { CheckboxBox } from './CheckboxBox';
import { checkboxLabel } from './checkboxLabel';
import { pressOnSpace } from './pressOnSpace';
import { TextFormInputError } from './TextFormInputError';

type FormCheckboxInputProps = {
  ref?: Ref<View>;
  value?: boolean;
  onValueChange: (value: boolean) => void;
  label?: string;
  subLabel?: string;
  errorMessage?: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  labelSize?: number;
  checkboxSize?: number;
  tickIconSize?: number;
  capitalizeLabel?: boolean;
  testId?: string;
};

export const FormCheckboxInput = ({
  ref,
  value = false,
  onValueChange,
  label,
  subLabel,
  errorMessage,
  accessibilityLabel,
  disabled = false,
  style,
  textStyle,
  labelSize = 18,
  checkboxSize = 28,
  tickIconSize = 18,
  capitalizeLabel = false,
  testId,
}: FormCheckboxInputProps) => {
  const toggle = () => onValueChange(!value);

  return (
    <Row
      ref={ref}
      role="checkbox"
      aria-checked={value}
      aria-disabled={disabled}
      aria-label={checkboxLabel(accessibilityLabel || label, errorMessage)}
      disabled={disabled}
      onPress={toggle}
      {...(!disabled && pressOnSpace(toggle))}
      hitSlop={{ top: 10, bottom: 10 }}
      testID={testId}
      style={({ pressed }) => [{ opacity: pressed ? 0.7 : 1 }, style]}
      $isWide={Boolean(label)}
      $isTop={Boolean(subLabel)}
    >
      <CheckboxBox
        isChecked={value}
        isDisabled={disabled}
        size={checkboxSize}
        tickSize={tickIconSize}
      />
      {label ? (
        <TextColumn>
          <Label
            style={textStyle}
            $isDisabled={disabled}
            $size={labelSize}
            $capitalized={capitalizeLabel}
          >
            {label}
          </Label>
          {subLabel ? <SubLabel>{subLabel}</SubLabel> : null}
        </TextColumn>
      ) : null}
      {errorMessage ? <ErrorLine>{errorMessage}</ErrorLine> : null}
    </Row>
  );
};

const Row = styled.Pressable<{ $isWide: boolean; $isTop: boolean }>(({ $isWide, $isTop }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: $isTop ? 'flex-start' : 'center',
  ...($isWide && { width: '100%' }),
}));

const TextColumn = styled.View({ flexGrow: 1, flexShrink: 1, flexBasis: 0 });

const Label = styled(BaseText)<{ $isDisabled: boolean; $size: number; $capitalized: boolean }>(
  ({ theme, $isDisabled, $size, $capitalized }) => ({
    color: $isDisabled ? theme.semantic.text.disabled : theme.semantic.text.primary,
    fontSize: $size,
    ...($capitalized && { textTransform: 'capitalize' }),
  }),
);

const SubLabel = styled(BaseText)(({ theme }) => ({
  maxWidth: '95%',
  marginTop: 4,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

const ErrorLine = styled(TextFormInputError)({ width: '100%' });
