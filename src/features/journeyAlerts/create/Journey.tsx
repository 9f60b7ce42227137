import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPreference } from '../alertChannels';
import { getDayKind, getDayOfWeek, getSearchDate } from '../alertDays';
import { closeAlertForm } from '../openAlerts';
import { getEarliestClock } from '../trains/journeyTimes';
import { TrainFields } from '../trains/TrainFields';
import { TrainList } from '../trains/TrainList';
import { useTrainChoice } from '../trains/useTrainChoice';
import { type CreateAlertParameters, createAlertFlow } from './createAlertParameters';
import { useChannelsOfAll } from './useChannelsOfAll';

type JourneyProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_JOURNEY
>;

/** Which trains the alert watches. */
export const Journey = (props: JourneyProps) => {
  const formatMessage = useFormatMessage();
  const { draft: form, isEdit, goOn } = useFormDraft(props, createAlertFlow);
  const { departingStation, arrivalStation, date, time } = props.route.params;
  const notificationPreference = useChannelsOfAll(props.route.params);
  const [firstDay] = form.daysOfWeek ?? [];
  const isDateOfKind = date && getDayKind(getDayOfWeek(date)) === getDayKind(firstDay);
  const choice = useTrainChoice({
    origin: departingStation,
    destination: arrivalStation,
    date: isDateOfKind ? date : getSearchDate(firstDay),
    time,
    isTimeOfTrain: true,
    getDate: () => getSearchDate(firstDay),
  });

  const proceed = () => {
    const [journey] = choice.selected;
    const globalPreference = getPreference(notificationPreference);
    goOn(globalPreference ? Routes.CREATE_ALERT_TYPES : Routes.CREATE_ALERT_PREFERENCE, {
      journeys: choice.selected,
      departureTime: getEarliestClock(choice.selected),
      departureDate: choice.date,
      origin: journey?.origin.station?.crs,
      destination: journey?.destination.station?.crs,
      originStation: choice.from,
      destinationStation: choice.to,
      preference: globalPreference ?? form.preference,
    });
  };

  return (
    <FormStep
      title={formatMessage('createAlert.journeyScreen.screenTitle')}
      progress={2 / 6}
      onClose={closeAlertForm}
      isEdit={isEdit}
      buttonLabel={
        isEdit ? formatMessage('createAlert.journeyScreen.saveButton.label.sr') : undefined
      }
      isIncomplete={choice.selected.length === 0}
      onNext={proceed}
    >
      <TrainFields choice={choice} />
      <TrainList choice={choice} />
    </FormStep>
  );
};
