/*
 * Shows the personal details stored with a booking: name, email, phone, address, where and why
 * help is needed, and the contact preferences. The values come from the booking itself, not from
 * the customer's profile; the profile hook only lends its address formatter. The preferred way of
 * contact is marked in its own row.
 */
import type { ComponentType } from 'react';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Envelope, Phone } from '@/theme/icons/contact';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { ContactAnswers } from '../summary/ContactAnswers';

interface ContactProps {
  icon: ComponentType<{ width: number; height: number; color: string }>;
  size: number;
  text?: string;
  isPreferred: boolean;
}

/**
 * A missing text leaves the row standing with its icon, and with the mark if this is the preferred
 * way.
 */
const Contact = ({ icon: Icon, size, text = '', isPreferred }: ContactProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Row>
      <Sign>
        <Icon width={size} height={size} color={useTheme().semantic.icon.secondary} />
      </Sign>
      <Value>
        {text}
        {isPreferred && formatMessage('customerDetails.methodOfContact')}
      </Value>
    </Row>
  );
};

/** Whom the staff will help, and how. */
export const CustomerDetails = ({ booking }: { booking?: AssistedTravelRequest | null }) => {
  const formatMessage = useFormatMessage();
  const { getFormattedAddress } = useAccessibilityProfile();
  // This has to follow the hooks above: React needs the same hooks in the same order at each
  // render, with or without a booking.
  if (!booking) {
    return null;
  }
  const { personalDetails, caseDetails, journeyDetails } = booking;
  const { title, firstName, lastName, addressLine1, addressLine2, town, postCode } =
    personalDetails;
  // The default covers a booking without reasons, so that the map below has an array to work on.
  const { contactMethod, assistanceLocation, reasonForAssistance = [] } = caseDetails;
  // Missing parts of the name are filtered out before joining, so a person without a title gets no
  // leading space. Each reason serves as its own key and must therefore not occur twice in a
  // booking. The push answer is kept with the journey, not with the case, and is added to the
  // other answers here, after the spread so that it wins.
  return (
    <Block>
      <BoldText role="heading">{formatMessage('customerDetails.heading')}</BoldText>
      <BodyText>{[title, firstName, lastName].filter(Boolean).join(' ')}</BodyText>
      <Contact
        icon={Envelope}
        size={14}
        text={personalDetails.email}
        isPreferred={contactMethod === 'email'}
      />
      <Contact
        icon={Phone}
        size={18}
        text={personalDetails.contactNumber}
        isPreferred={contactMethod === 'phone'}
      />
      <BodyText>{getFormattedAddress(addressLine1, addressLine2, town, postCode)}</BodyText>
      <BoldText>{formatMessage('customerDetails.assistancePoints')}</BoldText>
      {assistanceLocation && (
        <BodyText>{formatMessage(`forms.assistanceLocation.${assistanceLocation}`)}</BodyText>
      )}
      <BoldText>{formatMessage('customerDetails.assistanceReason')}</BoldText>
      {reasonForAssistance.map((reason) => (
        <BodyText key={reason}>{reason}</BodyText>
      ))}
      <BoldText>{formatMessage('profileBreakdown.contactPrefernces')}</BoldText>
      <ContactAnswers
        answers={{ ...caseDetails, pushNotify: journeyDetails.pushNotify }}
        showParticipateSurvey
      />
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/** As wide as the larger sign, so that the texts stand below each other. */
const Sign = styled.View({ width: 18, alignItems: 'center' });

/**
 * Takes the rest of the row, so that a long email address wraps beside its icon.
 */
const Value = styled(BodyText)({ flex: 1 });
