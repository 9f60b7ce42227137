import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { DaysOfWeek } from '@/config/dates';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { getPreference } from '../alertChannels';
import { AlertDays } from '../form/AlertDays';
import { AlertFormScreen } from '../form/AlertFormScreen';
import { useJourneyAlerts } from '../useAlerts';
import type { CreateAlertParameters } from './createAlertParameters';
import { createJourneyAlertForm } from './JourneyAlertForm';

type DaysProps = NativeStackScreenProps<CreateAlertParameters, typeof Routes.CREATE_ALERT_DAYS>;

/** The first question: other days have other trains, so an answer begins the journey anew. */
export const Days = ({ navigation, route: { params } }: DaysProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { alerts = [] } = useJourneyAlerts(customerId);
  const [daysOfWeek, setDaysOfWeek] = useState<readonly DaysOfWeek[]>([]);
  const isEditMode = params?.mode === 'edit-create';

  const goOn = () => {
    const form =
      params?.journeyAlertForm ??
      createJourneyAlertForm(customerId, { isReturnForm: params?.isReturnForm });
    navigation.navigate(
      Routes.CREATE_ALERT_JOURNEY,
      {
        ...params,
        journeyAlertForm: {
          ...form,
          daysOfWeek,
          preference: form.preference ?? getPreference(alerts[0]),
          alertForever: !form.alertTo,
          journeys: [],
          departureTime: undefined,
          departureDate: undefined,
          origin: undefined,
          destination: undefined,
          originStation: undefined,
          destinationStation: undefined,
        },
      },
      { pop: true },
    );
  };

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.daysScreen.screenTitle')}
      heading={formatMessage('createAlert.daysScreen.screenHeading')}
      step={1 / 6}
      isEditMode={isEditMode}
      buttonA11yLabel={
        isEditMode ? formatMessage('createAlert.daysScreen.saveButton.label.sr') : undefined
      }
      buttonDisabled={daysOfWeek.length === 0}
      onButtonPress={goOn}
    >
      <AlertDays value={daysOfWeek} onChange={setDaysOfWeek} />
    </AlertFormScreen>
  );
};
