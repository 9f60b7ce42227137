import { ActionModal } from '@/components/modals/ActionModal';
import { SecondaryText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';

/** What becomes of the data; all of it leads to the privacy policy. */
export const PrivacyNotice = () => {
  const formatMessage = useFormatMessage();
  const { privacyPolicyUrl } = useConfig();
  return (
    <ActionModal
      accessibilityLabel={formatMessage('faultReviewScreen.policy.label.sr')}
      accessibilityHintUrl={privacyPolicyUrl}
      onAgree={() => openUrl(privacyPolicyUrl)}
    >
      <SecondaryText>
        {formatMessage('faultReviewScreen.informationProvided')}
        <Policy>{formatMessage('faultReviewScreen.policy.label')}</Policy>
      </SecondaryText>
    </ActionModal>
  );
};

const Policy = styled(SecondaryText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 600,
}));
