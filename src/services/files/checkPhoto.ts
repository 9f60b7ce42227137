import { Image } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import type { PickedFile } from '@/platform/imagePicker';
import { UnreadableFile } from '@/platform/UnreadableFile';
import { isApiGatewayError } from '@/services/gateway/gatewayError';

const kinds: readonly string[] = ['image/jpeg', 'image/png'];

/** The picker makes pictures smaller; one that is still this wide or high was too large for that. */
const TOO_LARGE = 8000;

const getSize = (uri: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

/** Why a picked file cannot be used as a photo; nothing if it can. */
export const checkPhoto = async ({ type, uri }: PickedFile): Promise<MessageId | undefined> => {
  if (!kinds.includes(type)) {
    return 'delivery.photo.otherKind';
  }
  try {
    const { width, height } = await getSize(uri);
    return Math.max(width, height) > TOO_LARGE ? 'delivery.photo.tooLarge' : undefined;
  } catch {
    return 'delivery.photo.broken';
  }
};

const refusals: Readonly<Record<number, MessageId>> = {
  413: 'delivery.photo.tooLarge',
  415: 'delivery.photo.otherKind',
};

/** Why a photo could not be sent, if it is the photo's fault. */
export const getPhotoRefusal = (failure: unknown): MessageId | undefined => {
  if (failure instanceof UnreadableFile) {
    return 'delivery.photo.broken';
  }
  return isApiGatewayError(failure) ? refusals[failure.status ?? 0] : undefined;
};
