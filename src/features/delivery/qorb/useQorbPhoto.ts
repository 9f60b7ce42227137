import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { APIErrorMessage } from '@/config/apiErrors';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRecord } from '@/model/build';
import type { PickedFile } from '@/platform/imagePicker';
import { showSystemAlert } from '@/platform/systemAlert';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { useSession } from '@/services/session/useSession';
import { checkPhoto, getPhotoRefusal } from '../holder/checkPhoto';
import { uploadQorbsImage } from './requests';

const IN_USE = 'Customer already has a photo uploaded';

const isPhotoInUse = (failure: unknown) => {
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  return isRecord(body) && isRecord(body.errors) && body.errors.message === IN_USE;
};

/** The photo on the customer's mobile tickets, which is stored as soon as it is picked. */
export const useQorbPhoto = (stored?: string) => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  /** Null once the customer has removed the photo; missing while the stored one is shown. */
  const [picked, setPicked] = useState<PickedFile | null>();
  const kept = stored ? { name: 'photo', type: 'image/jpeg', uri: stored } : undefined;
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
      await uploadQorbsImage(customerId, photo);
      setPicked(photo);
      if (photo.data) {
        const address = `data:${photo.type};base64,${photo.data}`;
        mutate(['qorbsImage', customerId], address, { revalidate: false });
      }
    } catch (failure) {
      showFailure(failure);
    } finally {
      setUploading(undefined);
    }
  };

  return {
    photo: picked === undefined ? kept : (picked ?? undefined),
    uploading,
    upload,
    /** Takes the photo off the screen only; the back end keeps it until there is another. */
    remove: () => setPicked(null),
  };
};
