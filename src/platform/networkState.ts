import {
  addEventListener,
  configure,
  type NetInfoState,
  refresh,
} from '@react-native-community/netinfo';

export interface NetworkState {
  /** Such as "wifi", "cellular" or "none". */
  readonly type: string;
  /** Null if unknown. A connection does not mean that the internet can be reached. */
  readonly isConnected: boolean | null;
  /** The Wi-Fi signal strength, up to 100, if the phone reports it. */
  readonly wifiStrength?: number | null;
  /** Such as "4g", if the phone reports it. */
  readonly cellularGeneration?: string | null;
}

// The app itself checks whether the internet can be reached, after a request without a response.
configure({ reachabilityShouldRun: () => false, useNativeReachability: false });

// Chromium tells the library of another kind of connection, but not always of a new one.
for (const event of ['online', 'offline']) {
  globalThis.addEventListener?.(event, () => refresh());
}

const STEP_MS = 50;
const MAX_WAIT_MS = 500;

const read = ({ type, isConnected, details }: NetInfoState): NetworkState => {
  // Only browsers have `onLine`. Without a connection, they report the type as unknown.
  const isOffline = type === 'none' || navigator.onLine === false;
  return {
    type,
    isConnected: isOffline ? false : isConnected || null,
    wifiStrength: type === 'wifi' ? details.strength : undefined,
    cellularGeneration: type === 'cellular' ? details.cellularGeneration : undefined,
  };
};

/** The first states after the start may come before the phone knows its connection. */
export const getNetworkState = async () => {
  let state = read(await refresh());
  for (let waited = 0; state.isConnected === null && waited < MAX_WAIT_MS; waited += STEP_MS) {
    await new Promise((resolve) => setTimeout(resolve, STEP_MS));
    state = read(await refresh());
  }
  return state;
};

/** Calls the listener with the current state, then with every change. Returns how to stop. */
export const subscribeToNetworkState = (listener: (state: NetworkState) => void) =>
  addEventListener((state) => listener(read(state)));

/** Calls the listener each time the phone has a connection again. Returns how to stop. */
export const onReconnect = (listener: () => void) => {
  let isOffline = false;
  return subscribeToNetworkState(({ isConnected }) => {
    const wasOffline = isOffline;
    isOffline = isConnected === false;
    if (wasOffline && !isOffline) {
      listener();
    }
  });
};
