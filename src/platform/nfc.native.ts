import { NativeEventEmitter, NativeModules } from 'react-native';
import { NFC } from '@/config/nfc';
import type { SubscribeToNfc } from './nfc';

const { NFCModule: nfcModule } = NativeModules;

export const subscribeToNfc: SubscribeToNfc = (listener) => {
  if (!nfcModule) {
    return () => {};
  }
  const subscription = new NativeEventEmitter(nfcModule).addListener(NFC.EVENT_NAME, listener);
  return () => subscription.remove();
};
