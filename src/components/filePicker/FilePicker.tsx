import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  FilePickerOptionsModal,
  type FilePickerOptionsModalHandle,
} from './FilePickerOptionsModal';
import {
  FilePickerSelectedGallery,
  type FilePickerSelectedGalleryProps,
} from './FilePickerSelectedGallery';
import type { FileRecord } from './fileRecords';
import { type FileSourcesProps, useFileSources } from './useFileSources';

export interface FilePickerHandle {
  readonly toggleOptionsModal: () => void;
}

export type FilePickerProps = FileSourcesProps & {
  /** The caller's own list; change it with `addFile` and `removeFile`. */
  value: readonly FileRecord[];
  /** Without it files cannot be removed, so a full list does not disable the picker. */
  onFileRemove?: (file: FileRecord) => void;
  max?: number;
  /** The button's text; an empty one hides the button. */
  label?: MessageId | '';
  /** An empty one lets the children speak for themselves. */
  srLabel?: MessageId | '';
  disabled?: boolean;
  /** Replaces the button. */
  children?: ReactNode;
  showUploadButton?: boolean;
  /** Replaces the question where to pick from. */
  onDocumentUploadPress?: () => void;
  enableDocumentUpload?: boolean;
  showGallery?: boolean;
  galleryComponent?: ComponentType<FilePickerSelectedGalleryProps>;
  galleryGridColumnNum?: number;
  galleryGridGutter?: number;
  galleryStyle?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  loading?: boolean;
  ref?: Ref<FilePickerHandle>;
};

export const FilePicker = ({
  value,
  onFileRemove,
  max = 1,
  label = 'forms.filePicker.trigger',
  srLabel = 'forms.filePicker.sr.trigger',
  disabled = false,
  children,
  showUploadButton = true,
  onDocumentUploadPress,
  enableDocumentUpload = true,
  showGallery = true,
  galleryComponent: Gallery = FilePickerSelectedGallery,
  galleryGridColumnNum,
  galleryGridGutter,
  galleryStyle,
  containerStyles,
  loading,
  ref,
  ...sourcesProps
}: FilePickerProps) => {
  const formatMessage = useFormatMessage();
  const sources = useFileSources(sourcesProps);
  const options = useRef<FilePickerOptionsModalHandle>(null);
  useImperativeHandle(
    ref,
    () => ({ toggleOptionsModal: () => options.current?.toggleModal() }),
    [],
  );

  const isMultiple = max > 1;
  const isMaxed = value.length >= max;
  const isDisabled = disabled || (isMaxed && !!onFileRemove);
  const { cropEnabled, cropWidth, cropHeight } = sourcesProps;

  return (
    <View style={containerStyles}>
      {showUploadButton && (
        <FilePickerOptionsModal
          {...sources}
          ref={options}
          label={label && formatMessage(label, { isMultiple })}
          srLabel={
            srLabel
              ? formatMessage(srLabel, {
                  isMultiple,
                  isMaxed,
                  isDisabled,
                  max,
                  selectedCount: value.length,
                })
              : undefined
          }
          disabled={isDisabled}
          enableDocumentUpload={enableDocumentUpload}
          onDocumentUploadPress={onDocumentUploadPress}
        >
          {children}
        </FilePickerOptionsModal>
      )}
      {showGallery && (
        <Gallery
          files={value}
          isMultiple={isMultiple}
          maxUploads={max}
          onRemoveFile={onFileRemove}
          numColumns={galleryGridColumnNum}
          gutterSize={galleryGridGutter}
          cropEnabled={cropEnabled}
          cropWidth={cropWidth}
          cropHeight={cropHeight}
          galleryStyle={galleryStyle}
          loading={loading}
        />
      )}
    </View>
  );
};
