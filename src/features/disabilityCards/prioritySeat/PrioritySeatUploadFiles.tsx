import { FilePicker } from '@/components/filePicker/FilePicker';
import { addFile, type FileRecord, removeFile } from '@/components/filePicker/fileRecords';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { deleteFile } from '@/platform/formFile';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import { PrioritySeatStep } from './PrioritySeatStep';
import { Requirements } from './Requirements';

const limits = { minFiles: 3, maxFiles: 5 };

/** Asks for the photo of the card, and for the documents that prove what was entered. */
export const PrioritySeatUploadFiles = (props: PrioritySeatStepProps) => {
  const formatMessage = useFormatMessage();
  const { draft, keep, goOn } = useFormDraft(props, prioritySeatFlow);
  const files = draft?.files ?? [];
  const showCriteria = () => props.navigation.navigate(Routes.PRIORITY_SEAT_CRITERIA);

  const remove = (file: FileRecord) => {
    keep({ files: removeFile(files, file) });
    deleteFile(file);
  };

  return (
    <PrioritySeatStep
      title={formatMessage('prioritySeatCardScreen.upload.heading')}
      progress={4 / 6}
      nextLabel={formatMessage('prioritySeatCardScreen.upload.next')}
      isIncomplete={files.length < limits.minFiles}
      onNext={() => goOn(Routes.PRIORITY_SEAT_CONTACT_PREFERENCES)}
    >
      <Requirements
        texts={[
          formatMessage('prioritySeatCardScreen.upload.item.1'),
          formatMessage('prioritySeatCardScreen.upload.item.2'),
          formatMessage('prioritySeatCardScreen.upload.item.3'),
        ]}
        onExplain={showCriteria}
      />
      <FilePicker
        isPrivate
        label="prioritySeatCardScreen.upload.label"
        max={limits.maxFiles}
        value={files}
        onFileAdd={(file) => keep({ files: addFile(files, file) })}
        onFileRemove={remove}
      />
      <SecondaryText>
        {formatMessage('prioritySeatCardScreen.upload.maximum', limits)}
      </SecondaryText>
    </PrioritySeatStep>
  );
};
