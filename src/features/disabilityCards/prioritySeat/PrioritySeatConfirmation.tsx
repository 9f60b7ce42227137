import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FilePickerSelectedGallery } from '@/components/filePicker/FilePickerSelectedGallery';
import { FormStep } from '@/components/forms/FormStep';
import { replaceSteps } from '@/components/forms/replaceSteps';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { useSendForm } from '@/components/forms/useSendForm';
import { EditableCard } from '@/components/layout/EditableCard';
import { Routes } from '@/config/routes';
import { parseError } from '@/features/account/accountFailures';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PrivacyNote } from '../application/PrivacyNote';
import { ProfileOverview } from '../application/ProfileOverview';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import { ContactPreferencesOverview } from './ContactPreferencesOverview';
import { closeApplication } from './PrioritySeatStep';
import { ReasonsOverview } from './ReasonsOverview';
import { sendApplication } from './sendApplication';

/** Shows all answers, and sends them. */
export const PrioritySeatConfirmation = (props: PrioritySeatStepProps) => {
  const { navigation } = props;
  const formatMessage = useFormatMessage();
  const { draft = {}, goOn } = useFormDraft(props, prioritySeatFlow);
  const { submit, isSending } = useSendForm({
    form: Routes.PRIORITY_SEAT_NAVIGATION,
    send: () => sendApplication(draft),
    onSent: () => navigation.dispatch(replaceSteps(Routes.PRIORITY_SEAT_COMPLETE)),
    getFailureCode: parseError,
    hasFiles: true,
  });
  const edit = (step: PrioritySeatStepProps['route']['name']) => {
    if (!isSending) {
      goOn(step);
    }
  };

  return (
    <FormStep
      title={formatMessage('prioritySeatCardScreen.confirmation.heading')}
      progress={1}
      closeQuestion="leave"
      onClose={closeApplication}
      button={
        <PrimaryButton loading={isSending} disabled={isSending} onPress={submit}>
          {formatMessage('prioritySeatCardScreen.confirmation.submit')}
        </PrimaryButton>
      }
    >
      <ProfileOverview
        profile={draft}
        onEditDetailsPress={() => edit(Routes.PRIORITY_SEAT_CUSTOMER_DETAILS)}
      />
      <ReasonsOverview profile={draft} onEdit={edit} />
      <EditableCard
        title={formatMessage('prioritySeatCardScreen.confirmation.uploads')}
        onEdit={() => edit(Routes.PRIORITY_SEAT_UPLOAD_PHOTOS)}
      >
        <FilePickerSelectedGallery files={draft.files ?? []} numColumns={2} maxNameLength={20} />
      </EditableCard>
      <ContactPreferencesOverview
        profile={draft}
        onEditDetailsPress={() => edit(Routes.PRIORITY_SEAT_CONTACT_PREFERENCES)}
      />
      <PrivacyNote />
    </FormStep>
  );
};
