/*
 * Shows a button that opens a dialog with the consequences of deleting the account and two links,
 * then passes the confirmed wish on to the caller. The password check and the loading state come
 * from the dialog; what the request does and how its failures are reported is up to onConfirm.
 */
import { PageLinkText } from '@/components/modals/PageLinkText';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ConfirmationModal, ConfirmationTitle } from './ConfirmationModal';

/** Lets the customer ask for the deletion of their account. */
export const DeleteAccount = ({ onConfirm }: { onConfirm: () => Promise<void> }) => {
  const formatMessage = useFormatMessage();
  // Both addresses come from the configuration, so they can change without touching the texts
  // around them.
  const { icoLink, privacyPolicyUrl } = useConfig();
  // Serves as the button's text, the dialog's heading and its name for screen readers. The button
  // has a separate spoken label.
  const title = formatMessage('account.deleteAccount.title');

  return (
    <ConfirmationModal
      accessibilityLabel={formatMessage('account.deleteAccount.btn.sr')}
      label={title}
      titleComponent={<ConfirmationTitle>{title}</ConfirmationTitle>}
      textComponent={
        <>
          <BodyText>{formatMessage('account.deleteAccount.modal.content0')}</BodyText>
          <PageLinkText
            before={formatMessage('account.deleteAccount.modal.content1')}
            link={formatMessage('account.deleteAccount.modal.content2')}
            url={icoLink}
          />
          <PageLinkText
            before={formatMessage('account.deleteAccount.modal.content3')}
            link={formatMessage('account.deleteAccount.modal.content4')}
            url={privacyPolicyUrl}
          />
          <BodyText>{formatMessage('account.deleteAccount.modal.content5')}</BodyText>
        </>
      }
      leftButtonTitle={formatMessage('forms.select.cancel')}
      rightButtonTitle={formatMessage('forms.select.confirm')}
      onRightButtonPress={onConfirm}
    >
      <Row>
        <Delete width={24} height={24} color={useTheme().semantic.text.negative} />
        <Label>{title}</Label>
      </Row>
    </ConfirmationModal>
  );
};

/**
 * Lies inside the pressable area of the dialog component, so the icon and the text open it alike.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.sm,
}));

/**
 * Has the same colour as the icon, which marks the action as destructive.
 */
const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.negative,
  fontSize: theme.fontSizes.md,
}));
