import { FilePicker } from '@/components/filePicker/FilePicker';
import type { FileRecord } from '@/components/filePicker/fileRecords';
import { BodyText, SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useCheckedPhoto } from '@/services/files/useCheckedPhoto';
import { Attachment } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const numMaxFiles = 5;

interface FeedbackPicturesProps {
  images: readonly FileRecord[];
  onAdd: (image: FileRecord) => void;
  onRemove: (image: FileRecord) => void;
}

/** Screenshots and photos that show what the customer means. */
export const FeedbackPictures = ({ images, onAdd, onRemove }: FeedbackPicturesProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <FilePicker
      srLabel=""
      max={numMaxFiles}
      enableDocumentUpload={false}
      value={images}
      onFileAdd={useCheckedPhoto(onAdd)}
      onFileRemove={onRemove}
    >
      <Row>
        <Attachment width={24} height={24} color={icon.secondary} />
        <Words>
          <BodyText>
            {[
              formatMessage('feedbackModal.upload.label'),
              formatMessage('feedbackModal.upload.optional'),
            ].join(' ')}
          </BodyText>
          <SmallText>{formatMessage('feedbackModal.upload.limit', { numMaxFiles })}</SmallText>
        </Words>
      </Row>
    </FilePicker>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 44,
}));

const Words = styled.View({ flex: 1 });
