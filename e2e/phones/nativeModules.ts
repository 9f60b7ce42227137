/**
 * Plays what a phone has in its own language, below the libraries' JavaScript. A new library may need its
 * module here: the journey then fails with the module's name.
 */
import { NativeModulesProxy } from 'expo-modules-core';
import { NativeModules, Platform, UIManager } from 'react-native';
import { version as nitroVersion } from 'react-native-nitro-modules/package.json';
import { androidNetworking, iosNetworking } from './networking';

const listening = { addListener: () => {}, removeListeners: () => {} };

const modules = {
  Networking: { ...listening, ...(Platform.OS === 'ios' ? iosNetworking : androidNetworking) },
  NitroModules: {
    install: () => void Object.assign(globalThis, { NitroModulesProxy: { version: nitroVersion } }),
  },
  ReactNativeBlobUtil: {
    ...listening,
    getConstants: () => ({}),
    fetchBlob: () => {},
    fetchBlobForm: () => {},
  },
  RNCNetInfo: {
    ...listening,
    configure: () => {},
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 47, bottom: 34, left: 0, right: 0 },
      },
    }),
  },
  RNCWebViewModule: {},
};
for (const [name, value] of Object.entries(modules)) {
  Object.defineProperty(NativeModules, name, { value, configurable: true });
}

// The preset brings most of Expo's modules, whose functions do nothing.
delete NativeModulesProxy.ExpoGo;
for (const module of Object.values(NativeModulesProxy)) {
  module.addListener = () => ({ remove: () => {} });
}
Object.assign(NativeModulesProxy.ExpoNotificationsEmitter ?? {}, {
  getLastNotificationResponse: () => null,
});
Object.assign(globalThis.expo.modules, {
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => {} },
  WebCookies: { getAll: async () => '', set: async () => {}, clearAll: async () => {} },
});

UIManager.getViewManagerConfig = () => ({ Commands: {} });

// The toolkit sets these up before an app's script, the preset does not.
Object.defineProperty(globalThis, 'navigator', { value: { product: 'ReactNative' } });
// biome-ignore lint/suspicious/noReactNativeDeepImports: phones have it as a global.
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;

// What a library still waits for must not hold up the end of the run.
const { setTimeout: start } = globalThis;
globalThis.setTimeout = Object.assign(
  (...args: Parameters<typeof start>) => start(...args).unref(),
  start,
);
