import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPreference } from '../alertChannels';
import { AlertFormScreen } from '../form/AlertFormScreen';
import { AlertPreference } from '../form/AlertPreference';
import type { CreateAlertParameters } from './createAlertParameters';

type PreferenceProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_PREFERENCE
>;

/** By which channels the alert comes. */
export const Preference = ({ navigation, route: { params } }: PreferenceProps) => {
  const formatMessage = useFormatMessage();
  const [preference, setPreference] = useState(getPreference(params.notificationPreference));
  const isEditMode = params.mode === 'edit-create';

  const goOn = () =>
    navigation.navigate(
      isEditMode ? Routes.CREATE_ALERT_SUMMARY : Routes.CREATE_ALERT_TYPES,
      { journeyAlertForm: { ...params.journeyAlertForm, preference } },
      { pop: true },
    );

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.preferenceScreen.screenTitle')}
      heading={formatMessage('createAlert.preferenceScreen.screenHeading')}
      step={4 / 6}
      isEditMode={isEditMode}
      buttonA11yLabel={
        isEditMode ? formatMessage('createAlert.preferenceScreen.saveButton.label.sr') : undefined
      }
      buttonDisabled={!preference}
      onButtonPress={goOn}
    >
      <AlertPreference value={preference} onChange={setPreference} />
    </AlertFormScreen>
  );
};
