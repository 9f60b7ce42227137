import { View } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openDialer, phoneNumberText } from '@/services/links';
import { Phone } from '@/theme/icons/contact';
import { CaretRow } from '../CaretRow';
import type { StationInformation } from '../information/StationInformation';
import { Heading, Section } from '../texts';
import { AccessibilityModal } from './AccessibilityModal';
import { AssistanceRows } from './AssistanceRows';
import { useAccessibilityAnswers } from './useAccessibilityAnswers';

interface AccessibilityTabProps {
  accessibility: StationInformation['accessibility'];
}

/** Whom to ask for help, and what the station offers to those who need it. */
export const AccessibilityTab = ({ accessibility }: AccessibilityTabProps) => {
  const answers = useAccessibilityAnswers(accessibility);
  return (
    <Section>
      <HelpLine />
      <View>
        <AssistanceRows />
        {answers.map(({ title, ...answer }, place) => (
          <AccessibilityModal key={title} title={title} {...answer}>
            <CaretRow label={title} isLast={place === answers.length - 1} />
          </AccessibilityModal>
        ))}
      </View>
    </Section>
  );
};

const HelpLine = () => {
  const formatMessage = useFormatMessage();
  const { customerServicePhoneNumber: phoneNumber } = useConfig();
  return phoneNumber ? (
    <>
      <Heading>{formatMessage('stationDetailsScreen.tab.accessibility.heading')}</Heading>
      <CaretButton
        aria-label={formatMessage('stationDetailsScreen.tab.accessibility.phoneNumber', {
          phoneNumber,
        })}
        label={phoneNumberText(phoneNumber)}
        labelFontSize={16}
        icon={<Phone width={24} height={24} />}
        caretIconVisible={false}
        onPress={() => openDialer(phoneNumber)}
      />
      <BodyText>
        {formatMessage('stationDetailsScreen.tab.accessibility.helpLineAvailability')}
      </BodyText>
    </>
  ) : null;
};
