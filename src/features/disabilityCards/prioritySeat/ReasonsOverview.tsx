import { format } from 'date-fns';
import { Answer, EditableCard } from '@/components/layout/EditableCard';
import { PrioritySeatCardReasons } from '@/config/disabilityCards';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getReasonDetails, type PrioritySeatApplication } from './PrioritySeatApplication';
import { reasonTexts } from './reasonTexts';

const dates = [
  ['dateOfRecovery', 'medicalTemporary', Routes.PRIORITY_SEAT_MEDICAL_TEMPORARY],
  ['birthDate', 'overAge', Routes.PRIORITY_SEAT_OVER_AGE],
  ['dueDate', 'pregnancy', Routes.PRIORITY_SEAT_PREGNANCY],
  ['infantBirthDate', 'infant', Routes.PRIORITY_SEAT_TRAVELLING_WITH_INFANT],
] as const;

type ReasonStep =
  | typeof Routes.PRIORITY_SEAT_REASONS
  | typeof Routes.PRIORITY_SEAT_MEDICAL_CONDITION
  | (typeof dates)[number][2];

interface ReasonsOverviewProps {
  profile: PrioritySeatApplication;
  onEdit: (step: ReasonStep) => void;
}

/** Why the customer applies, and what belongs to each reason. */
export const ReasonsOverview = ({ profile, onEdit }: ReasonsOverviewProps) => {
  const formatMessage = useFormatMessage();
  const { medicalCondition, ...details } = getReasonDetails(profile);
  return (
    <>
      <EditableCard
        title={formatMessage('prioritySeatCardScreen.reasons.heading')}
        onEdit={() => onEdit(Routes.PRIORITY_SEAT_REASONS)}
      >
        {Object.values(PrioritySeatCardReasons)
          .filter((reason) => profile.reasons?.includes(reason))
          .map((reason) => (
            <Answer key={reason}>{formatMessage(reasonTexts[reason].label)}</Answer>
          ))}
      </EditableCard>
      {medicalCondition && (
        <EditableCard
          title={formatMessage('prioritySeatCardScreen.medialCondition.heading')}
          onEdit={() => onEdit(Routes.PRIORITY_SEAT_MEDICAL_CONDITION)}
        >
          {formatMessage(`prioritySeatCardScreen.medialCondition.${medicalCondition}`)}
        </EditableCard>
      )}
      {dates.map(([field, texts, step]) => {
        const date = details[field];
        return (
          date && (
            <EditableCard
              key={field}
              title={formatMessage(`prioritySeatCardScreen.${texts}.label`)}
              onEdit={() => onEdit(step)}
            >
              {format(date, 'dd/MM/yyyy')}
            </EditableCard>
          )
        );
      })}
    </>
  );
};
