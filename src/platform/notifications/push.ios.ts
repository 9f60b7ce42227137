import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
} from '@react-native-firebase/messaging';
import { hasModule } from '@/platform/vendors/hasModule';
import type { PushMessage, PushMessaging } from './push';
import { push as phonePush } from './push.native';
import { createTokenMemory } from './tokenMemory';

const tokens = createTokenMemory();

/**
 * The back end sends through the message service, which has tokens of its own for iPhones. Opened messages
 * come through the phone, as those of Android do.
 */
const messageService: PushMessaging = {
  ...phonePush,
  getToken: async () => {
    // At each start, the service has none until the phone has been asked for its own.
    await phonePush.getToken();
    return tokens.remember(await getToken(getMessaging()));
  },
  subscribeToTokens: (listener) =>
    onTokenRefresh(getMessaging(), (token) => {
      if (tokens.isNew(token)) {
        listener(token);
      }
    }),
  subscribeToMessages: (listener) =>
    onMessage(getMessaging(), (message) => listener(message as PushMessage)),
};

export const push = hasModule('NativeRNFBTurboMessaging') ? messageService : phonePush;
