import type { Control } from 'react-hook-form';
import { FormText } from '@/components/forms/FormText';
import { CompensationMethod } from '@/config/delayRepay';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { RepaymentValues } from './useRepaymentForm';

interface RepaymentFieldsProps {
  method: string;
  control: Control<RepaymentValues>;
}

/** What a way of repayment asks for; most ask for nothing. */
export const RepaymentFields = ({ method, control }: RepaymentFieldsProps) => {
  const formatMessage = useFormatMessage();
  if (method === CompensationMethod.PAY_PAL) {
    return (
      <FormText
        control={control}
        name="paypalEmail"
        required
        autoCorrect={false}
        autoCapitalize="none"
        keyboardType="email-address"
        label={formatMessage('drClaim.compensation.form.payPalEmail')}
        accessibilityLabel={formatMessage('drClaim.compensation.form.payPalEmail.sr')}
      />
    );
  }
  return (
    method === CompensationMethod.BANK_TRANSFER && (
      <>
        <FormText
          control={control}
          name="sortCode"
          required
          autoCorrect={false}
          keyboardType="number-pad"
          label={formatMessage('drClaim.compensation.form.sortCode')}
          accessibilityLabel={formatMessage('drClaim.compensation.form.sortCode.sr')}
          placeholder={formatMessage('drClaim.compensation.form.sortCodePlaceholder')}
        />
        <FormText
          control={control}
          name="accountNumber"
          required
          autoCorrect={false}
          keyboardType="number-pad"
          label={formatMessage('drClaim.compensation.form.accountNumber')}
          accessibilityLabel={formatMessage('drClaim.compensation.form.accountNumber.sr')}
        />
      </>
    )
  );
};
