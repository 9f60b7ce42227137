import { useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { styled } from '@/theme/styled';
import { FilePickerItem } from './FilePickerItem';
import type { FileRecord } from './fileRecords';

export type FilePickerSelectedGalleryProps = {
  files: readonly FileRecord[];
  isMultiple?: boolean;
  maxUploads?: number;
  /** Without it files cannot be removed. */
  onRemoveFile?: (file: FileRecord) => void;
  numColumns?: number;
  gutterSize?: number;
  /** Of documents, in characters. */
  maxNameLength?: number;
  cropEnabled?: boolean;
  cropWidth?: number;
  cropHeight?: number;
  galleryStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
};

export const FilePickerSelectedGallery = ({
  files,
  isMultiple = false,
  maxUploads,
  onRemoveFile,
  numColumns = 3,
  gutterSize = 10,
  maxNameLength,
  cropEnabled = false,
  cropWidth,
  cropHeight,
  galleryStyle,
  loading = false,
}: FilePickerSelectedGalleryProps) => {
  const window = useWindowDimensions();
  // The gallery is narrower than the screen, so the rows need its measured width.
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const fullWidth = Math.min(window.width, room);
  const cellSize =
    numColumns > 1
      ? Math.floor((fullWidth - gutterSize * (numColumns - 1)) / numColumns)
      : 0.8 * window.width;
  const width = (cropEnabled && cropWidth) || cellSize;
  const height = (cropEnabled && cropHeight) || width;

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width || room)}>
      <Gallery $isSingle={files.length === 1} $isCropped={cropEnabled} style={galleryStyle}>
        {files.map((file, index) => (
          <FilePickerItem
            key={`${file.name} ${file.uri}`}
            file={file}
            index={index}
            isMultiple={isMultiple}
            maxUploads={maxUploads}
            onRemove={onRemoveFile}
            size={{ width, height }}
            captionWidth={cellSize}
            maxNameLength={maxNameLength}
            marginBottom={gutterSize}
            marginRight={(index + 1) % numColumns === 0 ? 0 : gutterSize}
            loading={loading}
          />
        ))}
      </Gallery>
    </View>
  );
};

const Gallery = styled.View<{ $isSingle: boolean; $isCropped: boolean }>(
  ({ theme, $isSingle, $isCropped }) => ({
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: $isSingle ? 'center' : 'flex-start',
    paddingVertical: $isCropped ? 0 : theme.paddings.sm,
  }),
);
