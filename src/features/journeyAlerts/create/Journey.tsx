import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPreference } from '../alertChannels';
import { getDayKind, getDayOfWeek, getSearchDate } from '../alertDays';
import { AlertFormScreen } from '../form/AlertFormScreen';
import { getEarliestClock } from '../trains/journeyTimes';
import { TrainFields } from '../trains/TrainFields';
import { TrainList } from '../trains/TrainList';
import { useTrainChoice } from '../trains/useTrainChoice';
import type { CreateAlertParameters } from './createAlertParameters';

type JourneyProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_JOURNEY
>;

/** Which trains the alert watches. */
export const Journey = ({ navigation, route: { params } }: JourneyProps) => {
  const formatMessage = useFormatMessage();
  const { journeyAlertForm: form, notificationPreference, date } = params;
  const [firstDay] = form.daysOfWeek ?? [];
  const isDateOfKind = date && getDayKind(getDayOfWeek(date)) === getDayKind(firstDay);
  const choice = useTrainChoice({
    origin: params.departingStation,
    destination: params.arrivalStation,
    date: isDateOfKind ? date : getSearchDate(firstDay),
    time: params.time,
    isTimeOfTrain: true,
    getDate: () => getSearchDate(firstDay),
  });
  const isEditMode = params.mode === 'edit-create';

  const goOn = () => {
    const [journey] = choice.selected;
    const globalPreference = getPreference(notificationPreference);
    const afterwards = globalPreference
      ? Routes.CREATE_ALERT_TYPES
      : Routes.CREATE_ALERT_PREFERENCE;
    navigation.navigate(
      isEditMode ? Routes.CREATE_ALERT_SUMMARY : afterwards,
      {
        notificationPreference,
        journeyAlertForm: {
          ...form,
          journeys: choice.selected,
          departureTime: getEarliestClock(choice.selected),
          departureDate: choice.date,
          origin: journey?.origin.station?.crs,
          destination: journey?.destination.station?.crs,
          originStation: choice.from,
          destinationStation: choice.to,
          preference: globalPreference ?? form.preference,
        },
      },
      { pop: true },
    );
  };

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.journeyScreen.screenTitle')}
      step={2 / 6}
      isEditMode={isEditMode}
      buttonA11yLabel={
        isEditMode ? formatMessage('createAlert.journeyScreen.saveButton.label.sr') : undefined
      }
      buttonDisabled={choice.selected.length === 0}
      onButtonPress={goOn}
    >
      <TrainFields choice={choice} />
      <TrainList choice={choice} />
    </AlertFormScreen>
  );
};
