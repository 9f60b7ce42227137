import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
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
  /** The caller's own list, changed with `addFile` and `removeFile`. */
  value: readonly FileRecord[];
  /** Without it the gallery has no remove buttons, and a full list is no hindrance to picking. */
  onFileRemove?: (file: FileRecord) => void;
  max?: number;
  /** Of the trigger's text; an empty one leaves the button out. */
  label?: MessageId | '';
  srLabel?: MessageId;
  disabled?: boolean;
  /** The trigger, in place of the button. */
  children?: ReactNode;
  showUploadButton?: boolean;
  /** Run in place of asking for the source. */
  onDocumentUploadPress?: () => void;
  enableDocumentUpload?: boolean;
  showGallery?: boolean;
  galleryComponent?: ComponentType<FilePickerSelectedGalleryProps>;
  galleryGridColumnNum?: number;
  galleryGridGutter?: number;
  galleryStyle?: StyleProp<ViewStyle>;
  /** Of the column that holds trigger and gallery. */
  containerStyles?: StyleProp<ViewStyle>;
  loading?: boolean;
  ref?: Ref<FilePickerHandle>;
};

/** Adds photos and documents to a form and shows those it has. */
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
    <Column style={containerStyles}>
      {showUploadButton && (
        <FilePickerOptionsModal
          {...sources}
          ref={options}
          label={label && formatMessage(label, { isMultiple })}
          srLabel={formatMessage(srLabel, {
            isMultiple,
            isMaxed,
            isDisabled,
            max,
            selectedCount: value.length,
          })}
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
    </Column>
  );
};

const Column = styled.View({});
