import { format } from 'date-fns';
import { useFormContext } from 'react-hook-form';
import { z } from 'zod';
import { FormTimePicker } from '@/components/forms/FormTimePicker';
import { fillFields } from '@/components/forms/fillFields';
import { StationPicker } from '@/components/stations/StationPicker';
import { useConfig } from '@/config/Config';
import type { MessageId } from '@/i18n/dictionary';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import { usePreloadedStations } from '@/services/stations';

/* The fields of the forms that ask for a journey. */

const missing: MessageId = 'forms.error.required';
const createRule = <Value,>() =>
  z.custom<Value>((value) => value != null, missing) as z.ZodType<Value, Value | null>;
export const stationRule = createRule<StationRecord>();
export const timeRule = createRule<LondonClockDate>();

const stationLabels = {
  leavingFrom: 'drClaim.journeyManualInput.form.originTitle',
  goingTo: 'drClaim.journeyManualInput.form.departureTitle',
  via: 'drClaim.journeyManualInput.form.via',
} as const;

type StationName = keyof typeof stationLabels;

export const StationField = ({ name }: { name: StationName }) => {
  const formatMessage = useFormatMessage();
  const form = useFormContext<Partial<Record<StationName, StationRecord | null>>>();
  const { error } = form.getFieldState(name, form.formState);
  const { preloadedStations = [] } = usePreloadedStations(useConfig().delayRepayStations);
  const offered = preloadedStations.length > 0 && {
    hardcodedStations: preloadedStations,
    previewHardcodedStations: true,
  };
  const label = stationLabels[name];
  const value = form.watch(name)?.name;
  return (
    <StationPicker
      {...offered}
      label={formatMessage(label)}
      searchButtonSRLabel={[formatMessage(`${label}.sr`), value].filter(Boolean).join(', ')}
      noStationFoundLabelKey="drClaim.stationNotFound"
      value={value}
      style={{ marginBottom: 0 }}
      errorMessage={error?.message && formatMessage(asMessageId(error.message))}
      onSelectStation={(station) => fillFields(form, { [name]: station })}
    />
  );
};

const timeLabels = {
  departingAround: 'drClaim.journeyManualInput.form.departureAround',
  departingTime: 'drClaim.journeyManualInput.form.departureTime',
} as const;

type TimeName = keyof typeof timeLabels;

interface TimeFieldProps {
  name: TimeName;
  onPickerShown?: (isShown: boolean) => void;
}

export const TimeField = ({ name, onPickerShown }: TimeFieldProps) => {
  const formatMessage = useFormatMessage();
  const form = useFormContext<Partial<Record<TimeName, LondonClockDate | null>>>();
  const { error } = form.getFieldState(name, form.formState);
  const label = timeLabels[name];
  const value = form.watch(name);
  return (
    <FormTimePicker
      required
      label={formatMessage(label)}
      accessibilityLabel={[formatMessage(`${label}.sr`), value && format(value, 'HH:mm')]
        .filter(Boolean)
        .join(', ')}
      datePickerTitle={formatMessage('drClaim.journeyManualInput.form.timePicker.title')}
      value={value}
      handlePickerVisibility={onPickerShown}
      errorMessage={error?.message && formatMessage(asMessageId(error.message))}
      onConfirm={(time) => fillFields(form, { [name]: time })}
    />
  );
};
