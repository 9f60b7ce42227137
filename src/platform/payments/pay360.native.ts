import { NativeEventEmitter, NativeModules } from 'react-native';
import { NFC } from '@/config/nfc';
import type { Pay360Module, SubscribeToPay360 } from './pay360';

const { Pay360Module: nativeModule } = NativeModules;

const refuse = () => {
  throw new Error('This build has no card payments.');
};

export const pay360Module: Pay360Module = nativeModule ?? {
  payGuest: refuse,
  payCardToken: refuse,
};

export const subscribeToPay360: SubscribeToPay360 = (listener) => {
  if (!nativeModule) {
    return () => {};
  }
  const subscription = new NativeEventEmitter(nativeModule).addListener(NFC.EVENT_NAME, listener);
  return () => subscription.remove();
};
