import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { BaseButtonProps } from './BaseButton';
import { PrimaryButton } from './PrimaryButton';

export const SaveButton = (inputs: Omit<BaseButtonProps, 'children'>) => {
  const formatMessage = useFormatMessage();
  return (
    <PrimaryButton accessibilityLabel={formatMessage('saveButton.label.sr')} {...inputs}>
      {formatMessage('saveButton.label')}
    </PrimaryButton>
  );
};
