import { Controller, type UseFormReturn } from 'react-hook-form';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { FormTextInput, type FormTextInputProps } from '@/components/forms/FormTextInput';
import { BoldText } from '@/components/text/presets';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import { styled } from '@/theme/styled';
import type { SaverDraft } from './saverForm';

type SaverForm = UseFormReturn<SaverDraft>;

export const SaverDetailsFields = ({ form }: { form: SaverForm }) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <BoldText role="heading">
        {formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.heading')}
      </BoldText>
      <TextField
        form={form}
        name="firstNames"
        label={formatMessage('customerDetailsForm.firstName')}
        autoComplete="given-name"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('surname')}
      />
      <TextField
        form={form}
        name="surname"
        label={formatMessage('customerDetailsForm.surname')}
        autoComplete="family-name"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('railcardNumber')}
      />
      <TextField
        form={form}
        name="railcardNumber"
        label={formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.railcardNumber')}
      />
      <Controller
        control={form.control}
        name="expiryDate"
        render={({ field: { value, onChange }, fieldState: { error } }) => (
          <HalfWidthPicker
            value={value}
            onConfirm={onChange}
            errorMessage={error?.message && formatMessage(asMessageId(error.message))}
            label={formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.expiryDate')}
            required
            minimumDate={getNowDate()}
            shouldUseCustomAccessibilityLabel
            emptyAccessibilityTextKey="planScreen.widget.flexiSeasonRailcardModal.form.expiryDate.sr"
          />
        )}
      />
    </>
  );
};

type TextFieldProps = Omit<FormTextInputProps, 'value' | 'onChangeText'> & {
  form: SaverForm;
  name: Exclude<keyof SaverDraft, 'expiryDate'>;
};

const TextField = ({ form, name, ...props }: TextFieldProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Controller
      control={form.control}
      name={name}
      render={({ field: { onChange, ...field }, fieldState: { error } }) => (
        <FormTextInput
          {...field}
          {...props}
          onChangeText={onChange}
          errorMessage={error?.message && formatMessage(asMessageId(error.message))}
          required
          autoCorrect={false}
        />
      )}
    />
  );
};

const HalfWidthPicker = styled(FormDatePicker)({ width: '50%' });
