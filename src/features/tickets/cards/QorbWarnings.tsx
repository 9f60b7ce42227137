import type { PropsWithChildren } from 'react';
import { ActionModal } from '@/components/modals/ActionModal';
import { CardText } from '@/components/tickets/cardElements';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const WarningBlock = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Row>
    <Warning width={24} height={24} color={useTheme().semantic.icon.notice} />
    <Texts>
      <Strong>{title}</Strong>
      {children}
    </Texts>
  </Row>
);

export const SuspendedWarning = () => {
  const formatMessage = useFormatMessage();
  const { contactUsFormUrl } = useConfig();
  return (
    <WarningBlock title={formatMessage('qorbs.ticketItem.suspended.title')}>
      <ActionModal
        accessibilityLabel={formatMessage('qorbs.ticketItem.suspended.content.link.sr')}
        accessibilityHintDestination={formatMessage(
          'qorbs.ticketItem.suspended.content.link.sr.hintDestination',
        )}
        accessibilityHintUrl={contactUsFormUrl}
        onAgree={() => openUrl(contactUsFormUrl)}
      >
        <CardText>
          {formatMessage('qorbs.ticketItem.suspended.content')}
          <Link>{formatMessage('qorbs.ticketItem.suspended.content.link')}</Link>
        </CardText>
      </ActionModal>
    </WarningBlock>
  );
};

export const LockedWarning = ({ onLockedLinkPress }: { onLockedLinkPress: () => void }) => {
  const formatMessage = useFormatMessage();
  return (
    <WarningBlock title={formatMessage('qorbs.ticketItem.locked.title')}>
      <CardText>
        <Strong>{formatMessage('qorbs.ticketItem.suspended.content_1')}</Strong>
        {formatMessage('qorbs.ticketItem.suspended.content_2')}
        <Link role="link" onPress={onLockedLinkPress}>
          {formatMessage('qorbs.ticketItem.suspended.content_3')}
        </Link>
      </CardText>
    </WarningBlock>
  );
};

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Strong = styled(CardText)({ fontWeight: 700 });

const Link = styled(CardText)({ textDecorationLine: 'underline' });
