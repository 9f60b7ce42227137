import { LinkSentence } from '@/components/modals/LinkSentence';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';

export const TermsSentence = () => {
  const formatMessage = useFormatMessage();
  const { termsOfUseUrl, privacyPolicyUrl } = useConfig();
  return (
    <LinkSentence
      parts={[
        formatMessage('screens.register3.termsInfoPart1'),
        {
          url: termsOfUseUrl,
          label: formatMessage('screens.register3.termsAndConditionsLink'),
          destination: formatMessage('screens.register3.termsAndConditionsLink.sr.hintDestination'),
        },
        formatMessage('screens.register3.termsInfoPart2'),
        {
          url: privacyPolicyUrl,
          label: formatMessage('screens.register3.privacyPolicyLink'),
          destination: formatMessage('screens.register3.privacyPolicyLink.sr.hintDestination'),
        },
      ]}
    />
  );
};
