import { format } from 'date-fns';
import { useState } from 'react';
import { FormTimePicker } from '@/components/forms/FormTimePicker';
import { StationPicker } from '@/components/stations/StationPicker';
import { BannerComponent } from '@/components/status/BannerComponent';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { SecondaryText } from '@/components/text/presets';
import { PASSENGER_ASSIST_MIN_HOURS_AHEAD } from '@/config/assistedTravel';
import { BannerState } from '@/config/home';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getLondonDateTime } from '@/model/live/railTime';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { EarlyJourneyError } from '../checkout/EarlyJourneyError';
import { ServiceChoices } from './ServiceChoices';
import { type JourneyStart, useJourneyFields } from './useJourneyFields';
import { usePassengerAssistServices } from './usePassengerAssistServices';

interface JourneyFormProps {
  onJourneySelected: (service: FoundJourney) => void;
  /** Called when the stations or the time change: the train chosen before no longer counts. */
  onJourneyCleared?: () => void;
  /** Read once, when the form opens. */
  initialState?: JourneyStart;
  /** Whether to say which part of the journey the help covers. */
  bookingInformation?: boolean;
}

/** The warning that the time is early says enough, unless it has passed. */
const explainNoServices = (hoursAhead: number): MessageId | undefined => {
  if (hoursAhead < 0) {
    return 'assistedTravel.trainsLeft';
  }
  return hoursAhead < PASSENGER_ASSIST_MIN_HOURS_AHEAD
    ? undefined
    : 'journeyForm.noServicesThisDay';
};

/** Asks for the train on which help is needed; its day is known. */
export const JourneyForm = ({
  onJourneySelected,
  onJourneyCleared,
  initialState = {},
  bookingInformation = true,
}: JourneyFormProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  const [selected, setSelected] = useState<FoundJourney>();
  const fields = useJourneyFields(initialState, () => {
    setSelected(undefined);
    onJourneyCleared?.();
  });
  const { from, to, date, time, areStationsSame } = fields;
  const search = usePassengerAssistServices({
    origin: areStationsSame ? undefined : from?.nlc,
    destination: to?.nlc,
    date,
    time,
  });
  const start = date && time ? new ServiceTime(`${date}T${time}:00`) : undefined;
  const hoursAhead = start?.diff(ServiceTime.now(), 'hours').hours ?? Number.POSITIVE_INFINITY;
  if (fields.isInitialising) {
    return <LoadingIndicator />;
  }

  const frame = areStationsSame ? { borderColor: text.negative } : undefined;
  const describe = (searchText: MessageId, name = '') =>
    [name, formatMessage(searchText)].filter(Boolean).join('. ');
  const timeLabel = formatMessage('journeyForm.departure.time');
  return (
    <Fields>
      <StationPicker
        label={formatMessage('journeyForm.departingStation.label')}
        searchButtonSRLabel={describe('stationPicker.search.departure.sr', from?.name)}
        value={from?.name}
        inputStyle={frame}
        style={styles.field}
        onSelectStation={fields.chooseFrom}
      />
      <StationPicker
        label={formatMessage('journeyForm.arrivalStation.label')}
        searchButtonSRLabel={describe('stationPicker.search.arrival.sr', to?.name)}
        value={to?.name}
        inputStyle={frame}
        style={styles.field}
        onSelectStation={fields.chooseTo}
      />
      {areStationsSame && (
        <BannerComponent
          state={BannerState.ATTENTION}
          title={formatMessage('journeyForm.stationsError')}
          withoutMarginBottom
        />
      )}
      {bookingInformation && (
        <>
          <BannerComponent
            state={BannerState.WARNING}
            title={formatMessage('journeyPlaner.passengerAssistAttention')}
            withoutMarginBottom
          />
          <SecondaryText>{formatMessage('journeyForm.anotherTrainCompany')}</SecondaryText>
        </>
      )}
      <FormTimePicker
        required
        label={timeLabel}
        datePickerTitle={timeLabel}
        value={date && time ? getLondonDateTime(`${date}T${time}:00`) : undefined}
        onConfirm={(picked) => fields.chooseTime(format(picked, 'HH:mm'))}
      />
      <EarlyJourneyError showEarlyJourneyError={hoursAhead < PASSENGER_ASSIST_MIN_HOURS_AHEAD} />
      {!areStationsSame && (
        <ServiceChoices
          search={search}
          emptyText={explainNoServices(hoursAhead)}
          selected={selected}
          onSelect={(service) => {
            setSelected(service);
            onJourneySelected(service);
          }}
        />
      )}
    </Fields>
  );
};

const styles = { field: { marginBottom: 0 } };

const Fields = styled.View(({ theme }) => ({ gap: theme.margins.md }));
