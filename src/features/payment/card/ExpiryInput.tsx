import type { ComponentProps } from 'react';
import { FormTextInput } from '@/components/forms/FormTextInput';
import type { Mask } from '@/components/forms/mask';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CardNumberInput } from './CardNumberInput';
import { useCaretStop } from './useCaretStop';

const digit = /\d/;
const monthAndYear: Mask = [digit, digit, '/', digit, digit];
const behindSlash = [3];

/** Takes MM/YY; the slash comes by itself. */
export const ExpiryInput = ({ ref, ...field }: ComponentProps<typeof CardNumberInput>) => {
  const formatMessage = useFormatMessage();
  const caret = useCaretStop(ref, field.value.length, behindSlash);
  return (
    <FormTextInput
      {...field}
      {...caret}
      label={formatMessage('forms.payment.expiry')}
      required
      mask={monthAndYear}
      placeholder="MM/YY"
      keyboardType="number-pad"
      autoComplete="cc-exp"
    />
  );
};
