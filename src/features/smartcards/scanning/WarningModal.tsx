/*
 * Adapts the scan dialogs' props to the names that ErrorModal uses, and passes visibility, text,
 * alignment and the dismiss handler through unchanged.
 */
import { ErrorModal } from '@/components/modals/ErrorModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isIOS } from '@/platform/system';

export interface WarningModalProps {
  readonly isVisible?: boolean;
  readonly onDismiss?: () => void;
  readonly isWarningIconVisible?: boolean;
  readonly title?: string;
  readonly text?: string;
  readonly textAlign?: 'center' | 'left';
  readonly dismissText?: string;
}

/**
 * A title left out falls back to the general validation title, whereas an empty string is kept,
 * because ?? replaces just null and undefined.
 */
export const WarningModal = ({
  isWarningIconVisible,
  title,
  dismissText,
  ...modal
}: WarningModalProps) => {
  const formatMessage = useFormatMessage();
  return (
    <ErrorModal
      {...modal}
      showWarningIcon={isWarningIconVisible}
      title={title ?? formatMessage('forms.alert.validationErrorTitle')}
      dismissTitle={dismissText}
      hideDuration={isIOS() ? 100 : 50}
    />
  );
};
