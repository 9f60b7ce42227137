import { isAvailableAsync, requestReview } from 'expo-store-review';
import { StoreLinks } from '@/config/appStore';
import type { RateInStore } from './storeReview';
import { isIOS, openAddress } from './system';

const rateInApp = async () => {
  const isPossible = await isAvailableAsync();
  if (isPossible) {
    await requestReview();
  }
  return isPossible;
};

export const rateInStore: RateInStore = async ({ appleAppId, googlePackageName }) => {
  if (await rateInApp().catch(() => false)) {
    return true;
  }
  try {
    await openAddress(
      isIOS() ? `${StoreLinks.IOS}id${appleAppId}` : `${StoreLinks.ANDROID}${googlePackageName}`,
    );
    return true;
  } catch {
    return false;
  }
};
