import { type ComponentProps, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { useLinkHint } from '@/components/modals/useLinkHint';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';

interface LegalPaymentProps extends ViewProps {
  readonly textAlign?: 'left' | 'center' | 'right';
}

/** The terms that a purchase is subject to, as a sentence with links. */
export const LegalPayment = ({ textAlign = 'center', ...props }: LegalPaymentProps) => {
  const formatMessage = useFormatMessage();
  const { termsOfUseUrl, travelPolicyUrl } = useConfig();
  const terms = useRef<ActionModalHandle>(null);
  const conditions = useRef<ActionModalHandle>(null);
  return (
    <View {...props}>
      <Sentence $textAlign={textAlign}>
        {formatMessage('planScreen.payment.termsInfoPart1')}
        <PageLink
          url={termsOfUseUrl}
          label={formatMessage('planScreen.payment.termsAndConditionsLink')}
          destination={formatMessage(
            'planScreen.payment.termsAndConditionsLink.sr.hintDestination',
          )}
          onPress={() => terms.current?.setModalVisible(true)}
        />
        {formatMessage('planScreen.payment.termsInfoPart2')}
        <PageLink
          url={travelPolicyUrl}
          label={formatMessage('planScreen.payment.nationalTravelLink')}
          destination={formatMessage('planScreen.payment.nationalTravelLink.sr.hintDestination')}
          onPress={() => conditions.current?.setModalVisible(true)}
        />
        {formatMessage('planScreen.payment.termsInfoPart3')}
      </Sentence>
      <ActionModal ref={terms} onAgree={() => openUrl(termsOfUseUrl)} />
      <ActionModal ref={conditions} onAgree={() => openUrl(travelPolicyUrl)} />
    </View>
  );
};

interface PageLinkProps extends Pick<ComponentProps<typeof BaseText>, 'onPress'> {
  url: string;
  label: string;
  destination: string;
}

/** Text, because a sentence cannot hold other elements on every phone. */
const PageLink = ({ url, label, destination, onPress }: PageLinkProps) => (
  <Link
    accessibilityRole="link"
    accessibilityHint={useLinkHint(url, destination)}
    onPress={onPress}
  >
    {label}
  </Link>
);

const Sentence = styled(BaseText)<{ $textAlign: 'left' | 'center' | 'right' }>(
  ({ theme, $textAlign }) => ({
    color: theme.semantic.text.secondary,
    fontSize: theme.fontSizes.sm5,
    textAlign: $textAlign,
  }),
);

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.sm5,
  textDecorationLine: 'underline',
}));
