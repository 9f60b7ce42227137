import { FilePicker } from '@/components/filePicker/FilePicker';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import type { PickedFile } from '@/platform/imagePicker';
import { showSystemAlert } from '@/platform/systemAlert';
import { styled } from '@/theme/styled';
import { checkPhoto } from '../holder/checkPhoto';
import { type CardHolder, isAdult } from './registrationRules';

interface CardHolderFieldsProps {
  holder: CardHolder;
  onChange: (change: Partial<CardHolder>) => void;
}

/** Asks for the holder's age, and for the photo that a child's card shows. */
export const CardHolderFields = ({ holder, onChange }: CardHolderFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { isOver16, dateOfBirth, photo } = holder;

  const addPhoto = async (picked: PickedFile) => {
    const fault = await checkPhoto(picked);
    if (fault) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage(fault));
    } else {
      onChange({ photo: picked });
    }
  };

  return (
    <>
      <FormCheckboxInput
        label={formatMessage('screens.register2.sixteenOrOver')}
        value={isOver16}
        onValueChange={(isTicked) => onChange({ isOver16: isTicked })}
      />
      {!isOver16 && (
        <FormDatePicker
          label={formatMessage('screens.register2.dateOfBirth')}
          required
          placeholder={formatMessage('screens.register2.dateOfBirth.placeholder')}
          emptyAccessibilityTextKey="screens.register2.dateOfBirth.sr"
          accessibilityValue="photocardForm.dobSelected"
          value={dateOfBirth}
          onConfirm={(date) => onChange({ dateOfBirth: date, isOver16: isAdult(date) })}
          maximumDate={getNowDate()}
        />
      )}
      {dateOfBirth && !isAdult(dateOfBirth) && (
        <>
          <FilePicker
            value={photo ? [photo] : []}
            onFileAdd={addPhoto}
            onFileRemove={() => onChange({ photo: undefined })}
            max={1}
            label="screens.register2.uploadPhoto"
            enableDocumentUpload={false}
            galleryGridColumnNum={1}
          />
          <Explanation>{formatMessage('screens.register2.uploadPhotoExplanation')}</Explanation>
        </>
      )}
    </>
  );
};

const Explanation = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));
