import {
  type ComponentPropsWithoutRef,
  memo,
  type ReactNode,
  type Ref,
  useId,
  useRef,
  useState,
} from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { FormFieldContainer } from './FormFieldContainer';
import { FormTextInputButtons } from './FormTextInputButtons';
import { InputText } from './InputText';
import { getInputLabel } from './inputLabel';
import type { Mask } from './mask';
import { TextFormInputError } from './TextFormInputError';
import { TextInputLabel } from './TextInputLabel';
import { useFieldInput } from './useFieldInput';
import { useMaskedText } from './useMaskedText';

export type FormTextInputProps = Omit<
  ComponentPropsWithoutRef<typeof TextInput>,
  'defaultValue' | 'onChangeText' | 'value'
> & {
  ref?: Ref<TextInput>;
  value?: string | null;
  /** `text` is what the field shows; `raw` lacks the mask's fixed characters. */
  onChangeText: (text: string, raw: string) => void;
  label?: string;
  required?: boolean;
  errorMessage?: string;
  marginTop?: number;
  containerStyle?: StyleProp<ViewStyle>;
  frameStyle?: StyleProp<ViewStyle>;
  /** Changes the look only; `editable` decides whether the customer can type. */
  disabled?: boolean;
  /** Makes the screen reader read the text and its buttons as one element. */
  inputContainerA11yLabel?: string;
  mask?: Mask;
  placeholderFillCharacter?: string;
  /** Hides the text at first. */
  secureTextEntry?: boolean;
  showPasswordEnabled?: boolean;
  cvvEnabled?: boolean;
  isEditable?: boolean;
  isNewValue?: boolean;
  onEditPress?: () => void;
  /** Shown between label and frame. */
  subtitleComponent?: ReactNode;
};

/** Milliseconds that the form needs to unlock the field after `onEditPress`. */
const FOCUS_DELAY = 500;

export const FormTextInput = memo(
  ({
    ref,
    value,
    onChangeText,
    label,
    required = false,
    errorMessage,
    marginTop = 0,
    containerStyle,
    frameStyle,
    disabled = false,
    inputContainerA11yLabel,
    accessibilityLabel,
    mask,
    placeholder,
    placeholderFillCharacter,
    keyboardType = 'default',
    secureTextEntry = false,
    showPasswordEnabled = false,
    cvvEnabled = false,
    isEditable = false,
    isNewValue = false,
    onEditPress,
    subtitleComponent,
    ...others
  }: FormTextInputProps) => {
    const formatMessage = useFormatMessage();
    const { text } = useTheme().semantic;
    const errorId = useId();
    const [isHidden, setIsHidden] = useState(secureTextEntry);

    const { input, focus } = useFieldInput(ref);

    const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
    const edit = () => {
      onEditPress?.();
      clearTimeout(focusTimer.current);
      focusTimer.current = setTimeout(focus, FOCUS_DELAY);
    };

    const isDecimal = keyboardType === 'decimal-pad' || keyboardType === 'number-pad';
    const maskedText = useMaskedText(input, {
      value,
      placeholder,
      mask,
      placeholderFillCharacter,
      onChange: (formatted, raw) =>
        onChangeText(isDecimal ? formatted.replace(',', '.') : formatted, raw),
    });
    const inputLabel =
      accessibilityLabel && inputContainerA11yLabel
        ? accessibilityLabel
        : getInputLabel(formatMessage, { accessibilityLabel, label, required, value, isHidden });

    return (
      <Block style={[{ marginTop }, containerStyle]}>
        {label ? (
          <TextInputLabel
            required={required}
            // A read-only field may be the visible part of a picker, which then handles the press.
            onPress={others.editable === false ? undefined : focus}
          >
            {label}
          </TextInputLabel>
        ) : null}
        {subtitleComponent}
        <FormFieldContainer
          hasErrors={Boolean(errorMessage)}
          disabled={disabled}
          style={frameStyle}
        >
          <Row
            accessible={Boolean(inputContainerA11yLabel)}
            aria-label={inputContainerA11yLabel}
            role={inputContainerA11yLabel ? 'group' : undefined}
          >
            <InputText
              aria-invalid={Boolean(errorMessage)}
              aria-describedby={errorMessage ? errorId : undefined}
              {...others}
              {...maskedText}
              ref={input}
              aria-label={inputLabel}
              keyboardType={keyboardType}
              secureTextEntry={isHidden}
              $color={disabled ? text.disabled : text.primary}
            />
            <FormTextInputButtons
              label={label ?? ''}
              isHidden={isHidden}
              onHide={showPasswordEnabled ? setIsHidden : undefined}
              hasCvv={cvvEnabled}
              onEdit={isEditable ? edit : undefined}
              onAdd={isNewValue && !value ? edit : undefined}
              testID={others.testID}
            />
          </Row>
        </FormFieldContainer>
        {errorMessage ? (
          <TextFormInputError id={errorId} testID="FORM_TEXT_INPUT_ERROR_MESSAGE">
            {errorMessage}
          </TextFormInputError>
        ) : null}
      </Block>
    );
  },
);

const Block = styled.View({ width: '100%' });

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingRight: theme.paddings.sm,
}));
