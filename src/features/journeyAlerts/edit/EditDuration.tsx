import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { JourneyAlertDuration } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getDuration, limitAlert } from '../alertDuration';
import type { EditAlertParameters } from '../alertsParameters';
import { AlertDuration } from '../form/AlertDuration';
import { EditStep } from './EditStep';
import { useSaveAlert } from './useSaveAlert';

const { CUSTOM, SINGLE_JOURNEY } = JourneyAlertDuration;

type EditDurationProps = NativeStackScreenProps<
  EditAlertParameters,
  typeof Routes.EDIT_ALERT_DURATION
>;

/** How long the alert runs. */
export const EditDuration = ({ navigation, route: { params } }: EditDurationProps) => {
  const formatMessage = useFormatMessage();
  const { save, loading } = useSaveAlert();
  const { journeyAlert } = params;
  const current = getDuration(journeyAlert);
  const currentEnd = current === CUSTOM ? (journeyAlert.alertTo ?? undefined) : undefined;
  const [duration, setDuration] = useState<JourneyAlertDuration | undefined>(current);
  const [endDate, setEndDate] = useState(currentEnd);
  const isChanged = duration === CUSTOM ? endDate !== currentEnd : duration !== current;

  const goOn = () => {
    if (!duration) {
      return;
    }
    const limits = limitAlert(journeyAlert, duration, duration !== current, endDate);
    const changed = { ...journeyAlert, ...limits };
    if (duration === SINGLE_JOURNEY) {
      save(changed);
    } else {
      navigation.navigate(Routes.EDIT_ALERT_DAYS, { journeyAlert: changed });
    }
  };
  return (
    <EditStep
      title={formatMessage('createAlert.durationScreen.screenTitle')}
      heading={formatMessage('createAlert.durationScreen.screenHeading')}
      isSaving={loading}
      isIncomplete={!isChanged}
      onSave={goOn}
    >
      <AlertDuration
        duration={duration}
        onDurationChange={setDuration}
        customEndDate={endDate}
        onCustomEndDateChange={setEndDate}
      />
    </EditStep>
  );
};
