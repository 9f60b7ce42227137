export interface NetworkState {
  /** Such as "wifi", "cellular" or "none". */
  readonly type: string;
  /** Null while the phone cannot tell. It says nothing about the internet behind the connection. */
  readonly isConnected: boolean | null;
  /** Of the Wi-Fi, up to 100, where the phone tells it. */
  readonly wifiStrength?: number | null;
  /** Such as "4g", where the phone tells it. */
  readonly cellularGeneration?: string | null;
}

export type GetNetworkState = () => Promise<NetworkState>;

/** Tells the present state first, then every change, until the returned function is called. */
export type SubscribeToNetworkState = (listener: (state: NetworkState) => void) => () => void;

/** A browser knows whether there is a connection, not of what kind. */
const read = (): NetworkState =>
  navigator.onLine ? { type: 'unknown', isConnected: true } : { type: 'none', isConnected: false };

export const getNetworkState: GetNetworkState = async () => read();

export const subscribeToNetworkState: SubscribeToNetworkState = (listener) => {
  let isListening = true;
  const tell = () => {
    if (isListening) {
      listener(read());
    }
  };
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  queueMicrotask(tell);
  return () => {
    isListening = false;
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};
