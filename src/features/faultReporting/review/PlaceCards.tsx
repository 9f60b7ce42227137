import { format, isValid, parse } from 'date-fns';
import { separateCharacters } from '@/components/accessibility/separateCharacters';
import { Answer, EditableCard } from '@/components/layout/EditableCard';
import { LabeledValue } from '@/components/layout/LabeledValue';
import { FaultLocation } from '@/config/faultReporting';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FaultReportForm } from '../FaultReportForm';
import { faultLocations } from '../place/faultLocations';
import type { ReportFaultParameters } from '../reportFaultParameters';

export interface ReportCardsProps {
  report: FaultReportForm;
  onEdit: (step: keyof ReportFaultParameters) => void;
}

const NONE = '-';

/** Such as "1st Mar 2024". */
const describeDate = (text: string) => {
  const date = parse(text, 'yyyy-MM-dd', new Date());
  return isValid(date) ? format(date, 'do MMM yyyy') : NONE;
};

/** On which train the fault is, and in which coach. */
export const TrainCards = ({ report, onEdit }: ReportCardsProps) => {
  const formatMessage = useFormatMessage();
  const { departureStation, arrivalStation, coachNumber, destination } = report;
  const time = report.scheduledDepartureTime || NONE;
  const rows = [
    ['origin', departureStation || NONE],
    ['destination', arrivalStation || NONE],
    ['date', describeDate(report.scheduledDepartureDate)],
    ['service', formatMessage('faultReviewScreen.train.serviceDescription', { time, destination })],
  ] as const;
  return (
    <>
      <EditableCard
        title={formatMessage('faultReviewScreen.train.heading')}
        onEdit={() => onEdit(Routes.REPORT_FAULT_JOURNEY)}
      >
        {rows.map(([label, value]) => (
          <LabeledValue
            key={label}
            label={formatMessage(`faultReviewScreen.train.${label}`)}
            value={value}
          />
        ))}
      </EditableCard>
      <EditableCard
        title={formatMessage('faultReviewScreen.coach.heading')}
        onEdit={() => onEdit(Routes.REPORT_FAULT_COACH)}
      >
        {coachNumber ? (
          <Answer accessibilityLabel={separateCharacters(coachNumber)}>{coachNumber}</Answer>
        ) : (
          formatMessage('faultReviewScreen.notSpecified')
        )}
      </EditableCard>
    </>
  );
};

/** Where in a station the fault is. */
export const StationCard = ({ report, onEdit }: ReportCardsProps) => {
  const formatMessage = useFormatMessage();
  const { stationName, location, platformNumber } = report;
  return (
    <EditableCard
      title={formatMessage('faultReviewScreen.station.heading')}
      onEdit={() => onEdit(Routes.REPORT_FAULT_STATION)}
    >
      <LabeledValue label={formatMessage('faultReviewScreen.station.name')} value={stationName} />
      <LabeledValue
        label={formatMessage('faultReviewScreen.station.location')}
        value={location && formatMessage(faultLocations[location].label)}
      />
      {location === FaultLocation.PLATFORM && (
        <LabeledValue
          label={formatMessage('faultReviewScreen.station.platform')}
          value={platformNumber || NONE}
        />
      )}
    </EditableCard>
  );
};
