import { Controller, type UseFormReturn } from 'react-hook-form';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormText } from '@/components/forms/FormText';
import { BirthdateField } from '@/components/forms/person/BirthdateField';
import { FirstNamesField, SurnameField } from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addMonthsToDate, getNowDate } from '@/model/londonTime';
import type { PhotocardDraft } from './photocardRules';

interface HolderFieldsProps {
  form: UseFormReturn<PhotocardDraft>;
  isQorb: boolean;
  isForAdult: boolean;
}

/** How old the holder can be, in years. */
const OLDEST = { adult: 200, child: 16 };

/** Who holds the photocard. */
export const HolderFields = ({ form, isQorb, isForAdult }: HolderFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { control, watch } = form;
  const years = isForAdult ? OLDEST.adult : OLDEST.child;

  return (
    <>
      <TitleField
        control={control}
        name="title"
        placeholder={formatMessage('customerDetailsForm.titles.pleaseSelect')}
      />
      <FirstNamesField
        control={control}
        name="firstNames"
        label={formatMessage('photocardForm.firstName', { isQorb }).trim()}
        maxLength={75}
      />
      <SurnameField control={control} name="surname" maxLength={75} />
      {!isQorb && (
        <>
          <FormText
            control={control}
            name="photocardNumber"
            label={formatMessage('photocardForm.photocardNumber')}
            required
            autoCorrect={false}
            maxLength={100}
          />
          <Controller
            control={control}
            name="isOver16"
            render={({ field: { value, onChange } }) => (
              <FormCheckboxInput
                label={formatMessage('screens.register2.sixteenOrOver')}
                value={value}
                onValueChange={onChange}
              />
            )}
          />
        </>
      )}
      {!watch('isOver16') && (
        <BirthdateField
          control={control}
          name="birthdate"
          minimumDate={addMonthsToDate(getNowDate(), -12 * years)}
        />
      )}
    </>
  );
};
