import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getSearchDate } from '../alertDays';
import { isForOneDate } from '../alertDuration';
import type { EditAlertParameters } from '../alertsParameters';
import { getClock, getEarliestClock } from '../trains/journeyTimes';
import { TrainFields } from '../trains/TrainFields';
import { TrainList } from '../trains/TrainList';
import { useTrainChoice } from '../trains/useTrainChoice';
import { EditStep } from './EditStep';
import { useSaveAlert } from './useSaveAlert';

type EditJourneyProps = NativeStackScreenProps<
  EditAlertParameters,
  typeof Routes.EDIT_ALERT_JOURNEY
>;

/** Which trains the alert watches; it begins without any. */
export const EditJourney = ({ route: { params } }: EditJourneyProps) => {
  const formatMessage = useFormatMessage();
  const { save, loading } = useSaveAlert();
  const { journeyAlert } = params;
  const { alertForever, alertTo, daysOfWeek = [], legs = [] } = journeyAlert;
  const ownDate = isForOneDate(journeyAlert) ? journeyAlert.alertFrom : undefined;
  const getDate = () => ownDate ?? getSearchDate(daysOfWeek[0]);
  const choice = useTrainChoice({
    origin: journeyAlert.originStationDetail,
    destination: journeyAlert.destinationStationDetail,
    date: getDate(),
    time: legs[0] && getClock(legs[0].departureTime),
    getDate,
    isForOneDate: Boolean(ownDate),
  });

  const saveTrains = () => {
    const [journey] = choice.selected;
    save({
      ...journeyAlert,
      journeys: choice.selected,
      legs: undefined,
      alertTo: alertForever ? null : alertTo,
      departureDate: choice.date,
      departureTime: getEarliestClock(choice.selected),
      origin: journey?.origin.station?.crs,
      destination: journey?.destination.station?.crs,
    });
  };
  return (
    <EditStep
      title={formatMessage('createAlert.journeyScreen.screenTitle')}
      isSaving={loading}
      isIncomplete={choice.selected.length === 0}
      onSave={saveTrains}
    >
      <TrainFields choice={choice} />
      <TrainList choice={choice} isEarlierHidden />
    </EditStep>
  );
};
