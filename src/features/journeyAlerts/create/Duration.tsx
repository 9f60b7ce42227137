import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { JourneyAlertDuration } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { limitAlert } from '../alertDuration';
import { AlertDuration } from '../form/AlertDuration';
import { closeAlertForm } from '../openAlerts';
import { type CreateAlertParameters, createAlertFlow } from './createAlertParameters';

const { CUSTOM, SINGLE_JOURNEY } = JourneyAlertDuration;

type DurationProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_DURATION
>;

/** How long the alert runs. */
export const Duration = (props: DurationProps) => {
  const formatMessage = useFormatMessage();
  const { draft: form, isEdit, goOn, goToFollowUp } = useFormDraft(props, createAlertFlow);
  const [duration, setDuration] = useState(form.duration);
  const [endDate, setEndDate] = useState(
    form.duration === CUSTOM ? (form.alertTo ?? undefined) : undefined,
  );
  const isSingle = duration === SINGLE_JOURNEY;

  const proceed = () => {
    if (!duration) {
      return;
    }
    const limits = limitAlert(form, duration, duration !== form.duration, endDate);
    if (isSingle) {
      goOn(Routes.CREATE_ALERT_PREFERENCE, { ...limits, duration });
    } else {
      goToFollowUp(Routes.CREATE_ALERT_DAYS, { ...limits, duration });
    }
  };

  return (
    <FormStep
      title={formatMessage('createAlert.durationScreen.screenTitle')}
      heading={formatMessage('createAlert.durationScreen.screenHeading')}
      progress={3 / 6}
      onClose={closeAlertForm}
      isEdit={isEdit && isSingle}
      isIncomplete={!duration || (duration === CUSTOM && !endDate)}
      onNext={proceed}
    >
      <AlertDuration
        duration={duration}
        onDurationChange={setDuration}
        customEndDate={endDate}
        onCustomEndDateChange={setEndDate}
      />
    </FormStep>
  );
};
