import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { BodyText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface ReadFailureProps {
  text?: MessageId;
  onRetry: () => unknown;
}

/** Stands where data would be that could not be read. */
export const ReadFailure = ({ text = 'assistedTravel.failed', onRetry }: ReadFailureProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Block>
      <BodyText role="alert">{formatMessage(text)}</BodyText>
      <SecondaryButton fullWidth onPress={() => onRetry()}>
        {formatMessage('assistedTravel.tryAgain')}
      </SecondaryButton>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.md }));
