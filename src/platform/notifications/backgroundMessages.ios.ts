import {
  getMessaging,
  setBackgroundMessageHandler as setHandler,
} from '@react-native-firebase/messaging';
import { hasModule } from '@/platform/vendors/hasModule';
import type { SetBackgroundMessageHandler } from './backgroundMessages';
import { setBackgroundMessageHandler as setPhoneHandler } from './backgroundMessages.native';
import type { PushMessage } from './push';

export const setBackgroundMessageHandler: SetBackgroundMessageHandler = (handler) => {
  if (hasModule('NativeRNFBTurboMessaging')) {
    setHandler(getMessaging(), async (message) => handler(message as PushMessage));
  } else {
    setPhoneHandler(handler);
  }
};
