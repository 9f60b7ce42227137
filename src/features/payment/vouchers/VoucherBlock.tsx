import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { ViewRow } from '@/components/layout/ViewRow';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { VoucherAmountInput, type VoucherAmountInputProps } from './VoucherAmountInput';

interface VoucherBlockProps extends VoucherAmountInputProps {
  /** In pounds. */
  balance: number;
  isEnabled: boolean;
  onToggle: (isEnabled: boolean) => void;
  isEditing: boolean;
  onEdit: () => void;
}

/** Whether eVouchers pay, and how much. Its owner keeps both. */
export const VoucherBlock = ({
  balance,
  isEnabled,
  onToggle,
  isEditing,
  onEdit,
  ...input
}: VoucherBlockProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Block>
      <FormCheckboxInput
        label={formatMessage('payment.vouchers.pay')}
        value={isEnabled}
        onValueChange={onToggle}
      />
      <SecondaryText>
        {formatMessage('payment.vouchers.balance', { amount: balance.toFixed(2) })}
      </SecondaryText>
      {isEditing ? (
        <VoucherAmountInput {...input} />
      ) : (
        <>
          <SecondaryText>{formatMessage('payment.vouchers.payable')}</SecondaryText>
          {isEnabled && (
            <AmountRow>
              <Amount>{getFormattedPrice(input.amount)}</Amount>
              <TransparentButton
                accessibilityLabel={formatMessage('editableCard.editButton.label.sr')}
                onPress={onEdit}
              >
                {formatMessage('editableCard.editButton.label')}
              </TransparentButton>
            </AmountRow>
          )}
        </>
      )}
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  paddingTop: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const AmountRow = styled(ViewRow)({ alignItems: 'center', justifyContent: 'flex-end' });

const Amount = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));
