import { Keyboard } from 'react-native';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { addFile, removeFile } from '@/components/filePicker/fileRecords';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormText } from '@/components/forms/FormText';
import { TitleText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { FeedbackPictures } from './FeedbackPictures';
import type { useFeedbackForm } from './useFeedbackForm';

const MAX_LENGTH = 2000;

interface FeedbackFormProps {
  form: ReturnType<typeof useFeedbackForm>;
  onDismiss: () => void;
}

export const FeedbackForm = ({ form, onDismiss }: FeedbackFormProps) => {
  const formatMessage = useFormatMessage();
  const { control, images, setImages, wantsReply, changeReply, submit, isSending } = form;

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
            submit();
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
