import { copyText } from './clipboard';
import { showSystemAlert } from './systemAlert';

/** Resolves when the sheet is closed, whether or not the customer has shared the message. */
export type OpenShareSheet = (title: string, message: string) => Promise<void>;

/** Most browsers of computers have no share sheet. */
const offerCopy: OpenShareSheet = (title, message) =>
  new Promise((resolve, reject) => {
    const copy = { text: 'Copy', onPress: () => copyText(message).then(resolve, reject) };
    showSystemAlert(title, message, [{ text: 'Close', onPress: resolve, isCancel: true }, copy]);
  });

export const openShareSheet: OpenShareSheet = async (title, message) => {
  if (!navigator.share) {
    return offerCopy(title, message);
  }
  try {
    await navigator.share({ title, text: message });
  } catch (error) {
    const isDismissed = error instanceof DOMException && error.name === 'AbortError';
    if (!isDismissed) {
      throw error;
    }
  }
};
