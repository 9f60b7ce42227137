import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { JourneyAlertPreference } from '@/config/journeyAlerts';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getChannels, getPreference } from '../alertChannels';
import type { EditAlertParameters } from '../alertsParameters';
import { AlertPreference } from '../form/AlertPreference';
import { EditStep } from './EditStep';
import { useSaveAlert } from './useSaveAlert';

type EditPreferenceProps = NativeStackScreenProps<
  EditAlertParameters,
  typeof Routes.EDIT_ALERT_PREFERENCE
>;

/** By which channels this alert comes; the others keep theirs. */
export const EditPreference = ({ route: { params } }: EditPreferenceProps) => {
  const formatMessage = useFormatMessage();
  const { save, loading } = useSaveAlert();
  const { journeyAlert } = params;
  const current = getPreference(journeyAlert) ?? JourneyAlertPreference.APP_NOTIFICATIONS_AND_EMAIL;
  const [preference, setPreference] = useState<JourneyAlertPreference>(current);
  return (
    <EditStep
      title={formatMessage('createAlert.preferenceScreen.screenTitle')}
      heading={formatMessage('createAlert.preferenceScreen.screenHeading')}
      isSaving={loading}
      isIncomplete={preference === current}
      onSave={() => save({ ...journeyAlert, ...getChannels(preference) })}
    >
      <AlertPreference value={preference} onChange={setPreference} />
    </EditStep>
  );
};
