import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import type { FileRecord } from '@/components/filePicker/fileRecords';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import { useSendForm } from '@/components/forms/useSendForm';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPhotoRefusal } from '@/services/files/checkPhoto';
import { useSession } from '@/services/session/useSession';
import { captureException } from '@/services/telemetry/crashReporting';
import type { FeedbackEvent } from './feedbackParameters';
import { postRating } from './requests';
import { useReview } from './useReview';

const feedback = requiredText.min(20, 'feedbackModal.error.minLength' satisfies MessageId);
const rules = z.object({ feedback, email: z.string() });
const rulesWithReply = z.object({ feedback, email: emailAddress });

/** What the customer has entered outlives the form's card, which makes room for the sign-in. */
export const useFeedbackForm = (event: FeedbackEvent, onSubmitted: () => void) => {
  const formatMessage = useFormatMessage();
  const { email: ownEmail } = useSession();
  const createReview = useReview(event);
  const [images, setImages] = useState<readonly FileRecord[]>([]);
  const [wantsReply, setWantsReply] = useState(false);
  const { control, getValues, setValue, handleSubmit } = useForm({
    defaultValues: { feedback: '', email: '' },
    resolver: zodResolver(wantsReply ? rulesWithReply : rules),
    mode: 'onTouched',
  });

  const { submit, isSending } = useSendForm({
    form: useRoute().key,
    isSingleStep: true,
    send: async () => {
      try {
        return await postRating(await createReview({ ...getValues(), wantsReply, images }));
      } catch (failure) {
        captureException(failure);
        throw failure;
      }
    },
    onSent: onSubmitted,
    getFailureTexts: (failure) => ({
      title: formatMessage('feedback.alert.error.title'),
      text: formatMessage(getPhotoRefusal(failure) ?? 'feedback.alert.error.text'),
    }),
  });

  const changeReply = (isWanted: boolean) => {
    setWantsReply(isWanted);
    if (isWanted && ownEmail && !getValues('email')) {
      setValue('email', ownEmail);
    }
  };

  return {
    control,
    images,
    setImages,
    wantsReply,
    changeReply,
    submit: handleSubmit(submit),
    isSending,
  };
};
