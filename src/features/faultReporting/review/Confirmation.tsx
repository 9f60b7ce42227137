import { Screen } from '@/components/layout/Screen';
import { BodyText, TitleText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { closeFaultReport } from '../FaultFormScreen';

/** Says that the report has arrived. */
export const Confirmation = () => {
  const formatMessage = useFormatMessage();
  const { positive } = useTheme().semantic.icon;
  return (
    <Screen
      isText
      title={formatMessage('faultConfirmationScreen.screenTitle')}
      onGoBack={closeFaultReport}
    >
      <Centre>
        <TickCircle width={38} height={38} color={positive} />
        <Heading role="heading">{formatMessage('faultConfirmationScreen.screenHeading')}</Heading>
      </Centre>
      <BodyText>{formatMessage('faultConfirmationScreen.contact')}</BodyText>
    </Screen>
  );
};

const Centre = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.md,
  marginTop: theme.margins.lg,
}));

const Heading = styled(TitleText)({ textAlign: 'center' });
