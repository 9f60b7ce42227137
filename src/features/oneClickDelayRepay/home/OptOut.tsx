import { useRef } from 'react';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

/** The way out of One Click Delay Repay, which asks first. */
export const OptOut = ({ onAgree }: { onAgree: () => void }) => {
  const formatMessage = useFormatMessage();
  const question = useRef<ActionModalHandle>(null);
  return (
    <>
      <SecondaryText>
        {formatMessage('oneClickDR.home.footer')}
        <LinkText
          accessibilityRole="link"
          accessibilityLabel={formatMessage('oneClickDR.home.footerLink.sr')}
          onPress={() => question.current?.setModalVisible(true)}
        >
          {formatMessage('oneClickDR.home.footerLink')}
        </LinkText>
      </SecondaryText>
      <ActionModal ref={question} modalType="OCDROptOut" onAgree={onAgree} />
    </>
  );
};

const LinkText = styled(BodyText)({ textDecorationLine: 'underline' });
