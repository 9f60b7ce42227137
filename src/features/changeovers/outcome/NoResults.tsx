import { ActionModal } from '@/components/modals/ActionModal';
import { useConfig } from '@/config/Config';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';
import { AlertInfo, AlertText, FailureScreen, NoticeWrapper } from './outcomeElements';

interface NoResultsProps {
  /** Why there are none. */
  reason: string;
  /** The parts of the sentence that leads to the customer service. */
  help: readonly [before: MessageId, link: MessageId, after: MessageId];
}

/** The end of a search without tickets. Its text leads to the customer service. */
export const NoResults = ({ reason, help: [before, link, after] }: NoResultsProps) => {
  const formatMessage = useFormatMessage();
  const { changeoversContactUsLink } = useConfig();
  const texts = [reason, formatMessage(before), formatMessage(link), formatMessage(after)];
  const title = formatMessage('changeover.results.shared.title.noResults');
  return (
    <FailureScreen title={title}>
      <NoticeWrapper title={title}>
        <Wide>
          <ActionModal
            accessibilityLabel={texts.join('').replace(/\s+/g, ' ')}
            onAgree={() => openUrl(changeoversContactUsLink)}
          >
            <AlertInfo>
              <AlertText>
                {reason}
                {texts[1]}
                <Link>{texts[2]}</Link>
                {texts[3]}
              </AlertText>
            </AlertInfo>
          </ActionModal>
        </Wide>
      </NoticeWrapper>
    </FailureScreen>
  );
};

const Wide = styled.View({ alignSelf: 'stretch' });

const Link = styled(AlertText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
