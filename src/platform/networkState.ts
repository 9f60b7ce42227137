import {
  addNetworkStateListener,
  getNetworkStateAsync,
  NetworkStateType,
  type NetworkState as ReportedState,
} from 'expo-network';

export interface NetworkState {
  /** In lower case, such as "wifi", "cellular" or "none". */
  readonly type: string;
  /** Null while the phone cannot tell. It says nothing about the internet behind the connection. */
  readonly isConnected: boolean | null;
  /** Of the Wi-Fi, up to 100, where the phone tells it. */
  readonly wifiStrength?: number | null;
  /** Such as "4g", where the phone tells it. */
  readonly cellularGeneration?: string | null;
}

const read = ({ type = NetworkStateType.UNKNOWN, isConnected }: ReportedState): NetworkState => ({
  type: type.toLowerCase(),
  isConnected: type === NetworkStateType.NONE ? false : isConnected || null,
});

export const getNetworkState = async () => read(await getNetworkStateAsync());

/** Tells the present state first, then every change, until the returned function is called. */
export const subscribeToNetworkState = (listener: (state: NetworkState) => void) => {
  let isWaitingForFirst = true;
  const tell = (state: NetworkState) => {
    isWaitingForFirst = false;
    listener(state);
  };
  const subscription = addNetworkStateListener((state) => tell(read(state)));
  getNetworkState().then(
    (state) => {
      if (isWaitingForFirst) {
        tell(state);
      }
    },
    () => {},
  );
  return () => {
    isWaitingForFirst = false;
    subscription.remove();
  };
};
