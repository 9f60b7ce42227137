import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AlertFormScreen } from '../form/AlertFormScreen';
import { AlertType } from '../form/AlertType';
import type { CreateAlertParameters } from './createAlertParameters';

type TypeProps = NativeStackScreenProps<CreateAlertParameters, typeof Routes.CREATE_ALERT_TYPES>;

/** What the alert tells of. */
export const Type = ({ navigation, route: { params } }: TypeProps) => {
  const formatMessage = useFormatMessage();
  const { journeyAlertForm, notificationPreference } = params;
  const [disruptionsOnly, setDisruptionsOnly] = useState(journeyAlertForm.disruptionsOnly);
  const isEditMode = params.mode === 'edit-create';

  const goOn = () =>
    navigation.navigate(
      Routes.CREATE_ALERT_SUMMARY,
      { journeyAlertForm: { ...journeyAlertForm, disruptionsOnly }, notificationPreference },
      { pop: true },
    );

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.typeScreen.screenTitle')}
      heading={formatMessage('createAlert.typeScreen.screenHeading')}
      step={5 / 6}
      isEditMode={isEditMode}
      buttonA11yLabel={
        isEditMode ? formatMessage('createAlert.typeScreen.saveButton.label.sr') : undefined
      }
      buttonDisabled={disruptionsOnly === undefined}
      onButtonPress={goOn}
    >
      <AlertType value={disruptionsOnly} onChange={setDisruptionsOnly} />
    </AlertFormScreen>
  );
};
