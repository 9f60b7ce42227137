import { useRef, useState } from 'react';
import useSWR from 'swr';
import { FilePicker, type FilePickerHandle } from '@/components/filePicker/FilePicker';
import { BannerComponent } from '@/components/status/BannerComponent';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { getHeightWithScaleFactor, getWidthWithScaleFactor } from '@/components/text/screenScale';
import { BannerState } from '@/config/home';
import { getQorbsImage } from '@/features/tickets/getQorbsImage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { useQorbPhotoUpload } from '@/services/files/useQorbPhotoUpload';
import { useSession } from '@/services/session/useSession';
import { useTheme } from '@/theme/ThemeProvider';
import { PreferenceSection } from '../PreferenceSection';
import { PhotoChangeConfirmationModal } from './PhotoChangeConfirmationModal';
import { PhotoRequirements } from './PhotoRequirements';
import { changeQorbsImage } from './requests';
import { useQorbsImageChanges } from './useQorbsImageChanges';

/** A dialog must have gone before the next one comes. */
const PICKER_DELAY = 500;

/** The photo on the customer's mobile tickets, if there is one, and the way to change it. */
export const QorbImageItem = () => {
  const formatMessage = useFormatMessage();
  const { margins } = useTheme();
  const { customerId } = useSession();
  const { data: stored, isLoading: isFetching } = useSWR(
    customerId ? (['qorbsImage', customerId] as const) : null,
    ([, id]) => getQorbsImage(id),
    // Most customers have none.
    { shouldRetryOnError: false },
  );
  const { changes, isLoading, isError, mutateImageChanges } = useQorbsImageChanges(customerId);
  const [picked, setPicked] = useState<PickedFile>();
  const [isConfirming, setIsConfirming] = useState(false);
  const picker = useRef<FilePickerHandle>(null);

  const { uploading, upload } = useQorbPhotoUpload(async (photo) => {
    await changeQorbsImage(customerId, photo);
    mutateImageChanges();
    setPicked(photo);
  });
  const confirm = () => {
    setIsConfirming(false);
    setTimeout(() => picker.current?.toggleOptionsModal(), PICKER_DELAY);
  };

  if (isFetching || isLoading) {
    return <ScreenLoading fixedHeight />;
  }
  const photo = picked ?? (stored && { name: 'photo', type: 'image/jpeg', uri: stored });
  if (!photo || isError) {
    return null;
  }
  const pendingNote = [
    formatMessage('preferences.qorbPhoto.pending.message_1'),
    formatMessage('preferences.qorbPhoto.pending.message_2').trimStart(),
  ].join(' ');

  return (
    <PreferenceSection titleKey="preferences.journeyAlerts.qorbPhoto">
      {changes.length > 0 ? (
        <BannerComponent state={BannerState.WARNING} title={pendingNote} />
      ) : (
        <>
          <FilePicker
            ref={picker}
            value={[photo]}
            onFileAdd={upload}
            max={1}
            label="plan.delivery.qorb.uploadBtn"
            enableDocumentUpload={false}
            onDocumentUploadPress={() => setIsConfirming(true)}
            galleryGridColumnNum={1}
            containerStyles={{ flexDirection: 'column-reverse', gap: margins.md }}
            loading={Boolean(uploading)}
            cropEnabled
            cropWidth={getWidthWithScaleFactor(182)}
            cropHeight={getHeightWithScaleFactor(225)}
          />
          <PhotoRequirements />
        </>
      )}
      <PhotoChangeConfirmationModal
        isVisible={isConfirming}
        title={formatMessage('preferences.qorbPhoto.confirmationModal.title')}
        text={formatMessage('preferences.qorbPhoto.confirmationModal.content')}
        leftButtonText={formatMessage('preferences.qorbPhoto.confirmationModal.cancel')}
        onLeftBtnPress={() => setIsConfirming(false)}
        rightButtonText={formatMessage('preferences.qorbPhoto.confirmationModal.confirm')}
        onRightBtnPress={confirm}
      />
    </PreferenceSection>
  );
};
