import { useState } from 'react';
import { FilePicker } from '@/components/filePicker/FilePicker';
import { addFile, removeFile } from '@/components/filePicker/fileRecords';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { SecondaryText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { useCheckedPhoto } from '@/services/files/useCheckedPhoto';
import { ClaimStep } from '../wizard/ClaimStep';

interface PhotoStepProps {
  title: MessageId;
  subtitle?: MessageId;
  buttonLabel: MessageId;
  /** Below the photo. */
  note?: MessageId;
  /** Lets the customer say, in place of a photo, that the operator already has one. */
  statement?: MessageId;
  isBusy?: boolean;
  onNext: (photos: readonly PickedFile[], previousUpload: boolean) => void;
}

/** A step that asks for a photo of the ticket, or of what proves it. */
export const PhotoStep = ({
  title,
  subtitle,
  buttonLabel,
  note,
  statement,
  isBusy,
  onNext,
}: PhotoStepProps) => {
  const formatMessage = useFormatMessage();
  const [photos, setPhotos] = useState<readonly PickedFile[]>([]);
  const [previousUpload, setPreviousUpload] = useState(false);
  const add = useCheckedPhoto((photo) => setPhotos((before) => addFile(before, photo)));
  return (
    <ClaimStep
      title={formatMessage(title)}
      heading={subtitle && formatMessage(subtitle)}
      isBusy={isBusy}
      isIncomplete={photos.length === 0 && !previousUpload}
      onNext={() => onNext(photos, previousUpload)}
    >
      <FilePicker
        value={photos}
        onFileAdd={add}
        onFileRemove={(photo) => setPhotos((before) => removeFile(before, photo))}
        label={buttonLabel}
        enableDocumentUpload={false}
        galleryGridColumnNum={1}
        disabled={previousUpload}
      />
      {note && <SecondaryText>{formatMessage(note)}</SecondaryText>}
      {statement && photos.length === 0 && (
        <FormCheckboxInput
          label={formatMessage(statement)}
          value={previousUpload}
          onValueChange={setPreviousUpload}
        />
      )}
    </ClaimStep>
  );
};
