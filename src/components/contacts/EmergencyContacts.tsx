import { Pressable } from 'react-native';
import { separateCharacters } from '@/components/accessibility/separateCharacters';
import { InformationSection, InformationText } from '@/components/layout/InformationSection';
import { ResponsiveImage } from '@/components/layout/ResponsiveImage';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openDialer, openMessageApp, phoneNumberText } from '@/services/links';
import { Phone, Text, TextRelay } from '@/theme/icons/contact';
import { TransportPolice } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { ContactRow } from './ContactRow';

interface EmergencyContactsProps {
  /** Adds a picture that leads to a text message to the transport police. */
  showTransportPoliceCTA?: boolean;
}

export const EmergencyContacts = ({ showTransportPoliceCTA = false }: EmergencyContactsProps) => {
  const formatMessage = useFormatMessage();
  const config = useConfig();
  const { policeTextRelayNumber } = config;
  const transportPolicePhone = phoneNumberText(config.transportPolicePhoneNumber);
  const transportPoliceText = phoneNumberText(config.transportPoliceTextNumber);
  const transportPoliceTextRelay = phoneNumberText(config.transportPoliceTextRelayNumber);
  const policePhone = phoneNumberText(config.policePhoneNumber);
  const spell = (number: string) => ({ phoneNumber: separateCharacters(number) });

  return (
    <Block>
      <InformationText>{formatMessage('emergencyHelplines.instruction')}</InformationText>
      <InformationSection title={formatMessage('emergencyHelplines.transportPolice')}>
        <BodyText>{formatMessage('emergencyHelplines.phone')}</BodyText>
        <ContactRow
          label={transportPolicePhone}
          srLabel={formatMessage(
            'emergencyHelplines.sr.callTransportPolice',
            spell(transportPolicePhone),
          )}
          icon={Phone}
          onPress={() => openDialer(transportPolicePhone)}
        />
        {showTransportPoliceCTA && (
          <>
            <InformationText>
              {formatMessage('emergencyHelplines.reportInstruction')}
            </InformationText>
            {/* Screen readers and keyboards use the row below, which does the same. */}
            <Pressable
              aria-hidden
              focusable={false}
              onPress={() => openMessageApp(transportPoliceText)}
            >
              <ResponsiveImage imageComponent={TransportPolice} />
            </Pressable>
          </>
        )}
        <BodyText>{formatMessage('emergencyHelplines.text')}</BodyText>
        <ContactRow
          label={transportPoliceText}
          srLabel={formatMessage(
            'emergencyHelplines.sr.textTransportPolice',
            spell(transportPoliceText),
          )}
          icon={Text}
          onPress={() => openMessageApp(transportPoliceText)}
        />
        <BodyText>{formatMessage('emergencyHelplines.textRelay')}</BodyText>
        <ContactRow
          label={transportPoliceTextRelay}
          srLabel={formatMessage(
            'emergencyHelplines.sr.callTransportPolice',
            spell(transportPoliceTextRelay),
          )}
          icon={TextRelay}
          onPress={() => openMessageApp(transportPoliceTextRelay)}
        />
      </InformationSection>
      <NonEmergency>
        {formatMessage('emergencyHelplines.nonEmergency', { phoneNumber: policePhone })}
      </NonEmergency>
      <InformationSection title={formatMessage('emergencyHelplines.police')}>
        <BodyText>{formatMessage('emergencyHelplines.phone')}</BodyText>
        <ContactRow
          label={policePhone}
          srLabel={formatMessage('emergencyHelplines.sr.callPolice', spell(policePhone))}
          icon={Phone}
          onPress={() => openDialer(policePhone)}
        />
        <BodyText>{formatMessage('emergencyHelplines.textRelay')}</BodyText>
        <ContactRow
          label={policeTextRelayNumber}
          srLabel={formatMessage('emergencyHelplines.sr.callPolice', spell(policeTextRelayNumber))}
          icon={TextRelay}
          onPress={() => openMessageApp(policeTextRelayNumber)}
        />
      </InformationSection>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.lg }));

const NonEmergency = styled(InformationText)(({ theme }) => ({ marginTop: theme.margins.lg }));
