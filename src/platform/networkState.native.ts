import {
  addEventListener,
  configure,
  type NetInfoState,
  refresh,
} from '@react-native-community/netinfo';
import type { GetNetworkState, NetworkState, SubscribeToNetworkState } from './networkState';

// Whether the internet is there, the app asks itself once a request gets no answer.
configure({ reachabilityShouldRun: () => false, useNativeReachability: false });

const STEP_MS = 50;
const MAX_WAIT_MS = 500;

const read = ({ type, isConnected, details }: NetInfoState): NetworkState => ({
  type,
  isConnected: type === 'none' ? false : isConnected || null,
  wifiStrength: type === 'wifi' ? details.strength : undefined,
  cellularGeneration: type === 'cellular' ? details.cellularGeneration : undefined,
});

/** The phone finds out while the app starts: the first answers may come before it knows. */
export const getNetworkState: GetNetworkState = async () => {
  let state = read(await refresh());
  for (let waited = 0; state.isConnected === null && waited < MAX_WAIT_MS; waited += STEP_MS) {
    await new Promise((resolve) => setTimeout(resolve, STEP_MS));
    state = read(await refresh());
  }
  return state;
};

export const subscribeToNetworkState: SubscribeToNetworkState = (listener) =>
  addEventListener((state) => listener(read(state)));
