import { Controller, type UseFormReturn } from 'react-hook-form';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { FormText } from '@/components/forms/FormText';
import { SelectModal } from '@/components/select/SelectModal';
import { CustomerTitle } from '@/config/forms';
import { asMessageId } from '@/i18n/formatMessage';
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
      <Controller
        control={control}
        name="title"
        render={({ field: { value, onChange }, fieldState: { error } }) => (
          <SelectModal
            fieldLabel={formatMessage('customerDetailsForm.title')}
            inputTriggerPlaceholder={formatMessage('customerDetailsForm.titles.pleaseSelect')}
            required
            options={Object.values(CustomerTitle).map((title) => ({
              label: formatMessage(`customerDetailsForm.titles.${title}`),
              value: title as string,
            }))}
            value={value}
            onSelect={onChange}
            errorMessage={error?.message && formatMessage(asMessageId(error.message))}
          />
        )}
      />
      <FormText
        control={control}
        name="firstNames"
        label={formatMessage('photocardForm.firstName', { isQorb }).trim()}
        required
        autoCorrect={false}
        autoComplete="given-name"
        maxLength={75}
      />
      <FormText
        control={control}
        name="surname"
        label={formatMessage('photocardForm.surname')}
        required
        autoCorrect={false}
        autoComplete="family-name"
        maxLength={75}
      />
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
        <Controller
          control={control}
          name="birthdate"
          render={({ field: { value, onChange } }) => (
            <FormDatePicker
              label={formatMessage('screens.register2.dateOfBirth')}
              required
              placeholder={formatMessage('photocardForm.enterBirthdatePlaceholder')}
              accessibilityValue="photocardForm.dobSelected"
              emptyAccessibilityTextKey="photocardForm.dobEmpty"
              value={value}
              onConfirm={onChange}
              minimumDate={addMonthsToDate(getNowDate(), -12 * years)}
              maximumDate={getNowDate()}
            />
          )}
        />
      )}
    </>
  );
};
