import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { EditAlertParameters } from '../alertsParameters';
import { AlertType } from '../form/AlertType';
import { EditStep } from './EditStep';
import { useSaveAlert } from './useSaveAlert';

type EditTypeProps = NativeStackScreenProps<EditAlertParameters, typeof Routes.EDIT_ALERT_TYPE>;

/** What the alert tells of. */
export const EditType = ({ route: { params } }: EditTypeProps) => {
  const formatMessage = useFormatMessage();
  const { save, loading } = useSaveAlert();
  const { journeyAlert } = params;
  const [disruptionsOnly, setDisruptionsOnly] = useState(!journeyAlert.isStationAlert);
  return (
    <EditStep
      title={formatMessage('createAlert.typeScreen.screenTitle')}
      heading={formatMessage('createAlert.typeScreen.screenHeading')}
      isSaving={loading}
      onSave={() => save({ ...journeyAlert, isStationAlert: !disruptionsOnly })}
    >
      <AlertType value={disruptionsOnly} onChange={setDisruptionsOnly} />
    </EditStep>
  );
};
