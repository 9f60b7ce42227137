import { Answer, EditableCard } from '@/components/layout/EditableCard';
import { LabeledValue } from '@/components/layout/LabeledValue';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { ContactAnswers } from './ContactAnswers';

interface ProfileBreakdownProps {
  profile?: AccessibilityProfile | null;
  /** A card without its action has no Edit button. */
  onEditDetailsPress?: () => void;
  onEditLocationPress?: () => void;
  onEditReasonPress?: () => void;
  onEditContactPress?: () => void;
  showParticipateSurvey?: boolean;
}

/** Who needs help, where and why, card by card. */
export const ProfileBreakdown = ({
  profile,
  onEditDetailsPress,
  onEditLocationPress,
  onEditReasonPress,
  onEditContactPress,
  showParticipateSurvey = false,
}: ProfileBreakdownProps) => {
  const formatMessage = useFormatMessage();
  const { getFormattedAddress } = useAccessibilityProfile();
  const {
    title,
    firstNames,
    surname,
    email,
    contactNumber,
    addressLine1,
    addressLine2,
    town,
    postCode,
    assistanceLocation,
    reasonForAssistance = [],
  } = profile ?? {};
  return (
    <>
      <EditableCard title={formatMessage('profileBreakdown.cardTitle')} onEdit={onEditDetailsPress}>
        <LabeledValue label={formatMessage('profileBreakdown.title')} value={title} />
        <LabeledValue label={formatMessage('profileBreakdown.firstName')} value={firstNames} />
        <LabeledValue label={formatMessage('profileBreakdown.surname')} value={surname} />
        {email ? (
          <LabeledValue label={formatMessage('profileBreakdown.email')} value={email} />
        ) : null}
        <LabeledValue label={formatMessage('profileBreakdown.phone')} value={contactNumber} />
        <LabeledValue
          label={formatMessage('profileBreakdown.address')}
          value={getFormattedAddress(addressLine1, addressLine2, town, postCode)}
        />
      </EditableCard>
      <EditableCard
        title={formatMessage('profileBreakdown.whichPoints')}
        onEdit={onEditLocationPress}
      >
        {assistanceLocation && formatMessage(`forms.assistanceLocation.${assistanceLocation}`)}
      </EditableCard>
      <EditableCard title={formatMessage('profileBreakdown.reason')} onEdit={onEditReasonPress}>
        {reasonForAssistance.map((reason) => (
          <Answer key={reason}>{reason}</Answer>
        ))}
      </EditableCard>
      <EditableCard
        title={formatMessage('profileBreakdown.contactPrefernces')}
        onEdit={onEditContactPress}
      >
        <ContactAnswers answers={profile ?? {}} showParticipateSurvey={showParticipateSurvey} />
      </EditableCard>
    </>
  );
};
