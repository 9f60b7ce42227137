import { LinkSentence } from '@/components/modals/LinkSentence';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** What the customer agrees to by paying. */
export const DRCPaymentTerms = () => {
  const formatMessage = useFormatMessage();
  const { drcRailcardsLink } = useConfig();
  return (
    <LinkSentence
      parts={[
        formatMessage('drc.payment.terms.1'),
        {
          url: drcRailcardsLink,
          label: formatMessage('drc.payment.terms.link.1'),
          destination: formatMessage('drc.payment.terms.link.1.sr.hintDestination'),
        },
        formatMessage('drc.payment.terms.2'),
      ]}
    />
  );
};
