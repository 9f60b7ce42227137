import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { ContactStep } from '../../steps/ContactStep';
import { openOrigin, useSection } from './useSection';

type EditContactPreferencesProps = NativeStackScreenProps<
  ProfileEditionParameters,
  typeof Routes.EDIT_CONTACT_PREFERENCES
>;

export const EditContactPreferences = ({ route: { params } }: EditContactPreferencesProps) => {
  const formatMessage = useFormatMessage();
  const { run: save, isRunning: isSaving } = useSection(params.onSavePress, () =>
    openOrigin(params),
  );
  return (
    <ContactStep
      title={formatMessage('editContactPreferencesScreen.heading')}
      buttonLabel={formatMessage('editContactPreferencesScreen.saveButton.sr')}
      isEdit
      isBusy={isSaving}
      answers={params.initialValues ?? {}}
      onAnswered={({ participateSurvey, participateImprovementSurvey, remindLater }) =>
        save(participateSurvey, participateImprovementSurvey, remindLater || 'no')
      }
    />
  );
};
