import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PageLinkText } from '@/components/modals/PageLinkText';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ConfirmationModal, ConfirmationTitle } from './ConfirmationModal';

/** Tells that the account will be deleted, and lets the customer take that back. */
export const RestoreAccount = ({ onConfirm }: { onConfirm: () => Promise<void> }) => {
  const formatMessage = useFormatMessage();
  const { icoLink, privacyPolicyUrl } = useConfig();
  const title = formatMessage('account.deleteAccountCancel.btn');

  return (
    <>
      <PageLinkText
        before={formatMessage('account.restoreAccount.content1')}
        link={formatMessage('account.restoreAccount.content2')}
        url={icoLink}
      />
      <PageLinkText
        before={formatMessage('account.restoreAccount.content3')}
        link={formatMessage('account.restoreAccount.content4')}
        url={privacyPolicyUrl}
      />
      <BodyText>{formatMessage('account.restoreAccount.content5')}</BodyText>
      <ConfirmationModal
        accessibilityLabel={formatMessage('account.deleteAccountCancel.btn.sr')}
        label={title}
        titleComponent={<ConfirmationTitle>{title}</ConfirmationTitle>}
        textComponent={<BodyText>{formatMessage('account.deleteAccountCancel.content')}</BodyText>}
        leftButtonTitle={formatMessage('forms.select.cancel')}
        rightButtonTitle={formatMessage('forms.select.confirm')}
        onRightButtonPress={onConfirm}
      >
        <PrimaryButton>{formatMessage('account.deleteAccountCancel.btn.title')}</PrimaryButton>
      </ConfirmationModal>
    </>
  );
};
