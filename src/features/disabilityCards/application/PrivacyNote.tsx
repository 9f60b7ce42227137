import { LinkSentence } from '@/components/modals/LinkSentence';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** What becomes of the data. */
export const PrivacyNote = () => {
  const formatMessage = useFormatMessage();
  const { privacyPolicyUrl } = useConfig();
  return (
    <LinkSentence
      parts={[
        formatMessage('prioritySeatCardScreen.confirmation.privacyInfo'),
        {
          label: formatMessage('prioritySeatCardScreen.confirmation.privacyPolicy'),
          url: privacyPolicyUrl,
          destination: formatMessage(
            'prioritySeatCardScreen.confirmation.privacyPolicy.sr.hintDestination',
          ),
        },
        '.',
      ]}
    />
  );
};
