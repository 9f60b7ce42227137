/*
 * Shows a notice with a bus icon when a bus replaces part of the service, and renders nothing
 * otherwise.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { BusSimple } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const ServiceWarnings = ({ hasBusReplacement }: { hasBusReplacement: boolean }) => {
  const formatMessage = useFormatMessage();
  // Read through the hook because the icon takes its colour as a prop, whereas the text beside it
  // gets its own from the styled theme.
  const { notice } = useTheme().semantic.icon;
  return hasBusReplacement ? (
    <Row>
      <BusSimple width={18} height={18} color={notice} />
      <Text>{formatMessage('planScreen.results.service.busReplacement')}</Text>
    </Row>
  ) : null;
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xxs2,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.notice,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 600,
}));
