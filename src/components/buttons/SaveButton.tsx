import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { BaseButtonProps } from './BaseButton';
import { PrimaryButton } from './PrimaryButton';

export const SaveButton = (props: Omit<BaseButtonProps, 'children'>) => {
  const formatMessage = useFormatMessage();
  return (
    <PrimaryButton accessibilityLabel={formatMessage('saveButton.label.sr')} {...props}>
      {formatMessage('saveButton.label')}
    </PrimaryButton>
  );
};
