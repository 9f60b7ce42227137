import { Image, StyleSheet, View } from 'react-native';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete, Pdf } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { type FileRecord, isDocument, shortenDocumentName } from './fileRecords';

type FilePickerItemProps = {
  file: FileRecord;
  /** Starts at 0. */
  index: number;
  isMultiple: boolean;
  maxUploads?: number;
  onRemove?: (file: FileRecord) => void;
  size: { width: number; height: number };
  captionWidth: number;
  maxNameLength?: number;
  marginBottom: number;
  marginRight: number;
  loading: boolean;
};

export const FilePickerItem = ({
  file,
  index,
  isMultiple,
  maxUploads,
  onRemove,
  size,
  captionWidth,
  maxNameLength,
  marginBottom,
  marginRight,
  loading,
}: FilePickerItemProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  const isPdf = isDocument(file);

  return (
    <View style={{ marginRight }}>
      {loading ? (
        <Placeholder style={[size, { marginBottom }]}>
          <ScreenLoading />
        </Placeholder>
      ) : (
        <Cell style={[size, { marginBottom }]}>
          {isPdf ? (
            <Pdf width={0.4 * size.width} height={0.4 * size.height} />
          ) : (
            <Photo
              source={{ uri: file.uri }}
              aria-label={formatMessage('forms.filePicker.imageItem', { index: index + 1 })}
            />
          )}
          {onRemove && (
            <RemoveButton
              role="button"
              hitSlop={10}
              aria-label={formatMessage('forms.filePicker.sr.imageItem', {
                index: index + 1,
                max: maxUploads,
                multiple: isMultiple,
              })}
              onPress={() => onRemove(file)}
            >
              <Delete width={20} height={20} color={text.primary} />
            </RemoveButton>
          )}
        </Cell>
      )}
      {isPdf && file.name ? (
        <Caption style={{ width: captionWidth }}>
          {shortenDocumentName(file.name, maxNameLength)}
        </Caption>
      ) : null}
    </View>
  );
};

const Placeholder = styled.View(({ theme }) => ({
  borderRadius: theme.radius.sm,
  backgroundColor: theme.forms.filePicker.selectedFileDelete.backgroundColor,
}));

const Cell = styled.View(({ theme }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  borderRadius: theme.radius.sm,
  backgroundColor: theme.forms.filePicker.selectedFileDelete.borderColor,
}));

const Photo = styled(Image).attrs(() => ({ resizeMode: 'cover' as const }))(
  StyleSheet.absoluteFill as object,
);

const RemoveButton = styled.Pressable(({ theme }) => ({
  position: 'absolute',
  top: 8,
  right: 8,
  alignItems: 'center',
  justifyContent: 'center',
  width: 30,
  height: 30,
  borderRadius: 15,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const Caption = styled(BaseText)(({ theme }) => ({
  marginBottom: theme.margins.lg,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm3,
}));
