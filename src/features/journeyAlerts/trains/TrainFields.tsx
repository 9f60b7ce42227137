import { format } from 'date-fns';
import { View } from 'react-native';
import { FormTimePicker } from '@/components/forms/FormTimePicker';
import { StationPicker } from '@/components/stations/StationPicker';
import { useIsCramped } from '@/components/text/useIsCramped';
import { useConfig } from '@/config/Config';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getLondonDateTime } from '@/model/live/railTime';
import { usePreloadedStations } from '@/services/stations';
import { styled } from '@/theme/styled';
import type { TrainChoice } from './useTrainChoice';

const alertLabels = {
  from: 'createAlert.journeyScreen.departingStation.label',
  to: 'createAlert.journeyScreen.arrivalStation.label',
  time: 'createAlert.journeyScreen.time.label',
} as const;

interface TrainFieldsProps {
  choice: TrainChoice;
  labels?: Readonly<Record<keyof typeof alertLabels, MessageId>>;
}

/** Asks between which stations, and about when, the trains run. */
export const TrainFields = ({ choice, labels = alertLabels }: TrainFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { preloadedStations = [] } = usePreloadedStations(useConfig().alertsStations);
  const offered = preloadedStations.length > 0 && {
    hardcodedStations: preloadedStations,
    previewHardcodedStations: true,
  };
  const { date, time } = choice;
  const timeLabel = formatMessage(labels.time);
  return (
    <View>
      <StationPicker
        {...offered}
        label={formatMessage(labels.from)}
        searchButtonSRLabelKey="stationPicker.search.departure.sr"
        value={choice.from?.name}
        onSelectStation={choice.chooseFrom}
      />
      <StationPicker
        {...offered}
        label={formatMessage(labels.to)}
        searchButtonSRLabelKey="stationPicker.search.arrival.sr"
        value={choice.to?.name}
        onSelectStation={choice.chooseTo}
      />
      <Time $isWide={useIsCramped()}>
        <FormTimePicker
          required
          label={timeLabel}
          datePickerTitle={timeLabel}
          value={date && time ? getLondonDateTime(`${date}T${time}:00`) : undefined}
          onConfirm={(picked) => choice.chooseTime(format(picked, 'HH:mm'))}
        />
      </Time>
    </View>
  );
};

const Time = styled.View<{ $isWide: boolean }>(({ $isWide }) => ({
  width: $isWide ? '100%' : '67%',
}));
