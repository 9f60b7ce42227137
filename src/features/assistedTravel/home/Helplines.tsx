import { CaretButton } from '@/components/buttons/CaretButton';
import { InformationSection, InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openDialer, openMessageApp } from '@/services/links';
import { Phone, TextRelay } from '@/theme/icons/contact';
import { useTheme } from '@/theme/ThemeProvider';

/** The numbers of the staff who help passengers at stations. */
export const Helplines = () => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { passengerAssistHelplineNumber: phone, passengerAssistHelplineTextRelay: textRelay } =
    useConfig();
  const look = { width: 24, height: 24, color: icon.primary };
  return (
    <Screen title={formatMessage('helplinesScreen.screenTitle')}>
      <InformationText>{formatMessage('helplinesScreen.instruction')}</InformationText>
      <CaretButton label={phone} icon={<Phone {...look} />} onPress={() => openDialer(phone)} />
      <InformationSection title={formatMessage('helplinesScreen.textRelayHeading')}>
        <CaretButton
          label={textRelay}
          icon={<TextRelay {...look} />}
          onPress={() => openMessageApp(textRelay)}
        />
      </InformationSection>
      <InformationText>{formatMessage('helplinesScreen.linesAvailability')}</InformationText>
    </Screen>
  );
};
