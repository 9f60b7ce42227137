import { EditableCard } from '@/components/layout/EditableCard';
import { LabeledValue } from '@/components/layout/LabeledValue';
import type { DaysOfWeek } from '@/config/dates';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getDaysMessage } from '../alertDays';
import { TimeChips } from '../trains/TimeChips';

interface AlertSummaryProps {
  originStationName?: string;
  destinationStationName?: string;
  /** "HH:mm" */
  journeyTimes: readonly string[];
  daysOfWeek?: readonly DaysOfWeek[];
  disruptionsOnly?: boolean;
  /** The text for the channels, if the customer chooses them for this alert. */
  preference?: string;
  onEditJourney: () => void;
  onEditDays: () => void;
  onEditPreference?: () => void;
  onEditType: () => void;
}

/** What an alert is set to, card by card. */
export const AlertSummary = ({
  originStationName,
  destinationStationName,
  journeyTimes,
  daysOfWeek,
  disruptionsOnly = false,
  preference,
  onEditJourney,
  onEditDays,
  onEditPreference,
  onEditType,
}: AlertSummaryProps) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <EditableCard
        title={formatMessage('createAlert.summary.journey.title')}
        onEdit={onEditJourney}
      >
        <LabeledValue
          label={formatMessage('createAlert.summary.journey.from')}
          value={originStationName}
        />
        <LabeledValue
          label={formatMessage('createAlert.summary.journey.to')}
          value={destinationStationName}
        />
        <LabeledValue
          label={formatMessage('createAlert.summary.journey.trains')}
          value={<TimeChips times={journeyTimes} />}
        />
      </EditableCard>
      <EditableCard title={formatMessage('createAlert.summary.days.title')} onEdit={onEditDays}>
        {getDaysMessage(formatMessage, daysOfWeek)}
      </EditableCard>
      {onEditPreference && (
        <EditableCard
          title={formatMessage('createAlert.summary.preference.title')}
          onEdit={onEditPreference}
        >
          {preference}
        </EditableCard>
      )}
      <EditableCard title={formatMessage('createAlert.summary.type.title')} onEdit={onEditType}>
        {formatMessage(
          `createAlert.summary.type.${disruptionsOnly ? 'ddmOnly' : 'ddmAndFacilities'}`,
        )}
      </EditableCard>
    </>
  );
};
