import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Routes } from '@/config/routes';
import type { ChangedAlert } from '../alertBodies';
import type { AlertsParameters, EditAlertParameters } from '../alertsParameters';
import { useEditJourneyAlert } from '../useAlertChanges';
import { useSaveFailure } from '../useSaveFailure';

type Screens = EditAlertParameters & Pick<AlertsParameters, typeof Routes.MANAGE_JOURNEY_ALERTS>;

/** The back end adds the stations' names to each alert, and does not take them back. */
const withoutStations = ({
  originStationDetail: _origin,
  destinationStationDetail: _destination,
  ...alert
}: ChangedAlert): ChangedAlert => alert;

/** Saves a step's alert and returns to the summary, or stays if that fails. */
export const useSaveAlert = () => {
  const navigation = useNavigation<NavigationProp<Screens>>();
  const { editJourneyAlert, loading } = useEditJourneyAlert();
  const showFailure = useSaveFailure();
  const signInAgain = useSignInAgain();

  const save = async (alert: ChangedAlert) => {
    try {
      const { disruptionAlertId } = await editJourneyAlert(withoutStations(alert));
      if (!navigation.isFocused()) {
        return;
      }
      if (disruptionAlertId) {
        navigation.navigate(Routes.EDIT_ALERT, { disruptionAlertId }, { pop: true });
      } else {
        navigation.navigate(Routes.MANAGE_JOURNEY_ALERTS, undefined, { pop: true });
      }
    } catch (error) {
      if (!(await signInAgain())) {
        showFailure(error);
      }
    }
  };
  // Each step sends the whole alert, so the next one needs what this one has changed.
  useNoWayBack(loading);
  return { save, loading };
};
