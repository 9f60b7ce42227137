import { type ComponentPropsWithoutRef, type ReactNode, type Ref, useId } from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { FormFieldContainer } from './FormFieldContainer';
import { InputText } from './InputText';
import { getInputLabel } from './inputLabel';
import { TextFormInputError } from './TextFormInputError';
import { TextInputLabel } from './TextInputLabel';
import { useFieldInput } from './useFieldInput';

type FormPriceInputProps = Omit<
  ComponentPropsWithoutRef<typeof TextInput>,
  'defaultValue' | 'keyboardType' | 'onChangeText' | 'style' | 'value'
> & {
  ref?: Ref<TextInput>;
  value?: string | null;
  onChangeText: (text: string) => void;
  label?: string;
  required?: boolean;
  errorMessage?: string;
  marginTop?: number;
  containerStyle?: StyleProp<ViewStyle>;
  isShort?: boolean;
  /** Shown between label and frame. */
  subtitleComponent?: ReactNode;
};

export const FormPriceInput = ({
  ref,
  value,
  onChangeText,
  label,
  required = false,
  errorMessage,
  marginTop = 0,
  containerStyle,
  isShort = false,
  subtitleComponent,
  accessibilityLabel,
  editable,
  textAlign,
  ...others
}: FormPriceInputProps) => {
  const formatMessage = useFormatMessage();
  const { placeholder } = useTheme().forms.input;
  const errorId = useId();
  const { input, focus } = useFieldInput(ref);

  return (
    <Block style={[{ marginTop }, containerStyle]}>
      {label ? (
        <TextInputLabel required={required} onPress={focus}>
          {label}
        </TextInputLabel>
      ) : null}
      {subtitleComponent}
      <FormFieldContainer hasErrors={Boolean(errorMessage)} isShort={isShort}>
        <Row>
          <Currency aria-hidden>{formatMessage('forms.input.currency')}</Currency>
          <InputText
            aria-invalid={Boolean(errorMessage)}
            aria-describedby={errorMessage ? errorId : undefined}
            placeholderTextColor={placeholder}
            {...others}
            ref={input}
            aria-label={
              accessibilityLabel ?? getInputLabel(formatMessage, { label, required, value })
            }
            keyboardType="decimal-pad"
            style={{ textAlign }}
            editable={editable !== false}
            value={value ?? ''}
            onChangeText={(text) => onChangeText(text.replace(',', '.'))}
          />
        </Row>
      </FormFieldContainer>
      {errorMessage ? <TextFormInputError id={errorId}>{errorMessage}</TextFormInputError> : null}
    </Block>
  );
};

const Block = styled.View({ width: '100%' });

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingRight: theme.paddings.sm,
}));

const Currency = styled(BaseText)(({ theme }) => ({
  padding: theme.paddings.sm,
  color: theme.semantic.text.secondary,
  fontSize: 16,
}));
