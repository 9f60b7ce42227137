import { requireOptionalNativeModule } from 'expo';
import { NativeEventEmitter, type NativeModule, NativeModules } from 'react-native';
import { NFC } from '@/config/nfc';
import type { IsNfcEnabled, NFCEvent, NFCModule, SubscribeToNfc } from './nfc';
import { isIOS } from './system';

export const nfcModule: (NFCModule & NativeModule) | undefined =
  NativeModules.NFCModule ?? undefined;
const rnEventEmitter: NativeModule | undefined = NativeModules.RNEventEmitter ?? undefined;

/** The module may send null for what a card does not tell. */
const leaveOutNulls = (event: object): NFCEvent =>
  JSON.parse(JSON.stringify(event), (_, value) => value ?? undefined);

const subscribeThrough =
  (source?: NativeModule): SubscribeToNfc =>
  (listener) => {
    if (!source) {
      return () => {};
    }
    const subscription = new NativeEventEmitter(source).addListener(NFC.EVENT_NAME, (event) =>
      listener(leaveOutNulls(event)),
    );
    return () => subscription.remove();
  };

export const subscribeToNfc = subscribeThrough(nfcModule);

export const subscribeToScans = subscribeThrough(isIOS() ? rnEventEmitter : nfcModule);

const nfcSwitch = requireOptionalNativeModule<{ isEnabled: IsNfcEnabled }>('NfcSwitch');

/** On iPhones the card reader cannot be switched off. */
export const isNfcEnabled: IsNfcEnabled = async () => nfcSwitch?.isEnabled() ?? true;
