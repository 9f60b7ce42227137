import { Controller, type UseFormReturn } from 'react-hook-form';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormText } from '@/components/forms/FormText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CardFormValues } from './cardFormValues';

interface CardContactFieldsProps {
  form: UseFormReturn<CardFormValues>;
  isGuest: boolean;
}

/** A customer can have the card saved; a guest says where the tickets go. */
export const CardContactFields = ({ form, isGuest }: CardContactFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { control, watch } = form;

  if (isGuest) {
    return (
      <>
        <FormText
          control={control}
          name="email"
          label={formatMessage('forms.payment.email')}
          required
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
        />
        <FormText
          control={control}
          name="phone"
          label={formatMessage('forms.payment.phone')}
          keyboardType="phone-pad"
          autoCorrect={false}
          autoComplete="tel"
        />
      </>
    );
  }
  return (
    <>
      <Controller
        control={control}
        name="saveCard"
        render={({ field: { value, onChange } }) => (
          <FormCheckboxInput
            label={formatMessage('forms.payment.saveCard')}
            accessibilityLabel={formatMessage('forms.payment.saveCard.sr')}
            value={value}
            onValueChange={onChange}
          />
        )}
      />
      {watch('saveCard') && (
        <FormText
          control={control}
          name="nickname"
          label={formatMessage('forms.payment.nickname')}
          required
        />
      )}
    </>
  );
};
