import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getDayKind } from '../alertDays';
import { isForOneDate } from '../alertDuration';
import type { EditAlertParameters } from '../alertsParameters';
import { AlertDays } from '../form/AlertDays';
import { EditStep } from './EditStep';
import { useSaveAlert } from './useSaveAlert';

type EditDaysProps = NativeStackScreenProps<EditAlertParameters, typeof Routes.EDIT_ALERT_DAYS>;

/** On which days the alert runs. Another kind of day has other trains, which the next step asks for. */
export const EditDays = ({ navigation, route: { params } }: EditDaysProps) => {
  const formatMessage = useFormatMessage();
  const { save, loading } = useSaveAlert();
  const { journeyAlert } = params;
  const [firstDay] = journeyAlert.daysOfWeek ?? [];
  const [daysOfWeek, setDaysOfWeek] = useState(journeyAlert.daysOfWeek ?? []);

  const goOn = () => {
    if (firstDay && getDayKind(firstDay) === getDayKind(daysOfWeek[0])) {
      save({ ...journeyAlert, daysOfWeek });
      return;
    }
    const unlimited = { alertForever: true, alertFrom: null, alertTo: null };
    navigation.navigate(Routes.EDIT_ALERT_JOURNEY, {
      journeyAlert: {
        ...journeyAlert,
        // An alert for one date begins to run every week.
        ...(isForOneDate(journeyAlert) && unlimited),
        daysOfWeek,
      },
    });
  };
  return (
    <EditStep
      title={formatMessage('createAlert.daysScreen.screenTitle')}
      heading={formatMessage('createAlert.daysScreen.screenHeading')}
      isSaving={loading}
      isIncomplete={daysOfWeek.length === 0}
      onSave={goOn}
    >
      <AlertDays value={daysOfWeek} onChange={setDaysOfWeek} />
    </EditStep>
  );
};
