import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRecord } from '@/model/build';
import type { PickedFile } from '@/platform/imagePicker';
import { showSystemAlert } from '@/platform/systemAlert';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { usePhotoUpload } from './usePhotoUpload';

const IN_USE = 'Customer already has a photo uploaded';

const isPhotoInUse = (failure: unknown) => {
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  return isRecord(body) && isRecord(body.errors) && body.errors.message === IN_USE;
};

/** Sends a photo for the customer's mobile tickets; one that a ticket shows needs another way. */
export const useQorbPhotoUpload = (send: (photo: PickedFile) => Promise<unknown>) => {
  const formatMessage = useFormatMessage();
  return usePhotoUpload(send, (failure) => {
    const isInUse = isPhotoInUse(failure);
    if (isInUse) {
      showSystemAlert('', formatMessage('qorbs.photoUpdateError'));
    }
    return isInUse;
  });
};
