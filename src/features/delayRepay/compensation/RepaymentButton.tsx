import type { BaseButtonProps } from '@/components/buttons/BaseButton';
import { NextButton } from '@/components/buttons/NextButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';

interface RepaymentButtonProps extends Pick<BaseButtonProps, 'disabled' | 'loading'> {
  isEdit?: boolean;
  onPress: () => void;
}

/** Says what it does to a claim that was complete before. */
export const RepaymentButton = ({ isEdit = false, ...props }: RepaymentButtonProps) => {
  const update = useFormatMessage()('drClaim.ticketPaperManualInput.update');
  return isEdit ? <PrimaryButton {...props}>{update}</PrimaryButton> : <NextButton {...props} />;
};
