import { type Ref, useState } from 'react';
import type { TextInput } from 'react-native';
import { FormTextInput } from '@/components/forms/FormTextInput';
import type { Mask } from '@/components/forms/mask';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isAndroid } from '@/platform/system';
import { useCaretStop } from './useCaretStop';

const digit = /\d/;
const group = [digit, digit, digit, digit];
const groups: Mask = [...group, ' ', ...group, ' ', ...group, ' ', ...group];
const groupsInFocus: Mask = [' ', ...groups];
const behindSpaces = [6, 11, 16];

const DIGITS = 16;
const nowhere: readonly number[] = [];

interface CardNumberInputProps {
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (cardNumber: string) => void;
  onBlur: () => void;
  errorMessage?: string;
}

/** Groups the digits as the card does. On Android the customer types them without spaces. */
export const CardNumberInput = ({
  ref,
  value,
  onChangeText,
  onBlur,
  errorMessage,
}: CardNumberInputProps) => {
  const formatMessage = useFormatMessage();
  const [isFocused, setIsFocused] = useState(false);
  const isGrouped = !isAndroid();
  const caret = useCaretStop(ref, value.length + 1, isGrouped ? behindSpaces : nowhere);
  const look = isGrouped && {
    mask: isFocused ? groupsInFocus : groups,
    placeholderFillCharacter: '0',
    maxLength: groupsInFocus.length,
  };

  return (
    <FormTextInput
      {...caret}
      {...look}
      value={value}
      onChangeText={(text) => {
        // A pasted number may have spaces, so that its length alone says nothing.
        if (isGrouped || value.length < DIGITS || text.length <= value.length) {
          onChangeText(text.trim());
        }
      }}
      onFocus={() => setIsFocused(true)}
      onBlur={() => {
        setIsFocused(false);
        onBlur();
      }}
      errorMessage={errorMessage}
      label={formatMessage('forms.payment.cardNumber')}
      required
      keyboardType="number-pad"
      autoComplete="cc-number"
    />
  );
};
