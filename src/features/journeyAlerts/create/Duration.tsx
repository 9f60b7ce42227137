import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { JourneyAlertDuration } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { limitAlert } from '../alertDuration';
import { AlertDuration } from '../form/AlertDuration';
import { AlertFormScreen } from '../form/AlertFormScreen';
import type { CreateAlertParameters } from './createAlertParameters';

const { CUSTOM, SINGLE_JOURNEY } = JourneyAlertDuration;

type DurationProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_DURATION
>;

/** How long the alert runs. */
export const Duration = ({ navigation, route: { params } }: DurationProps) => {
  const formatMessage = useFormatMessage();
  const { journeyAlertForm: form } = params;
  const [duration, setDuration] = useState(form.duration);
  const [endDate, setEndDate] = useState(
    form.duration === CUSTOM ? (form.alertTo ?? undefined) : undefined,
  );
  const isSingle = duration === SINGLE_JOURNEY;
  const isEditMode = params.mode === 'edit-create';

  const goOn = () => {
    if (!duration) {
      return;
    }
    const limits = limitAlert(form, duration, duration !== form.duration, endDate);
    const afterSingle = isEditMode ? Routes.CREATE_ALERT_SUMMARY : Routes.CREATE_ALERT_PREFERENCE;
    navigation.navigate(
      isSingle ? afterSingle : Routes.CREATE_ALERT_DAYS,
      {
        mode: isEditMode && !isSingle ? 'edit-create' : 'create',
        journeyAlertForm: { ...form, ...limits, duration },
      },
      { pop: true },
    );
  };

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.durationScreen.screenTitle')}
      heading={formatMessage('createAlert.durationScreen.screenHeading')}
      step={3 / 6}
      isEditMode={isEditMode && isSingle}
      buttonDisabled={!duration || (duration === CUSTOM && !endDate)}
      onButtonPress={goOn}
    >
      <AlertDuration
        duration={duration}
        onDurationChange={setDuration}
        customEndDate={endDate}
        onCustomEndDateChange={setEndDate}
      />
    </AlertFormScreen>
  );
};
