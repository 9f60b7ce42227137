import { View, type ViewProps } from 'react-native';
import { LinkSentence } from '@/components/modals/LinkSentence';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';

interface LegalPaymentProps extends ViewProps {
  readonly textAlign?: 'left' | 'center' | 'right';
}

/** The terms that a purchase is subject to, as a sentence with links. */
export const LegalPayment = ({ textAlign = 'center', ...props }: LegalPaymentProps) => {
  const formatMessage = useFormatMessage();
  const { termsOfUseUrl, travelPolicyUrl } = useConfig();
  return (
    <View {...props}>
      <LinkSentence
        style={{ textAlign }}
        parts={[
          formatMessage('planScreen.payment.termsInfoPart1'),
          {
            url: termsOfUseUrl,
            label: formatMessage('planScreen.payment.termsAndConditionsLink'),
            destination: formatMessage(
              'planScreen.payment.termsAndConditionsLink.sr.hintDestination',
            ),
          },
          formatMessage('planScreen.payment.termsInfoPart2'),
          {
            url: travelPolicyUrl,
            label: formatMessage('planScreen.payment.nationalTravelLink'),
            destination: formatMessage('planScreen.payment.nationalTravelLink.sr.hintDestination'),
          },
          formatMessage('planScreen.payment.termsInfoPart3'),
        ]}
      />
    </View>
  );
};
