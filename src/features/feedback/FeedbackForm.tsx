import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { addFile, type FileRecord, removeFile } from '@/components/filePicker/fileRecords';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormText } from '@/components/forms/FormText';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import { useSendForm } from '@/components/forms/useSendForm';
import { TitleText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getPhotoRefusal } from '@/services/files/checkPhoto';
import { useSession } from '@/services/session/useSession';
import { captureException } from '@/services/telemetry/crashReporting';
import { styled } from '@/theme/styled';
import { FeedbackPictures } from './FeedbackPictures';
import type { FeedbackEvent } from './feedbackParameters';
import { postRating } from './requests';
import { useReview } from './useReview';

const MAX_LENGTH = 2000;

const feedback = requiredText.min(20, 'feedbackModal.error.minLength' satisfies MessageId);
const rules = z.object({ feedback, email: z.string() });
const rulesWithReply = z.object({ feedback, email: emailAddress });

interface FeedbackFormProps {
  event: FeedbackEvent;
  onDismiss: () => void;
  onSubmitted: () => void;
}

export const FeedbackForm = ({ event, onDismiss, onSubmitted }: FeedbackFormProps) => {
  const formatMessage = useFormatMessage();
  const { email: ownEmail } = useSession();
  const createReview = useReview(event);
  const [images, setImages] = useState<readonly FileRecord[]>([]);
  const [wantsReply, setWantsReply] = useState(false);
  const form = useForm({
    defaultValues: { feedback: '', email: '' },
    resolver: zodResolver(wantsReply ? rulesWithReply : rules),
    mode: 'onTouched',
  });
  const { control, getValues, setValue, handleSubmit } = form;

  const { submit, isSending } = useSendForm({
    form: useRoute().key,
    isSingleStep: true,
    send: async () => postRating(await createReview({ ...getValues(), wantsReply, images })),
    onSent: onSubmitted,
    onRefused: (failure) => {
      showSystemAlert(
        formatMessage('feedback.alert.error.title'),
        formatMessage(getPhotoRefusal(failure) ?? 'feedback.alert.error.text'),
      );
      captureException(failure);
    },
  });

  const changeReply = (isWanted: boolean) => {
    setWantsReply(isWanted);
    if (isWanted && ownEmail && !getValues('email')) {
      setValue('email', ownEmail);
    }
  };

  return (
    <>
      <TitleText role="heading">{formatMessage('feedbackModal.title')}</TitleText>
      <FormText
        control={control}
        name="feedback"
        accessibilityLabel={formatMessage('feedbackModal.input.feedback.placeholder')}
        placeholder={formatMessage('feedbackModal.input.feedback.placeholder')}
        multiline
        numberOfLines={10}
        textAlignVertical="top"
        maxLength={MAX_LENGTH}
      />
      <FeedbackPictures
        images={images}
        onAdd={(image) => setImages((before) => addFile(before, image))}
        onRemove={(image) => setImages((before) => removeFile(before, image))}
      />
      <FormCheckboxInput
        label={formatMessage('feedbackModal.emailCheckbox')}
        accessibilityLabel={formatMessage('feedbackModal.emailCheckbox.sr')}
        labelSize={13}
        value={wantsReply}
        onValueChange={changeReply}
      />
      {wantsReply && (
        <FormText
          control={control}
          name="email"
          required
          accessibilityLabel={formatMessage('feedbackModal.email.label')}
          placeholder={formatMessage('feedbackModal.input.email.placeholder')}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
        />
      )}
      <Foot>
        <InformationButton
          title={formatMessage('feedbackModal.footer.dismiss')}
          onPress={onDismiss}
        />
        <PrimaryButton
          fullWidth={false}
          loading={isSending}
          disabled={isSending}
          onPress={() => {
            Keyboard.dismiss();
            handleSubmit(submit)();
          }}
        >
          {formatMessage('feedbackModal.footer.submit')}
        </PrimaryButton>
      </Foot>
    </>
  );
};

const Foot = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.md,
}));
