import { FilePicker } from '@/components/filePicker/FilePicker';
import { getHeightWithScaleFactor, getWidthWithScaleFactor } from '@/components/text/screenScale';
import type { PickedFile } from '@/platform/imagePicker';
import { useTheme } from '@/theme/ThemeProvider';

interface QorbPhotoProps {
  photo?: PickedFile;
  /** Shown as loading, in place of the photo. */
  uploading?: PickedFile;
  canChange: boolean;
  onAdd: (photo: PickedFile) => void;
  onRemove: () => void;
}

/** The photo on the customer's mobile tickets. */
export const QorbPhoto = ({ photo, uploading, canChange, onAdd, onRemove }: QorbPhotoProps) => {
  const { margins } = useTheme();
  const shown = uploading ?? photo;
  return (
    <FilePicker
      value={shown ? [shown] : []}
      onFileAdd={onAdd}
      onFileRemove={canChange ? onRemove : undefined}
      max={1}
      label="plan.delivery.qorb.uploadBtn"
      enableDocumentUpload={false}
      galleryGridColumnNum={1}
      containerStyles={{ gap: margins.md, marginTop: margins.md }}
      showUploadButton={canChange}
      loading={Boolean(uploading)}
      cropEnabled
      cropWidth={getWidthWithScaleFactor(182)}
      cropHeight={getHeightWithScaleFactor(225)}
    />
  );
};
