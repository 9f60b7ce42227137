import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPreference } from '../alertChannels';
import { AlertPreference } from '../form/AlertPreference';
import { closeAlertForm } from '../openAlerts';
import { type CreateAlertParameters, createAlertFlow } from './createAlertParameters';

type PreferenceProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_PREFERENCE
>;

/** By which channels the alert comes. */
export const Preference = (props: PreferenceProps) => {
  const formatMessage = useFormatMessage();
  const { isEdit, goOn } = useFormDraft(props, createAlertFlow);
  const [preference, setPreference] = useState(
    getPreference(props.route.params.notificationPreference),
  );

  return (
    <FormStep
      title={formatMessage('createAlert.preferenceScreen.screenTitle')}
      heading={formatMessage('createAlert.preferenceScreen.screenHeading')}
      progress={4 / 6}
      onClose={closeAlertForm}
      isEdit={isEdit}
      buttonLabel={
        isEdit ? formatMessage('createAlert.preferenceScreen.saveButton.label.sr') : undefined
      }
      isIncomplete={!preference}
      onNext={() => goOn(Routes.CREATE_ALERT_TYPES, { preference, isPreferenceAsked: true })}
    >
      <AlertPreference value={preference} onChange={setPreference} />
    </FormStep>
  );
};
