import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { FormText } from '@/components/forms/FormText';
import type { FormTextInputProps } from '@/components/forms/FormTextInput';
import { requiredText } from '@/components/forms/formRules';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';

type NoteScreenProps = ClaimScreenProps<
  typeof Routes.DELAY_REPAY_DELAY_REASON_DETAILS | typeof Routes.DELAY_REPAY_DELAY_REASON_RESUBMIT
>;

type Length = readonly [characters: number, message: MessageId];

interface DelayNoteProps extends Omit<FormTextInputProps, 'value' | 'onChangeText' | 'ref'> {
  title: MessageId;
  heading?: MessageId;
  shortest: Length;
  longest: Length;
}

/** A step that asks for a text about the delay, and takes it on to the delay's length. */
export const DelayNote = ({ title, heading, shortest, longest, ...field }: DelayNoteProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NoteScreenProps['navigation']>();
  const { delayReason, isEdit } = useRoute<NoteScreenProps['route']>().params;
  const form = useForm({
    defaultValues: { additionalInformation: '' },
    resolver: zodResolver(
      z.object({ additionalInformation: requiredText.min(...shortest).max(...longest) }),
    ),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);
  return (
    <ClaimStep
      title={formatMessage(title)}
      heading={heading && formatMessage(heading)}
      onNext={form.handleSubmit(
        ({ additionalInformation }) =>
          navigation.navigate(Routes.DELAY_REPAY_DELAY_LENGTH, {
            delayReason,
            isEdit,
            additionalInformation,
          }),
        showInvalidFields,
      )}
    >
      <FormText
        control={form.control}
        name="additionalInformation"
        required
        autoCorrect={false}
        maxLength={250}
        {...field}
      />
    </ClaimStep>
  );
};
