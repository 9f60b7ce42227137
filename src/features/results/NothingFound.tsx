/*
 * Draws a centred warning icon with a title and an explanation below it. The caller passes message
 * ids and the component translates them, so the same block serves different empty lists. Its alert
 * role lets a screen reader announce it when it replaces a list, without moving the focus.
 */
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface NothingFoundProps {
  /**
   * An id from the dictionary, not finished text: it goes through `formatMessage` below.
   */
  title: MessageId;
  text: MessageId;
}

/** Shown instead of an empty list. */
export const NothingFound = ({ title, text }: NothingFoundProps) => {
  const formatMessage = useFormatMessage();
  const { notice } = useTheme().semantic.icon;
  return (
    <Block role="alert">
      <Warning width={48} height={48} color={notice} />
      <Title>{formatMessage(title)}</Title>
      <Text>{formatMessage(text)}</Text>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.xl,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
