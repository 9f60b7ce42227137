import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { isWheelchairReason } from '../../conversions';
import { WheelchairStep } from '../../steps/WheelchairStep';
import { openOrigin, useSection } from './useSection';

type EditWheelchairDetailsProps = NativeStackScreenProps<
  ProfileEditionParameters,
  typeof Routes.EDIT_WHEELCHAIR_DETAILS
>;

export const EditWheelchairDetails = ({ navigation, route }: EditWheelchairDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { isMobilityImpaired, ...others } = route.params;
  const { run: save, isRunning: isSaving } = useSection(others.onSavePress, () =>
    openOrigin(others),
  );
  return (
    <WheelchairStep
      title={formatMessage('editWheelchairDetailsScreen.heading')}
      buttonLabel={formatMessage(
        `editWheelchairDetailsScreen.${isMobilityImpaired ? 'nextButton' : 'saveButton'}.sr`,
      )}
      isEdit={!isMobilityImpaired}
      isBusy={isSaving}
      reasons={others.reasons}
      chosen={others.reasons.find(isWheelchairReason)}
      onAnswered={(reasons) =>
        isMobilityImpaired
          ? navigation.navigate(Routes.EDIT_MOBILITY_DETAILS, { ...others, reasons })
          : save(reasons, others.otherAssistanceType)
      }
    />
  );
};
