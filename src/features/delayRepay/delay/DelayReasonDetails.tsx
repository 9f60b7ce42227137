import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { useConfig } from '@/config/Config';
import type { Routes } from '@/config/routes';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { DelayNote } from './DelayNote';

type DelayReasonDetailsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_DELAY_REASON_DETAILS>;

/** Asks for more about the delay. Some brands want to be written to instead. */
export const DelayReasonDetails = ({ route }: DelayReasonDetailsProps) => {
  const formatMessage = useFormatMessage();
  if (useConfig().isHVL) {
    const { delayReason } = route.params;
    return (
      <ClaimStep
        title={formatMessage('drClaim.delayReasonDetails.contactUs')}
        spokenTitle={formatMessage('drClaim.delayReasonDetails.title')}
      >
        <HTMLRenderer
          source={formatMessage(
            asMessageId(`drClaim.drClaim.delayReasonDetails.${delayReason}.blocked`),
          )}
        />
      </ClaimStep>
    );
  }
  return (
    <DelayNote
      title="drClaim.delayReasonDetails.title"
      heading="drClaim.delayReasonDetails.subtitle"
      shortest={[5, 'forms.error.delayReason.minLength']}
      longest={[250, 'forms.error.delayReason.maxLength']}
      placeholder={formatMessage('drClaim.delayReasonDetails.placeholder')}
      accessibilityLabel={formatMessage('drClaim.drClaim.delayReasonDetails.title.input.sr')}
      multiline
      numberOfLines={10}
      textAlignVertical="top"
    />
  );
};
