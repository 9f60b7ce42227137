import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AlertType } from '../form/AlertType';
import { closeAlertForm } from '../openAlerts';
import { type CreateAlertParameters, createAlertFlow } from './createAlertParameters';

type TypeProps = NativeStackScreenProps<CreateAlertParameters, typeof Routes.CREATE_ALERT_TYPES>;

/** What the alert tells of. */
export const Type = (props: TypeProps) => {
  const formatMessage = useFormatMessage();
  const { draft, isEdit, goOn } = useFormDraft(props, createAlertFlow);
  const [disruptionsOnly, setDisruptionsOnly] = useState(draft.disruptionsOnly);

  return (
    <FormStep
      title={formatMessage('createAlert.typeScreen.screenTitle')}
      heading={formatMessage('createAlert.typeScreen.screenHeading')}
      progress={5 / 6}
      onClose={closeAlertForm}
      isEdit={isEdit}
      buttonLabel={isEdit ? formatMessage('createAlert.typeScreen.saveButton.label.sr') : undefined}
      isIncomplete={disruptionsOnly === undefined}
      onNext={() => goOn(Routes.CREATE_ALERT_SUMMARY, { disruptionsOnly })}
    >
      <AlertType value={disruptionsOnly} onChange={setDisruptionsOnly} />
    </FormStep>
  );
};
