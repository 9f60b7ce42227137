import { type ComponentPropsWithoutRef, type Ref, useId } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  type TextInput,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Search } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { FieldButton } from './FieldButton';
import { FormFieldContainer } from './FormFieldContainer';
import { InputText } from './InputText';
import { TextFormInputError } from './TextFormInputError';
import { TextInputLabel } from './TextInputLabel';
import { useFieldInput } from './useFieldInput';

type FormSearchInputProps = Omit<ComponentPropsWithoutRef<typeof TextInput>, 'style'> & {
  ref?: Ref<TextInput>;
  label?: string;
  required?: boolean;
  errorMessage?: string;
  loading?: boolean;
  onPressSearch?: () => void;
  textInputAccessibilityLabel?: string;
  inputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A field for text in capitals, such as a postcode, with a search button. */
export const FormSearchInput = ({
  ref,
  label,
  required = false,
  errorMessage,
  loading = false,
  onPressSearch,
  textInputAccessibilityLabel,
  inputStyle,
  style,
  ...others
}: FormSearchInputProps) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { icon } = theme.semantic;
  const errorId = useId();
  const { input, focus } = useFieldInput(ref);

  return (
    <Block style={style}>
      {label ? (
        <TextInputLabel accessible required={required} onPress={focus}>
          {label}
        </TextInputLabel>
      ) : null}
      <FormFieldContainer hasErrors={Boolean(errorMessage)}>
        <Row>
          <InputText
            accessibilityLabel={textInputAccessibilityLabel ?? label}
            aria-invalid={Boolean(errorMessage)}
            aria-describedby={errorMessage ? errorId : undefined}
            autoCapitalize="characters"
            autoComplete="off"
            returnKeyType="search"
            testID="search-text-input"
            onSubmitEditing={() => !loading && onPressSearch?.()}
            {...others}
            ref={input}
            style={inputStyle}
            $color={theme.forms.input.text}
          />
          <FieldButton
            aria-label={formatMessage('customerDetailsForm.postcode.button.sr')}
            aria-busy={loading}
            disabled={loading}
            onPress={() => onPressSearch?.()}
            testID="search-button"
          >
            <ButtonBox>
              {loading ? (
                <ActivityIndicator aria-hidden size="small" color={icon.secondary} />
              ) : (
                <Search width={26} height={26} color={icon.primary} />
              )}
            </ButtonBox>
          </FieldButton>
        </Row>
      </FormFieldContainer>
      {errorMessage ? (
        <TextFormInputError id={errorId} testID="form-search-input-error-message">
          {errorMessage}
        </TextFormInputError>
      ) : null}
    </Block>
  );
};

const Block = styled.View({ width: '100%' });

const Row = styled.View({ flexDirection: 'row', alignItems: 'stretch' });

const ButtonBox = styled.View({
  flex: 1,
  width: 48,
  padding: 4,
  alignItems: 'center',
  justifyContent: 'center',
});
