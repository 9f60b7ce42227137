import { FilePicker } from '@/components/filePicker/FilePicker';
import { addFile, removeFile } from '@/components/filePicker/fileRecords';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useCheckedPhoto } from '@/services/files/useCheckedPhoto';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useAnswer, useFaultStep } from '../useFaultStep';

const maxFiles = 5;

export const Photo = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { report, isEdit, frame, goOn, goToFollowUp } = useFaultStep(props);
  const [files, , changeFiles] = useAnswer(report, 'files');
  const add = useCheckedPhoto((photo) => changeFiles((before) => addFile(before, photo)));

  return (
    <FaultFormScreen
      {...frame}
      title={formatMessage('faultPhotoScreen.screenTitle')}
      buttonLabel={isEdit ? formatMessage('faultPhotoScreen.saveButton.label.sr') : undefined}
      onGoBack={() => goToFollowUp(Routes.REPORT_FAULT_DESCRIPTION, { files })}
      onNext={() => goOn(Routes.REPORT_FAULT_CONTACT, { files })}
    >
      <SecondaryText>{formatMessage('faultPhotoScreen.optional')}</SecondaryText>
      <FilePicker
        label="faultPhotoScreen.upload.label"
        max={maxFiles}
        enableDocumentUpload={false}
        value={files}
        onFileAdd={add}
        onFileRemove={(photo) => changeFiles((before) => removeFile(before, photo))}
      />
      <SecondaryText>
        {formatMessage('faultPhotoScreen.upload.maximum', { maxFiles })}
      </SecondaryText>
    </FaultFormScreen>
  );
};
