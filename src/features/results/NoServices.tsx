import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const NoServices = () => {
  const formatMessage = useFormatMessage();
  const { notice } = useTheme().semantic.icon;
  return (
    <Nothing role="alert">
      <Warning width={48} height={48} color={notice} />
      <Heading>{formatMessage('planScreen.results.noResults')}</Heading>
      <Advice>{formatMessage('planScreen.results.noResultsMore')}</Advice>
    </Nothing>
  );
};

const Nothing = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.xl,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Advice = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
