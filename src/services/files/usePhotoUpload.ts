import { useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { showSystemAlert } from '@/platform/systemAlert';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { useTask } from '@/services/tasks/useTask';
import { checkPhoto, getPhotoRefusal } from './checkPhoto';

/**
 * For photos that go out as soon as they are picked: checks and sends one, and tells why if that is not
 * possible. `explain` tells it in a better way if it can, and returns whether it did.
 */
export const usePhotoUpload = (
  send: (photo: PickedFile) => Promise<unknown>,
  explain?: (failure: unknown) => boolean,
) => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const [uploading, setUploading] = useState<PickedFile>();

  const showFailure = (failure: unknown) => {
    if (explain?.(failure)) {
      return;
    }
    const refusal = getPhotoRefusal(failure);
    const isUnanswered = isApiGatewayError(failure) && !failure.response;
    showSystemAlert(
      formatMessage('api.error.title'),
      refusal
        ? formatMessage(refusal)
        : getFailureText(isUnanswered ? APIErrorMessage.NETWORK_FAIL : APIErrorMessage.UNKNOWN),
    );
  };

  const { run } = useTask(
    async (photo: PickedFile) => {
      const fault = await checkPhoto(photo);
      if (fault) {
        showSystemAlert(formatMessage('api.error.title'), formatMessage(fault));
        return;
      }
      setUploading(photo);
      try {
        await send(photo);
      } finally {
        setUploading(undefined);
      }
    },
    { onFailed: showFailure },
  );

  return {
    /** The photo on its way; show it as loading. */
    uploading,
    upload: run,
  };
};
