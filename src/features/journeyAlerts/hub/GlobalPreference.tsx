import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { APIErrorMessage } from '@/config/apiErrors';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { getChannels, getPreference } from '../alertChannels';
import type { AlertsParameters } from '../alertsParameters';
import { AlertPreference } from '../form/AlertPreference';
import { useSaveChannels } from '../useSaveChannels';

type GlobalPreferenceProps = NativeStackScreenProps<
  AlertsParameters,
  typeof Routes.CREATE_NOTOFICATION_PREFERENCE
>;

/** By which channels alerts come unless one has its own. */
export const GlobalPreference = ({ navigation, route: { params } }: GlobalPreferenceProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const { customerId } = useSession();
  const saveChannels = useSaveChannels();
  const [preference, setPreference] = useState(getPreference(params.notificationPreference));

  const { run: save, isRunning: isSaving } = useTask(
    async () => {
      await saveChannels(customerId, getChannels(preference));
    },
    {
      isStep: true,
      onDone: navigation.goBack,
      onFailed: async () => (await signInAgain()) || showFailure(APIErrorMessage.UNKNOWN),
    },
  );

  return (
    <FormStep
      title={formatMessage('createAlert.preferenceScreen.screenTitle')}
      heading={formatMessage('createAlert.preferenceScreen.screenHeading')}
      header={
        <NavigationHeader
          title={formatMessage('journeyAlerts.editPreferences.title')}
          titleSRLabel={formatMessage('journeyAlerts.editPreferences.title.sr')}
          onGoBackPressed={navigation.goBack}
        />
      }
      isEdit
      isIncomplete={!preference}
      isBusy={isSaving}
      onNext={save}
    >
      <AlertPreference value={preference} onChange={setPreference} />
    </FormStep>
  );
};
