import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { isMobilityReason } from '../../conversions';
import { RampStep } from '../../steps/RampStep';
import { openOrigin, useSection } from './useSection';

type EditMobilityDetailsProps = NativeStackScreenProps<
  ProfileEditionParameters,
  typeof Routes.EDIT_MOBILITY_DETAILS
>;

export const EditMobilityDetails = ({ route: { params } }: EditMobilityDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { run: save, isRunning: isSaving } = useSection(params.onSavePress, () =>
    openOrigin(params),
  );
  return (
    <RampStep
      title={formatMessage('editMobilityDetailsScreen.heading')}
      isBusy={isSaving}
      reasons={params.reasons}
      chosen={params.reasons.find(isMobilityReason)}
      onAnswered={(reasons) => save(reasons, params.otherAssistanceType)}
    />
  );
};
