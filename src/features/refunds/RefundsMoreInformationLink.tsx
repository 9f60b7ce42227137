import { ActionModal } from '@/components/modals/ActionModal';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { ExternalLink } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { LinkText } from './LinkText';

/** Leads to the web page on refunds; `isItso` chooses the one on season tickets. */
export const RefundsMoreInformationLink = ({ isItso = false }: { isItso?: boolean }) => {
  const label = useFormatMessage()('menuScreen.refunds.details.moreInformation.link');
  const { refundUrl, smartcardRefundInformationUrl } = useConfig();
  const url = (isItso && smartcardRefundInformationUrl) || refundUrl;
  return (
    <ActionModal
      accessibilityLabel={label}
      accessibilityHintUrl={url}
      onAgree={() => openUrl(url)}
      testId="REFUNDS_MORE_INFO_MODAL"
      pressableTestId="REFUNDS_MORE_INFO_LINK"
      agreeBtnTestId="REFUNDS_MORE_INFO_MODAL_AGREE_BTN"
    >
      <Row>
        <Label variant="linkMedium">{label}</Label>
        <ExternalLink width={14} height={14} color={useTheme().semantic.text.title} />
      </Row>
    </ActionModal>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Label = styled(LinkText)({ maxWidth: '90%' });
