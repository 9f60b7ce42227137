import { EditableCard } from '@/components/layout/EditableCard';
import { LabeledValue } from '@/components/layout/LabeledValue';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ReportCardsProps } from './PlaceCards';

/** Who reports the fault. */
export const ContactCard = ({ report, onEdit }: ReportCardsProps) => {
  const formatMessage = useFormatMessage();
  const { title, firstName, lastName, email, contactNumber } = report.contactDetails;
  const rows = [
    ['title', title],
    ['firstName', firstName],
    ['surname', lastName],
    ['email', email],
    ...(contactNumber ? ([['phone', contactNumber]] as const) : []),
  ] as const;
  return (
    <EditableCard
      title={formatMessage('profileBreakdown.cardTitle')}
      onEdit={() => onEdit(Routes.REPORT_FAULT_CONTACT)}
    >
      {rows.map(([label, value]) => (
        <LabeledValue
          key={label}
          label={formatMessage(`faultReviewScreen.details.${label}`)}
          value={value}
        />
      ))}
    </EditableCard>
  );
};
