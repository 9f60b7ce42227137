import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FilePickerSelectedGallery } from '@/components/filePicker/FilePickerSelectedGallery';
import { replaceSteps } from '@/components/forms/replaceSteps';
import { useSendForm } from '@/components/forms/useSendForm';
import { EditableCard } from '@/components/layout/EditableCard';
import { FaultCategory } from '@/config/faultReporting';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps, ReportFaultParameters } from '../reportFaultParameters';
import { useFaultStep } from '../useFaultStep';
import { ContactCard } from './ContactCard';
import { getFaultFailureCode } from './faultRequests';
import { StationCard, TrainCards } from './PlaceCards';
import { PrivacyNotice } from './PrivacyNotice';
import { submitFaultReport } from './submitFaultReport';

/** Shows the whole report, and sends it. */
export const Review = (props: FaultStepProps) => {
  const { navigation, route } = props;
  const formatMessage = useFormatMessage();
  const { report, frame, edit } = useFaultStep(props);
  const { category, savedBy } = route.params;
  const { faultDescription, files } = report;

  const { submit, isSending } = useSendForm({
    // Another report, which begins in another stack, is no repetition of this one.
    form: `${Routes.REPORT_FAULT_NAVIGATION} ${navigation.getState().key}`,
    send: () => submitFaultReport(category, report),
    onSent: () => navigation.dispatch(replaceSteps(Routes.REPORT_FAULT_CONFIRMATION)),
    getFailureCode: getFaultFailureCode,
    hasFiles: files.length > 0,
  });

  const editUnlessSending = (step: keyof ReportFaultParameters) => {
    if (!isSending) {
      edit(step);
    }
  };
  const cards = { report, onEdit: editUnlessSending };

  return (
    <FaultFormScreen
      progress={frame.progress}
      title={formatMessage('faultReviewScreen.screenTitle')}
      onGoBack={savedBy && (() => editUnlessSending(savedBy))}
      button={
        <PrimaryButton
          accessibilityLabel={formatMessage('faultReviewScreen.submit.label.sr')}
          loading={isSending}
          disabled={isSending}
          onPress={submit}
        >
          {formatMessage('faultReviewScreen.submit.label')}
        </PrimaryButton>
      }
    >
      <ContactCard {...cards} />
      <EditableCard
        title={formatMessage('faultReviewScreen.category.heading')}
        onEdit={() => editUnlessSending(Routes.REPORT_FAULT_CATEGORY)}
      >
        {formatMessage(`faultReviewScreen.category.${category}`)}
      </EditableCard>
      {category === FaultCategory.TRAIN && <TrainCards {...cards} />}
      {category === FaultCategory.STATION && <StationCard {...cards} />}
      <EditableCard
        title={formatMessage('faultReviewScreen.description.heading')}
        onEdit={() => editUnlessSending(Routes.REPORT_FAULT_DESCRIPTION)}
      >
        {faultDescription}
      </EditableCard>
      <EditableCard
        title={formatMessage('faultReviewScreen.photos.heading')}
        onEdit={() => editUnlessSending(Routes.REPORT_FAULT_PHOTO)}
      >
        {files.length > 0 ? (
          <FilePickerSelectedGallery isMultiple files={files} />
        ) : (
          formatMessage('faultReviewScreen.noPhotos')
        )}
      </EditableCard>
      <PrivacyNotice />
    </FaultFormScreen>
  );
};
