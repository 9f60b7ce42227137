import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { APIErrorMessage } from '@/config/apiErrors';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { getChannels, getPreference } from '../alertChannels';
import type { AlertsParameters } from '../alertsParameters';
import { AlertFormScreen } from '../form/AlertFormScreen';
import { AlertPreference } from '../form/AlertPreference';
import { putNotificationPreference } from '../requests';

type GlobalPreferenceProps = NativeStackScreenProps<
  AlertsParameters,
  typeof Routes.CREATE_NOTOFICATION_PREFERENCE
>;

/** By which channels alerts come unless one has its own. */
export const GlobalPreference = ({ navigation, route: { params } }: GlobalPreferenceProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const { customerId } = useSession();
  const [preference, setPreference] = useState(getPreference(params.notificationPreference));
  const [isSaving, setIsSaving] = useState(false);

  const save = async () => {
    if (!customerId) {
      showFailure(APIErrorMessage.UNKNOWN);
      return;
    }
    setIsSaving(true);
    try {
      await putNotificationPreference(customerId, getChannels(preference));
      if (navigation.isFocused()) {
        navigation.goBack();
      }
    } catch {
      showFailure(APIErrorMessage.UNKNOWN);
    }
    setIsSaving(false);
  };

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.preferenceScreen.screenTitle')}
      heading={formatMessage('createAlert.preferenceScreen.screenHeading')}
      header={
        <NavigationHeader
          title={formatMessage('journeyAlerts.editPreferences.title')}
          titleSRLabel={formatMessage('journeyAlerts.editPreferences.title.sr')}
          onGoBackPressed={navigation.goBack}
        />
      }
      isEditMode
      buttonDisabled={!preference}
      buttonLoading={isSaving}
      onButtonPress={save}
    >
      <AlertPreference value={preference} onChange={setPreference} />
    </AlertFormScreen>
  );
};
