import { useEffect } from 'react';
import { Controller, type UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { FormText } from '@/components/forms/FormText';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { ViewRow } from '@/components/layout/ViewRow';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { CardNumberInput } from './CardNumberInput';
import type { CardFormValues } from './cardFormValues';
import { getCvvLength } from './cardRules';
import { ExpiryInput } from './ExpiryInput';

/** What is printed on the card. */
export const CardFields = ({ form }: { form: UseFormReturn<CardFormValues> }) => {
  const formatMessage = useFormatMessage();
  const { control, getValues, trigger, watch } = form;
  const cvvLength = getCvvLength(watch('cardNumber'));
  const getErrorText = (id?: string) => id && formatMessage(asMessageId(id));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another card may make the code a wrong one
  useEffect(() => {
    if (getValues('cvv')) trigger('cvv');
  }, [cvvLength, getValues, trigger]);

  return (
    <>
      <FormText
        control={control}
        name="cardholderName"
        label={formatMessage('forms.payment.cardholderName')}
        required
        autoCorrect={false}
        autoComplete="name"
      />
      <Controller
        control={control}
        name="cardNumber"
        render={({ field: { onChange, ...field }, fieldState: { error } }) => (
          <CardNumberInput
            {...field}
            onChangeText={onChange}
            errorMessage={getErrorText(error?.message)}
          />
        )}
      />
      <Row>
        <Half>
          <Controller
            control={control}
            name="expiry"
            render={({ field: { onChange, ...field }, fieldState: { error } }) => (
              <ExpiryInput
                {...field}
                onChangeText={onChange}
                errorMessage={getErrorText(error?.message)}
              />
            )}
          />
        </Half>
        <Half>
          <Controller
            control={control}
            name="cvv"
            render={({ field: { onChange, ...field }, fieldState: { error } }) => (
              <FormTextInput
                {...field}
                onChangeText={(text) => {
                  onChange(text);
                  if (text.length >= cvvLength) Keyboard.dismiss();
                }}
                errorMessage={getErrorText(error?.message)}
                label={formatMessage('forms.payment.cvv')}
                required
                secureTextEntry
                cvvEnabled
                keyboardType="number-pad"
                autoComplete="cc-csc"
              />
            )}
          />
        </Half>
      </Row>
    </>
  );
};

const Row = styled(ViewRow)(({ theme }) => ({ gap: theme.margins.md }));

const Half = styled.View({ flex: 1 });
