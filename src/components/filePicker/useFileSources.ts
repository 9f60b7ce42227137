import { useEffect, useRef } from 'react';
import { Alert } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { choosePdf } from '@/platform/documentPicker';
import type { PictureFit } from '@/platform/fitPicture';
import { hideFile } from '@/platform/formFile';
import { choosePhoto, takePhoto } from '@/platform/imagePicker';
import { requestPhotoPermission } from '@/platform/permissions';
import { openAppSettings } from '@/platform/system';
import type { FileRecord } from './fileRecords';

export type FileSourcesProps = {
  onFileAdd?: (file: FileRecord) => void;
  /** From 0 to 1; has no effect on cropped pictures. */
  quality?: number;
  maxWidth?: number;
  maxHeight?: number;
  cropEnabled?: boolean;
  /** Pictures are cropped only when both are given. */
  cropWidth?: number;
  cropHeight?: number;
  /** Turns other pictures into a JPEG. */
  isJpeg?: boolean;
  /**
   * For documents such as medical letters: photos of them stay out of the phone's photo collection, and
   * what is picked does not outlive the app unless it is sent.
   */
  isPrivate?: boolean;
};

/** Cropped pictures get three times their size on screen, to look sharp on every phone. */
const CROP_SCALE = 3;

type PickFile = () => Promise<FileRecord | undefined>;

const pickOrNothing = (pick: PickFile) => pick().catch(() => undefined);

const pickPrivately = (pick: PickFile) =>
  pickOrNothing(async () => {
    const file = await pick();
    return file && hideFile(file);
  });

/**
 * The press handlers of camera, library and documents; each takes the function that closes the
 * modal.
 */
export const useFileSources = ({
  onFileAdd,
  quality = 0.5,
  maxWidth = 1920,
  maxHeight = 1080,
  cropEnabled = false,
  cropWidth,
  cropHeight,
  isJpeg,
  isPrivate = false,
}: FileSourcesProps) => {
  const formatMessage = useFormatMessage();
  const max = { width: maxWidth, height: maxHeight };
  const pickFile = isPrivate ? pickPrivately : pickOrNothing;
  // A large photo takes a while, in which the caller's list may change.
  const latest = useRef(onFileAdd);
  useEffect(() => {
    latest.current = onFileAdd;
  });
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

      const photo = await pickFile(() => pick({ ...(crop ? { crop } : { quality }), max, isJpeg }));
      if (photo) latest.current?.(photo);
      // After a cancelled crop the modal stays open, as the customer may want another source.
      if (photo || !crop) close();
    };

  return {
    onCameraPress: addPhotoFrom('camera', (fit) => takePhoto(fit, !isPrivate)),
    onLibraryPress: addPhotoFrom('library', choosePhoto),
    onDocumentPress: (close: () => void) => async () => {
      const document = await pickFile(choosePdf);
      if (document) {
        latest.current?.(document);
        close();
      }
    },
  };
};
