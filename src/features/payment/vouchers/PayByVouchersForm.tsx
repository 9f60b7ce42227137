import { useState } from 'react';
import { ViewRow } from '@/components/layout/ViewRow';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { VoucherBlock } from './VoucherBlock';

interface PayByVouchersFormProps {
  canUseVouchers: boolean;
  /** Whether eVouchers pay a part. */
  isVoucherSplitPayment: boolean;
  /** What is left to pay by other means, as it is shown. */
  amountToPay: string;
  /** In pounds. */
  totalSumVouchersAmount: number;
  /** In pence, as is `vouchersAmount`. */
  maxVouchersAmount: number;
  vouchersAmount: number;
  isPayWithVouchersEnabled: boolean;
  onPayWithVouchersChange: (isEnabled: boolean) => void;
  /** Called with the text that the customer typed, in pounds. */
  onVouchersAmountChange: (amount: string) => void;
}

/** The eVouchers' part in paying for a changed ticket. `useVouchers` has its values. */
export const PayByVouchersForm = ({
  canUseVouchers,
  isVoucherSplitPayment,
  amountToPay,
  totalSumVouchersAmount,
  maxVouchersAmount,
  vouchersAmount,
  isPayWithVouchersEnabled,
  onPayWithVouchersChange,
  onVouchersAmountChange,
}: PayByVouchersFormProps) => {
  const formatMessage = useFormatMessage();
  const [isEditing, setIsEditing] = useState(false);
  if (isEditing && !isPayWithVouchersEnabled) setIsEditing(false);

  return (
    <>
      {canUseVouchers && (
        <VoucherBlock
          balance={totalSumVouchersAmount}
          maximum={maxVouchersAmount}
          amount={vouchersAmount}
          isEnabled={isPayWithVouchersEnabled}
          onToggle={onPayWithVouchersChange}
          isEditing={isEditing}
          onEdit={() => setIsEditing(true)}
          onSubmit={(amount) => {
            onVouchersAmountChange(amount);
            setIsEditing(false);
          }}
        />
      )}
      {isVoucherSplitPayment && (
        <Rest>
          <Payable>{formatMessage('planScreen.payment.amountPayable')}</Payable>
          <Payable>{amountToPay}</Payable>
        </Rest>
      )}
    </>
  );
};

const Rest = styled(ViewRow)(({ theme }) => ({
  justifyContent: 'space-between',
  paddingTop: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Payable = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));
