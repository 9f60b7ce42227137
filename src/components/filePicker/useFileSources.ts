import { Alert } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { choosePdf } from '@/platform/documentPicker';
import type { PictureFit } from '@/platform/fitPicture';
import { choosePhoto, takePhoto } from '@/platform/imagePicker';
import { openAppSettings } from '@/platform/permissionSettings';
import { requestPhotoPermission } from '@/platform/permissions';
import type { FileRecord } from './fileRecords';

export type FileSourcesProps = {
  onFileAdd?: (file: FileRecord) => void;
  /** Of pictures that are not cropped, from 0 to 1. */
  quality?: number;
  maxWidth?: number;
  maxHeight?: number;
  cropEnabled?: boolean;
  /** Pictures are cropped only when both are given. */
  cropWidth?: number;
  cropHeight?: number;
};

/** Pictures have three times the size at which they are shown. */
const CROP_SCALE = 3;

const pickOrNothing = (pick: () => Promise<FileRecord | undefined>) =>
  pick().catch(() => undefined);

/** What happens when a source is pressed. Each is given how to close the choice of sources. */
export const useFileSources = ({
  onFileAdd,
  quality = 0.5,
  maxWidth = 1920,
  maxHeight = 1080,
  cropEnabled = false,
  cropWidth,
  cropHeight,
}: FileSourcesProps) => {
  const formatMessage = useFormatMessage();
  const max = { width: maxWidth, height: maxHeight };
  const crop =
    cropEnabled && cropWidth && cropHeight
      ? { width: CROP_SCALE * cropWidth, height: CROP_SCALE * cropHeight }
      : undefined;

  const showPermissionAlert = () =>
    Alert.alert(
      formatMessage('forms.filePicker.permission.title'),
      formatMessage('forms.filePicker.permission.content.android'),
      [
        { text: formatMessage('forms.filePicker.permission.cancel'), style: 'cancel' },
        {
          text: formatMessage('forms.filePicker.permission.openSettings'),
          onPress: openAppSettings,
        },
      ],
      { cancelable: true },
    );

  const addPhotoFrom =
    (source: 'camera' | 'library', pick: (fit: PictureFit) => Promise<FileRecord | undefined>) =>
    (close: () => void) =>
    async () => {
      const permission = await requestPhotoPermission(source);
      if (permission === 'blocked') showPermissionAlert();
      if (permission !== 'granted') return;

      const photo = await pickOrNothing(() => pick(crop ? { crop, max } : { quality, max }));
      if (photo) onFileAdd?.(photo);
      // Whoever leaves the cropping may want another source.
      if (photo || !crop) close();
    };

  return {
    onCameraPress: addPhotoFrom('camera', takePhoto),
    onLibraryPress: addPhotoFrom('library', choosePhoto),
    onDocumentPress: (close: () => void) => async () => {
      const document = await pickOrNothing(choosePdf);
      if (document) {
        onFileAdd?.(document);
        close();
      }
    },
  };
};
