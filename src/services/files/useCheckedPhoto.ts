import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { showSystemAlert } from '@/platform/systemAlert';
import { checkPhoto } from './checkPhoto';

/** Returns a handler for a picked photo, which passes it on unless it cannot be used. */
export const useCheckedPhoto = (onPick: (photo: PickedFile) => void) => {
  const formatMessage = useFormatMessage();
  return async (picked: PickedFile) => {
    const fault = await checkPhoto(picked);
    if (fault) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage(fault));
    } else {
      onPick(picked);
    }
  };
};
