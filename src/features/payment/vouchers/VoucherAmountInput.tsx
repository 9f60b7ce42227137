import { zodResolver } from '@hookform/resolvers/zod';
import { Controller, useForm } from 'react-hook-form';
import { z } from 'zod';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormPriceInput } from '@/components/forms/FormPriceInput';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { ViewRow } from '@/components/layout/ViewRow';
import type { MessageId } from '@/i18n/dictionary';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice, readPounds } from '@/model/price';
import { styled } from '@/theme/styled';

const message = (id: MessageId) => id;

/** `maximum` is in pence, `amount` is typed in pounds. */
const createAmountRules = (maximum: number) =>
  z.object({
    amount: z
      .string()
      .min(1, message('forms.error.required'))
      .refine((text) => !Number.isNaN(readPounds(text)), {
        error: message('payment.vouchers.notANumber'),
      })
      .refine((text) => Number(text) >= 0.01, { error: message('payment.vouchers.tooLittle') })
      .refine((text) => Number(text) <= maximum / 100, {
        error: message('payment.vouchers.tooMuch'),
      }),
  });

export interface VoucherAmountInputProps {
  /** In pence, as is `maximum`. */
  amount: number;
  maximum: number;
  /** Called with the text that the customer typed, in pounds. */
  onSubmit: (amount: string) => void;
}

export const VoucherAmountInput = ({ amount, maximum, onSubmit }: VoucherAmountInputProps) => {
  const formatMessage = useFormatMessage();
  const form = useForm({
    defaultValues: { amount: `${amount / 100}` },
    resolver: zodResolver(createAmountRules(maximum)),
    mode: 'onChange',
    shouldFocusError: false,
  });
  const submit = form.handleSubmit(
    (values) => onSubmit(values.amount),
    useInvalidFieldsAlert(form),
  );

  return (
    <Row>
      <Controller
        control={form.control}
        name="amount"
        render={({ field: { onChange, ...field }, fieldState: { error } }) => (
          <FormPriceInput
            {...field}
            onChangeText={onChange}
            errorMessage={
              error?.message &&
              formatMessage(asMessageId(error.message), { maximum: getFormattedPrice(maximum) })
            }
            label={formatMessage('planScreen.payment.voucher.amount.placeholder')}
            required
            containerStyle={{ flex: 1 }}
            textAlign="right"
            onSubmitEditing={() => submit()}
          />
        )}
      />
      <TransparentButton style={besideField} onPress={() => submit()}>
        {formatMessage('payment.vouchers.update')}
      </TransparentButton>
    </Row>
  );
};

/** The height of the field's label. */
const besideField = { marginTop: 24 };

const Row = styled(ViewRow)(({ theme }) => ({
  alignItems: 'flex-start',
  gap: theme.margins.sm,
}));
