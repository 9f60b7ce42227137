import { toCustomerTitle } from '@/components/forms/person/TitleField';
import { EditableCard } from '@/components/layout/EditableCard';
import { LabeledValue } from '@/components/layout/LabeledValue';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedAddress, type SchemeCustomerDetails } from './SchemeCustomerDetails';

interface ProfileOverviewProps {
  profile: SchemeCustomerDetails;
  onEditDetailsPress: () => void;
}

/** Who applies, before the application is sent. */
export const ProfileOverview = ({ profile, onEditDetailsPress }: ProfileOverviewProps) => {
  const formatMessage = useFormatMessage();
  const { addressLine1, addressLine2, town, postCode, jamCardType } = profile;
  const rows = [
    ['disabilityCardSchemesScreen.customerDetails.title', toCustomerTitle(profile.title)],
    ['disabilityCardSchemesScreen.customerDetails.firstName', profile.firstNames],
    ['disabilityCardSchemesScreen.customerDetails.surname', profile.surname],
    ['disabilityCardSchemesScreen.customerDetails.email', profile.email],
    ['disabilityCardSchemesScreen.customerDetails.phoneNumber', profile.contactNumber],
    [
      'disabilityCardSchemesScreen.customerDetails.address',
      getFormattedAddress(addressLine1, addressLine2, town, postCode),
    ],
    ...(jamCardType
      ? ([
          [
            'jamCardScreen.customerDetails.jamCardType',
            formatMessage(asMessageId(`jamCardType.${jamCardType}`)),
          ],
        ] as const)
      : []),
  ] as const;

  return (
    <EditableCard
      title={formatMessage('disabilityCardSchemesScreen.confirmation.yourDetails')}
      onEdit={onEditDetailsPress}
    >
      {rows.map(([label, value = '']) => (
        <LabeledValue key={label} label={`${formatMessage(label)}:`} value={value} />
      ))}
    </EditableCard>
  );
};
