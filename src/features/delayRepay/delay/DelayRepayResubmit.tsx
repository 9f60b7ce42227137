import { useFormatMessage } from '@/i18n/useFormatMessage';
import { DelayNote } from './DelayNote';

/** Asks for the number of the claim that is sent again. */
export const DelayRepayResubmit = () => {
  const formatMessage = useFormatMessage();
  return (
    <DelayNote
      title="drClaim.delayResubmit.title"
      shortest={[4, 'forms.error.delayResubmit.minLength']}
      longest={[30, 'forms.error.delayResubmit.maxLength']}
      placeholder={formatMessage('drClaim.delayResubmit.placeholder')}
      accessibilityLabel={formatMessage('drClaim.delayResubmit.placeholder')}
      autoCapitalize="none"
    />
  );
};
