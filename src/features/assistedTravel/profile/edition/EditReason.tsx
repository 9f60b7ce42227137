import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { ReasonStep } from '../../steps/ReasonStep';
import { openOrigin, useSection } from './useSection';

type EditReasonProps = NativeStackScreenProps<ProfileEditionParameters, typeof Routes.EDIT_REASON>;

export const EditReason = ({ navigation, route }: EditReasonProps) => {
  const formatMessage = useFormatMessage();
  const { initialValues, ...others } = route.params;
  const { run: save, isRunning: isSaving } = useSection(others.onSavePress, () =>
    openOrigin(others),
  );
  return (
    <ReasonStep
      title={formatMessage('editReasonScreen.heading')}
      buttonLabel={formatMessage('editReasonScreen.saveButton.sr')}
      followUpLabel={formatMessage('editReasonScreen.nextButton.sr')}
      isEdit
      isBusy={isSaving}
      answers={{
        reasonForAssistance: initialValues?.reasons,
        otherAssistanceType: initialValues?.otherAssistanceType,
      }}
      onAnswered={({
        reasonForAssistance: reasons = [],
        otherAssistanceType = '',
        isWheelchairUser,
        isMobilityImpaired,
      }) => {
        const next = { ...others, reasons, otherAssistanceType };
        if (isWheelchairUser) {
          navigation.navigate(Routes.EDIT_WHEELCHAIR_DETAILS, { ...next, isMobilityImpaired });
        } else if (isMobilityImpaired) {
          navigation.navigate(Routes.EDIT_MOBILITY_DETAILS, next);
        } else {
          save(reasons, otherAssistanceType);
        }
      }}
    />
  );
};
