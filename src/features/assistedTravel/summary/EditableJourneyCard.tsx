import type { ReactNode } from 'react';
import { Answer, EditableCard } from '@/components/layout/EditableCard';
import { LabeledValue } from '@/components/layout/LabeledValue';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { UP3Leg } from '../assistanceRecords';
import { formatDate, formatTimeNumber } from '../conversions';

interface EditableJourneyCardProps {
  title: string;
  journey?: readonly UP3Leg[] | null;
  /** Says that there is no return journey. */
  noReturn?: boolean;
  onEdit?: () => void;
  /** Below the train. */
  children?: ReactNode;
}

/** One journey of a booking; nothing without a train. */
export const EditableJourneyCard = ({
  title,
  journey,
  noReturn = false,
  onEdit,
  children,
}: EditableJourneyCardProps) => {
  const formatMessage = useFormatMessage();
  const [first] = journey ?? [];
  const arrival = journey?.at(-1)?.arrival?.name ?? '';
  if (!first) {
    return null;
  }
  const time = [first.departureHour, first.departureMinutes].map(formatTimeNumber).join(':');
  return (
    <EditableCard title={title} onEdit={onEdit}>
      <LabeledValue
        label={formatMessage('editableJourneyCard.from')}
        value={first.departure?.name}
      />
      <LabeledValue label={formatMessage('editableJourneyCard.to')} value={arrival} />
      <LabeledValue
        label={formatMessage('editableJourneyCard.date')}
        value={formatDate(first.departureDate)}
      />
      <LabeledValue
        label={formatMessage('editableJourneyCard.service')}
        value={`${time} ${formatMessage('editableJourneyCard.journeySeparator')} ${arrival}`}
      />
      {children}
      {noReturn && <Answer>{formatMessage('editableJourneyCard.noReturn')}</Answer>}
    </EditableCard>
  );
};
