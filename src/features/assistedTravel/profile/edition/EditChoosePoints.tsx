import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { PointsStep } from '../../steps/PointsStep';
import { useSection } from './useSection';

type EditChoosePointsProps = NativeStackScreenProps<
  ProfileEditionParameters,
  typeof Routes.EDIT_ASSISTANCE_POINTS
>;

export const EditChoosePoints = ({ navigation, route }: EditChoosePointsProps) => {
  const formatMessage = useFormatMessage();
  const { initialValues, onSavePress } = route.params;
  const { run: save, isRunning: isSaving } = useSection(onSavePress, navigation.goBack);
  return (
    <PointsStep
      title={formatMessage('editChoosePointsScreen.heading')}
      buttonLabel={formatMessage('editChoosePointsScreen.saveButton.sr')}
      isEdit
      isIncomplete={false}
      isBusy={isSaving}
      answers={initialValues}
      onAnswered={save}
    />
  );
};
