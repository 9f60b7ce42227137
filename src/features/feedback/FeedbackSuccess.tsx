import { InformationButton } from '@/components/buttons/InformationButton';
import { BodyText, TitleText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const FeedbackSuccess = ({ onClose }: { onClose: () => void }) => {
  const formatMessage = useFormatMessage();
  const { positive } = useTheme().semantic.icon;
  return (
    <Thanks>
      <TickCircle width={58} height={58} color={positive} />
      <Title role="heading">{formatMessage('feedbackModal.complete.title')}</Title>
      <Words>{formatMessage('feedbackModal.complete.body')}</Words>
      <InformationButton title={formatMessage('feedbackModal.footer.close')} onPress={onClose} />
    </Thanks>
  );
};

const Thanks = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.md }));

const Title = styled(TitleText)({ textAlign: 'center' });

const Words = styled(BodyText)({ textAlign: 'center' });
