import { format } from 'date-fns';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { FormTimePicker } from '@/components/forms/FormTimePicker';
import { StationPicker } from '@/components/stations/StationPicker';
import { BannerComponent } from '@/components/status/BannerComponent';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { useIsCramped } from '@/components/text/useIsCramped';
import { BannerState } from '@/config/home';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import { styled } from '@/theme/styled';
import { FaultServices } from './FaultServices';
import type { JourneySearch } from './JourneySearch';

const getDeparture = ({ date, time }: JourneySearch) =>
  date && time ? `${format(date, 'yyyy-MM-dd')}T${format(time, 'HH:mm:ss')}` : undefined;

const findError = (fields: JourneySearch): MessageId | undefined => {
  const { from, to } = fields;
  if (from && from.crs === to?.crs) {
    return 'journeyForm.error.sameStations';
  }
  const minute = getDeparture(fields)?.slice(0, 16);
  const isFuture = minute && minute > format(getNowDate(), "yyyy-MM-dd'T'HH:mm");
  return isFuture ? 'journeyForm.error.futureDate' : undefined;
};

interface JourneyFormProps {
  journey: JourneySearch;
  onChange: (journey: JourneySearch) => void;
}

/** Finds the train on which the customer travelled. */
export const JourneyForm = ({ journey, onChange }: JourneyFormProps) => {
  const formatMessage = useFormatMessage();
  useRedrawAfterAMinute();
  const { from, to, date, time, train } = journey;
  const departureDate = getDeparture(journey);
  const error = findError(journey);
  const momentStyle = useIsCramped() ? undefined : styles.half;
  const change = (changes: JourneySearch) => onChange({ ...journey, train: undefined, ...changes });

  return (
    <Fields>
      <StationPicker
        excludeOtherTOCs
        label={formatMessage('journeyForm.departingStation.label')}
        searchButtonSRLabel={describe(formatMessage('stationPicker.search.departure.sr'), from)}
        value={from?.name}
        style={styles.field}
        onSelectStation={(station) => change({ from: station })}
      />
      <StationPicker
        excludeOtherTOCs
        label={formatMessage('journeyForm.arrivalStation.label')}
        searchButtonSRLabel={describe(formatMessage('stationPicker.search.arrival.sr'), to)}
        value={to?.name}
        style={styles.field}
        onSelectStation={(station) => change({ to: station })}
      />
      <Moment>
        <FormDatePicker
          required
          shouldUseCustomAccessibilityLabel
          emptyAccessibilityTextKey="journeyForm.datepicker.placeholder.sr"
          label={formatMessage('journeyForm.departure.date')}
          maximumDate={getNowDate()}
          value={date}
          style={momentStyle}
          onConfirm={(picked) => change({ date: picked })}
        />
        <FormTimePicker
          required
          label={formatMessage('journeyForm.departure.time')}
          datePickerTitle={formatMessage('journeyForm.departure.time')}
          accessibilityLabel={
            time ? undefined : formatMessage('journeyForm.timepicker.placeholder.sr')
          }
          value={time}
          style={momentStyle}
          onConfirm={(picked) => change({ time: picked })}
        />
      </Moment>
      {error ? (
        <BannerComponent state={BannerState.ATTENTION} title={formatMessage(error)} />
      ) : (
        <FaultServices
          query={
            from?.crs && to?.crs && departureDate
              ? { originCRS: from.crs, destinationCRS: to.crs, departureDate }
              : undefined
          }
          selected={train}
          onSelect={(chosen) => change({ train: chosen })}
        />
      )}
    </Fields>
  );
};

const describe = (search: string, station?: StationRecord) =>
  [station?.name, search].filter(Boolean).join('. ');

const styles = {
  field: { marginBottom: 0 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 150, width: 'auto' },
} as const;

const Fields = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Moment = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.md,
}));
