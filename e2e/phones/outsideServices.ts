import { NativeModulesProxy } from 'expo-modules-core';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { USER_CENTRICS_TEMPLATES } from '@/config/consent';
import settings from '../../firebase.json';

/** What the outside services were told, oldest first. */
export const calls: (readonly [operation: string, ...details: readonly unknown[]])[] = [];
export const callsOf = (operation: string) => calls.filter(([name]) => name === operation);

type Answers = Readonly<Record<string, unknown>>;

/** Plays the native part of a service: each function notes that it was called, and answers. */
const play = (name: string, answers: Answers, constants: object = {}) => {
  const functions = Object.entries(answers).map(([operation, answer]) => [
    operation,
    (...details: readonly unknown[]) => {
      calls.push([`${name}.${operation}`, ...details]);
      return typeof answer === 'function' ? answer() : answer;
    },
  ]);
  const listening = { addListener: () => {}, removeListeners: () => {} };
  const value = {
    ...listening,
    ...constants,
    getConstants: () => constants,
    ...Object.fromEntries(functions),
  };
  Object.defineProperty(NativeModules, name, { value, configurable: true });
};

const done = Promise.resolve();
let isEverythingAllowed: boolean | undefined;

/** The customer's answer to the question about consent, which is asked at the next start. */
export const answerConsent = (isAllowed: boolean) => {
  isEverythingAllowed = isAllowed;
};

const getConsents = () =>
  Object.values(USER_CENTRICS_TEMPLATES).map((templateId) => ({
    templateId,
    status: isEverythingAllowed,
  }));

let hasToldToken = false;

const playMessageService = () => {
  play(
    'NativeRNFBTurboApp',
    { eventsNotifyReady: undefined, eventsAddListener: undefined, eventsRemoveListener: undefined },
    {
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: JSON.stringify(settings['react-native']),
    },
  );
  play('NativeRNFBTurboMessaging', {
    getToken: async () => {
      if (!hasToldToken) throw new Error('The phone has not told its token since the start.');
      return 'token of the message service';
    },
    // An iPhone that did this at an earlier start does nothing more.
    registerForRemoteNotifications: done,
    signalBackgroundMessageHandlerSet: undefined,
  });
  play('NativeRNFBTurboAnalytics', {
    getAppInstanceId: async () => 'instance',
    logEvent: done,
    setAnalyticsCollectionEnabled: done,
    setConsent: done,
    setUserId: done,
  });
  const configured = async () => ({ result: null, constants: {} });
  play('NativeRNFBTurboConfig', {
    ensureInitialized: configured,
    fetchAndActivate: configured,
    setConfigSettings: configured,
    setDefaults: configured,
  });
  play('NativeRNFBTurboPerf', { startTrace: done, stopTrace: done });
  play('NativeRNFBTurboFirestore', { settings: done });
  play('NativeRNFBTurboFirestoreCollection', {});
  play('NativeRNFBTurboFirestoreDocument', {
    documentGet: () => Promise.reject(new Error('There is no network.')),
  });
  play('NativeRNFBTurboFirestoreTransaction', {});
};

/** What the phone itself answers when it is asked for its token, and the customer about tracking. */
const playPhone = () => {
  Object.assign(NativeModulesProxy.ExpoPushTokenManager ?? {}, {
    getDevicePushTokenAsync: async () => {
      hasToldToken = true;
      return 'token of the phone';
    },
  });
  Object.assign(globalThis.expo.modules, {
    ExpoTrackingTransparency: { requestPermissionsAsync: async () => ({ granted: true }) },
  });
};

/** The customer opens a push message. */
export const openMessage = (payload: object) => {
  const request = { content: { data: {} }, trigger: { type: 'push', payload } };
  DeviceEventEmitter.emit('onDidReceiveNotificationResponse', { notification: { request } });
};

/** The customer opens a link to the app. */
export const openLink = (params: object) => {
  DeviceEventEmitter.emit('link opened', { params });
};

/** Gives this phone the modules of a build that has every service's key. */
export const playOutsideServices = () => {
  playPhone();
  playMessageService();
  play('RNUsercentricsModule', {
    configure: undefined,
    isReady: async () => ({ shouldCollectConsent: true, consents: [] }),
    showFirstLayer: async () => ({ consents: getConsents() }),
  });
  play(
    'RNBranch',
    {
      disableTracking: undefined,
      logEvent: done,
      logout: undefined,
      notifyNativeToInit: undefined,
      redeemInitSessionResult: async () => null,
      setDMAParamsForEEA: undefined,
      setIdentity: undefined,
      setRequestMetadataKey: undefined,
    },
    { INIT_SESSION_SUCCESS: 'link opened', STANDARD_EVENT_LOGIN: 'LOGIN' },
  );
  play('RNBranchEventEmitter', {});
  play('FBSettings', {
    initializeSDK: undefined,
    setAdvertiserTrackingEnabled: done,
    setAutoLogAppEventsEnabled: undefined,
  });
  play('FBAppEventsLogger', { logEvent: undefined });
  play('FBAccessToken', {});
  play('MixpanelReactNative', {
    identify: done,
    initialize: done,
    registerSuperProperties: done,
    registerSuperPropertiesOnce: done,
    reset: done,
    track: done,
  });
  play('RNSentry', {
    addBreadcrumb: undefined,
    captureEnvelope: done,
    enableNativeFramesTracking: undefined,
    fetchNativeAppStart: done,
    fetchNativeDeviceContexts: done,
    fetchNativeFrames: done,
    fetchNativeRelease: done,
    fetchNativeSdkInfo: done,
    fetchModules: done,
    getNewScreenTimeToDisplay: done,
    initNativeReactNavigationNewFrameTracking: done,
    initNativeSdk: async () => true,
    setAttribute: undefined,
    setContext: undefined,
    setExtra: undefined,
    setTag: undefined,
    setUser: undefined,
  });
};
