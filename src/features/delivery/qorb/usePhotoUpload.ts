import { useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRecord } from '@/model/build';
import type { PickedFile } from '@/platform/imagePicker';
import { showSystemAlert } from '@/platform/systemAlert';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { checkPhoto, getPhotoRefusal } from '../holder/checkPhoto';

const IN_USE = 'Customer already has a photo uploaded';

const isPhotoInUse = (failure: unknown) => {
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  return isRecord(body) && isRecord(body.errors) && body.errors.message === IN_USE;
};

/** Sends a photo for the customer's mobile tickets, and tells why if that is not possible. */
export const usePhotoUpload = (send: (photo: PickedFile) => Promise<unknown>) => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const [uploading, setUploading] = useState<PickedFile>();

  const showFailure = (failure: unknown) => {
    if (isPhotoInUse(failure)) {
      showSystemAlert('', formatMessage('qorbs.photoUpdateError'));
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

  const upload = async (photo: PickedFile) => {
    const fault = await checkPhoto(photo);
    if (fault) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage(fault));
      return;
    }
    setUploading(photo);
    try {
      await send(photo);
    } catch (failure) {
      showFailure(failure);
    } finally {
      setUploading(undefined);
    }
  };

  return { uploading, upload };
};
