import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { Middleware, SWRConfiguration } from 'swr';
import { getAppState, onReturnToForeground } from '@/platform/appState';
import { subscribeToNetworkState } from '@/platform/networkState';
import { type GatewayError, isRefusedByBackEnd } from './gateway/gatewayError';

let isOffline = false;

/** What SWR cannot find out by itself on a phone; for the whole app. */
export const phoneSigns = {
  isVisible: () => getAppState() !== 'background',
  isOnline: () => !isOffline,
  initFocus: onReturnToForeground,
  initReconnect: (onReconnect: () => void) =>
    subscribeToNetworkState(({ isConnected }) => {
      const wasOffline = isOffline;
      isOffline = isConnected === false;
      if (wasOffline && !isOffline) {
        onReconnect();
      }
    }),
};

/**
 * The back end no longer knows what was asked for, so asking again is of no use. A gateway that restarts answers
 * with the same status.
 */
const isGone = (failure?: Partial<GatewayError>) =>
  failure?.status === 404 && isRefusedByBackEnd(failure);

/**
 * For data that changes by itself, as in `useSWR(key, read, readLive(interval))`: reads it while its
 * screen is in front, and at once when the screen comes back. After a failure the next read comes at
 * its usual time.
 */
export const readLive = (interval: number, isRefreshed = true): SWRConfiguration => ({
  use: [whileInFront],
  refreshInterval: isRefreshed ? interval : 0,
  shouldRetryOnError: (error) => !isGone(error),
  onErrorRetry: (_error, _key, { isVisible }, read, options) => {
    if (interval > 0) {
      // Who has left the app by then reads on return.
      setTimeout(() => isVisible() && read(options), interval);
    }
  },
});

const whileInFront: Middleware = (useRead) => (key, fetcher, config) => {
  const navigation = useNavigation();
  const read = useRead(key, fetcher, { ...config, isPaused: () => !navigation.isFocused() });
  const { mutate } = read;

  // At the same moment as SWR's first read, which may find the screen not yet in front.
  useLayoutEffect(() => {
    let wasAway = !navigation.isFocused();
    const stops = [
      navigation.addListener('blur', () => {
        wasAway = true;
      }),
      navigation.addListener('focus', () => {
        if (wasAway) {
          wasAway = false;
          mutate();
        }
      }),
    ];
    return () => {
      for (const stop of stops) {
        stop();
      }
    };
  }, [navigation, mutate]);
  return read;
};
