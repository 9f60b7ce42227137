import { format } from 'date-fns';
import { useFormContext } from 'react-hook-form';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { fillFields } from '@/components/forms/fillFields';
import { StationPicker } from '@/components/stations/StationPicker';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addDaysToDate, getNowDate, toLondonClockDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';

const DATE_FORMAT = 'dd/MM/yyyy';
/** Days after which operators take no claims any more. */
const CLAIM_DAYS = 28;

interface JourneyValues {
  readonly ticketOrigin: string;
  readonly ticketDestination: string;
  readonly ticketIssueDate: string;
  readonly ticketOriginStation?: StationRecord;
  readonly ticketDestinationStation?: StationRecord;
}

const StationField = ({ name }: { name: 'ticketOrigin' | 'ticketDestination' }) => {
  const formatMessage = useFormatMessage();
  const form = useFormContext<JourneyValues>();
  const { error } = form.getFieldState(name, form.formState);
  const label = `drClaim.ticketPaperManualInput.form.${name}Title` as const;
  const value = form.watch(name);
  return (
    <StationPicker
      label={formatMessage(label)}
      searchButtonSRLabel={[formatMessage(`${label}.sr`), value].filter(Boolean).join(', ')}
      noStationFoundLabelKey="drClaim.stationNotFound"
      value={value}
      style={{ marginBottom: 0 }}
      errorMessage={error?.message && formatMessage(asMessageId(error.message))}
      onSelectStation={(station) =>
        fillFields(form, { [name]: station.name, [`${name}Station`]: station })
      }
    />
  );
};

/** Where and when a paper ticket was valid, as fields of a `TicketForm`. */
export const TicketJourneyFields = () => {
  const formatMessage = useFormatMessage();
  const form = useFormContext<JourneyValues>();
  // After a night the wheel would end with yesterday, and enter that for today.
  useRedrawAfterAMinute();
  const now = getNowDate();
  const { error } = form.getFieldState('ticketIssueDate', form.formState);
  const date = form.watch('ticketIssueDate');
  return (
    <>
      <StationField name="ticketOrigin" />
      <StationField name="ticketDestination" />
      <FormDatePicker
        label={formatMessage('drClaim.ticketPaperManualInput.ticketIssueDatetitle')}
        required
        value={date ? toLondonClockDate(new ServiceTime(date, DATE_FORMAT).getTimestamp()) : null}
        minimumDate={addDaysToDate(now, -CLAIM_DAYS)}
        maximumDate={now}
        errorMessage={error?.message && formatMessage(asMessageId(error.message))}
        onConfirm={(picked) => fillFields(form, { ticketIssueDate: format(picked, DATE_FORMAT) })}
      />
    </>
  );
};
