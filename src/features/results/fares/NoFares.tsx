import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const NoFares = () => {
  const formatMessage = useFormatMessage();
  return (
    <Block>
      <Warning width={48} height={48} color={useTheme().semantic.icon.notice} />
      <Title>{formatMessage('planScreen.results.noFirstClassResults')}</Title>
      <Text>{formatMessage('planScreen.results.noFirstClassResultsMore')}</Text>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.xxl,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
