import { FilePicker } from '@/components/filePicker/FilePicker';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import { useCheckedPhoto } from '@/services/files/useCheckedPhoto';
import { useTheme } from '@/theme/ThemeProvider';
import { type CardHolder, checkMinimumAge } from './applicationRules';

interface CardHolderFieldsProps {
  holder: CardHolder;
  onChange: (change: Partial<CardHolder>) => void;
  /** Leaves out the box for adults, who give their date of birth like everybody. */
  isDateRequired?: boolean;
  /** In layout units; without it a photo keeps its shape. */
  photoSize?: { readonly width: number; readonly height: number };
}

/** Asks for the holder's age, and for the photo that a child's card shows. */
export const CardHolderFields = ({
  holder,
  onChange,
  isDateRequired = false,
  photoSize,
}: CardHolderFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { isOver16, dateOfBirth, photo } = holder;
  const gap = useTheme().margins.md;

  const addPhoto = useCheckedPhoto((picked) => onChange({ photo: picked }));

  return (
    <>
      {!isDateRequired && (
        <FormCheckboxInput
          label={formatMessage('screens.register2.sixteenOrOver')}
          value={isOver16}
          onValueChange={(isTicked) => onChange({ isOver16: isTicked })}
        />
      )}
      {(!isOver16 || isDateRequired) && (
        <FormDatePicker
          label={formatMessage('screens.register2.dateOfBirth')}
          required
          placeholder={formatMessage('screens.register2.dateOfBirth.placeholder')}
          emptyAccessibilityTextKey="screens.register2.dateOfBirth.sr"
          accessibilityValue="photocardForm.dobSelected"
          value={dateOfBirth}
          onConfirm={(date) => onChange({ dateOfBirth: date, isOver16: checkMinimumAge(date) })}
          maximumDate={getNowDate()}
        />
      )}
      {dateOfBirth && !checkMinimumAge(dateOfBirth) && (
        <>
          <FilePicker
            value={photo ? [photo] : []}
            onFileAdd={addPhoto}
            onFileRemove={() => onChange({ photo: undefined })}
            max={1}
            containerStyles={{ gap }}
            label="screens.register2.uploadPhoto"
            enableDocumentUpload={false}
            galleryGridColumnNum={1}
            cropEnabled={photoSize !== undefined}
            cropWidth={photoSize?.width}
            cropHeight={photoSize?.height}
          />
          <SecondaryText>{formatMessage('screens.register2.uploadPhotoExplanation')}</SecondaryText>
        </>
      )}
    </>
  );
};
