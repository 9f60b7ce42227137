import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TextFormInputError } from '@/components/forms/TextFormInputError';
import { TextInputLabel } from '@/components/forms/TextInputLabel';
import { BaseText } from '@/components/text/BaseText';
import { Caret } from '@/theme/icons/controls';
import type { DrawingProps } from '@/theme/icons/DrawingView';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export type SelectTriggerStyles = {
  fieldLabelStyle?: StyleProp<TextStyle>;
  inputLabelStyle?: StyleProp<TextStyle>;
  chevronStyle?: DrawingProps['style'];
  inputFrameStyle?: StyleProp<ViewStyle>;
};

export type SelectModalTriggerInputProps = SelectTriggerStyles & {
  displayValue?: string;
  label?: string;
  required?: boolean;
  isDisabled?: boolean;
  hasError?: boolean;
  errorMessage?: string;
  marginTop?: number;
  marginBottom?: number;
  onPress?: () => void;
  testIDLabel?: string;
  testIDValue?: string;
  testIDError?: string;
};

/** Looks like a text field and opens the options. */
export const SelectModalTriggerInput = ({
  displayValue,
  label,
  required = false,
  isDisabled = false,
  hasError = false,
  errorMessage,
  marginTop,
  marginBottom,
  onPress,
  testIDLabel,
  testIDValue,
  testIDError,
  fieldLabelStyle,
  inputLabelStyle,
  chevronStyle,
  inputFrameStyle,
}: SelectModalTriggerInputProps) => {
  const { text, icon } = useTheme().semantic;
  const chevronColor = isDisabled ? text.disabled : hasError ? text.negative : icon.secondary;
  return (
    <Container $marginTop={marginTop} $marginBottom={marginBottom}>
      {label ? (
        <TextInputLabel testID={testIDLabel} required={required} style={fieldLabelStyle}>
          {label}
        </TextInputLabel>
      ) : null}
      <Frame
        $isDisabled={isDisabled}
        $hasError={hasError}
        style={({ pressed }) => [inputFrameStyle, pressed && { opacity: 0.2 }]}
        disabled={isDisabled}
        onPress={onPress}
        // The pressable around it takes the keyboard focus.
        tabIndex={-1}
      >
        <Value testID={testIDValue} $isDisabled={isDisabled} style={inputLabelStyle}>
          {/* With a blank, an empty field is as high as the others, also in large text. */}
          {displayValue || ' '}
        </Value>
        <ChevronBox>
          <Chevron width={15} height={15} color={chevronColor} style={chevronStyle} />
        </ChevronBox>
      </Frame>
      {errorMessage ? <ErrorLine testID={testIDError}>{errorMessage}</ErrorLine> : null}
    </Container>
  );
};

const Container = styled.View<{ $marginTop?: number; $marginBottom?: number }>(
  ({ $marginTop, $marginBottom }) => ({
    ...($marginTop && { marginTop: $marginTop }),
    ...($marginBottom && { marginBottom: $marginBottom }),
  }),
);

const Frame = styled.Pressable<{ $isDisabled: boolean; $hasError: boolean }>(
  ({ theme: { semantic, paddings, radius }, $isDisabled, $hasError }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    padding: paddings.sm,
    borderWidth: 1,
    borderStyle: 'solid',
    borderRadius: radius.sm,
    borderColor: $hasError ? semantic.text.negative : semantic.border.secondary,
    backgroundColor: $isDisabled
      ? semantic.background.disabled
      : semantic.background.textField.primary,
  }),
);

const Value = styled(BaseText)<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  flex: 1,
  color: $isDisabled ? theme.semantic.text.disabled : theme.semantic.text.primary,
  fontSize: 16,
}));

const ChevronBox = styled.View({ width: 25, alignItems: 'center' });

const Chevron = styled(Caret)({ transform: [{ rotate: '90deg' }] });

const ErrorLine = styled(TextFormInputError)(({ theme }) => ({ color: theme.forms.input.warning }));
