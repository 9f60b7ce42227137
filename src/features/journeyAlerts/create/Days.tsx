import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import type { DaysOfWeek } from '@/config/dates';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { getPreference } from '../alertChannels';
import { AlertDays } from '../form/AlertDays';
import { closeAlertForm } from '../openAlerts';
import { useJourneyAlerts } from '../useAlerts';
import { type CreateAlertParameters, createAlertFlow } from './createAlertParameters';
import { createJourneyAlertForm } from './JourneyAlertForm';

type DaysProps = NativeStackScreenProps<CreateAlertParameters, typeof Routes.CREATE_ALERT_DAYS>;

/** The first question: other days have other trains, so an answer begins the journey anew. */
export const Days = (props: DaysProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { alerts = [] } = useJourneyAlerts(customerId);
  const [daysOfWeek, setDaysOfWeek] = useState<readonly DaysOfWeek[]>([]);
  const { draft, isEdit, goToFollowUp } = useFormDraft(props, createAlertFlow);

  const proceed = () => {
    const { isReturnForm, departingStation, arrivalStation, date, time } = props.route.params ?? {};
    const form = draft ?? createJourneyAlertForm(customerId, { isReturnForm });
    const answers = {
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
    };
    const preset = { departingStation, arrivalStation, date, time };
    goToFollowUp(Routes.CREATE_ALERT_JOURNEY, answers, preset);
  };

  return (
    <FormStep
      title={formatMessage('createAlert.daysScreen.screenTitle')}
      heading={formatMessage('createAlert.daysScreen.screenHeading')}
      progress={1 / 6}
      onClose={closeAlertForm}
      isEdit={isEdit}
      buttonLabel={isEdit ? formatMessage('createAlert.daysScreen.saveButton.label.sr') : undefined}
      isIncomplete={daysOfWeek.length === 0}
      onNext={proceed}
    >
      <AlertDays value={daysOfWeek} onChange={setDaysOfWeek} />
    </FormStep>
  );
};
