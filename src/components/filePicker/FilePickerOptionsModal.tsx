import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Camera, Pdf, PhotoLibrary } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

/** Takes the function that closes the modal and returns the press handler of a source. */
type SourcePress = (close: () => void) => () => void;

export interface FilePickerOptionsModalHandle {
  readonly toggleModal: () => void;
}

type FilePickerOptionsModalProps = {
  /** The button's text; without one there is no button. */
  label?: string;
  srLabel?: string;
  disabled?: boolean;
  /** Replaces the button. */
  children?: ReactNode;
  enableDocumentUpload?: boolean;
  /** Replaces opening the modal. */
  onDocumentUploadPress?: () => void;
  onCameraPress: SourcePress;
  onLibraryPress: SourcePress;
  onDocumentPress: SourcePress;
  ref?: Ref<FilePickerOptionsModalHandle>;
};

const HIDE_DURATION = 30;

export const FilePickerOptionsModal = ({
  label,
  srLabel,
  disabled = false,
  children,
  enableDocumentUpload = true,
  onDocumentUploadPress,
  onCameraPress,
  onLibraryPress,
  onDocumentPress,
  ref,
}: FilePickerOptionsModalProps) => {
  const formatMessage = useFormatMessage();
  const [isVisible, setIsVisible] = useState(false);
  useImperativeHandle(ref, () => ({ toggleModal: () => setIsVisible((before) => !before) }), []);

  const close = () => setIsVisible(false);
  const button = label ? <PrimaryButton disabled={disabled}>{label}</PrimaryButton> : null;
  return (
    <>
      <Pressable
        role="button"
        aria-label={srLabel}
        disabled={disabled}
        onPress={onDocumentUploadPress ?? (() => setIsVisible(true))}
      >
        {children ?? button}
      </Pressable>
      <BottomSheet
        isVisible={isVisible}
        onClose={close}
        hideDuration={HIDE_DURATION}
        label={formatMessage('forms.filePicker.modal.title')}
      >
        <Panel>
          <TitleBlock>
            <Title role="heading">{formatMessage('forms.filePicker.modal.title')}</Title>
          </TitleBlock>
          <PrimaryButton icon={Camera} onPress={onCameraPress(close)}>
            {formatMessage('forms.filePicker.modal.optionCamera')}
          </PrimaryButton>
          <PrimaryButton icon={PhotoLibrary} onPress={onLibraryPress(close)}>
            {formatMessage('forms.filePicker.modal.optionLibrary')}
          </PrimaryButton>
          {enableDocumentUpload && (
            <PrimaryButton icon={Pdf} onPress={onDocumentPress(close)}>
              {formatMessage('forms.filePicker.modal.optionDocUpload')}
            </PrimaryButton>
          )}
        </Panel>
        <CancelBox role="button" onPress={close}>
          <CancelText>{formatMessage('forms.filePicker.modal.close')}</CancelText>
        </CancelBox>
      </BottomSheet>
    </>
  );
};

const Panel = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const TitleBlock = styled.View(({ theme }) => ({
  paddingBottom: theme.paddings.sm,
  borderBottomWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: 18,
  textAlign: 'center',
}));

const CancelBox = styled.Pressable(({ theme }) => ({
  justifyContent: 'center',
  minHeight: 44,
  marginTop: theme.margins.md,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const CancelText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: 16,
  fontWeight: 'bold',
  textAlign: 'center',
}));
