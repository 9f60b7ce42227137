import { useEffect } from 'react';
import { SENTRY_TAG_MAX_NETWORK_STRENGTH, SentryNetworkTag } from '@/config/crashReporting';
import { type NetworkState, subscribeToNetworkState } from '@/platform/networkState';
import { setCrashReportTags } from './crashReporting';

/** The last value of each reachability tag. */
const reachability = new Map<string, boolean>();

export const getIsNetworkReachableFromSentryCache = (
  tag: string = SentryNetworkTag.IS_INTERNET_REACHABLE,
) => reachability.get(tag) ?? false;

export const setNetworkReachableSentryTag = (
  isReachable: boolean,
  tag: string = SentryNetworkTag.IS_INTERNET_REACHABLE,
) => {
  if (getIsNetworkReachableFromSentryCache(tag) !== isReachable) {
    reachability.set(tag, isReachable);
    setCrashReportTags({ [tag]: isReachable });
  }
};

export const resumeIsNetworkReachableSentryTag = (tag?: string) =>
  setNetworkReachableSentryTag(true, tag);

/**
 * Shows in crash reports whether the connection was lost. Tags that `state` lacks keep their
 * values.
 */
export const setNetworkCommonSentryTags = ({
  type,
  isConnected,
  wifiStrength,
  cellularGeneration,
}: NetworkState) => {
  const tags: Record<string, string | boolean> = {
    [SentryNetworkTag.TYPE]: type,
    [SentryNetworkTag.IS_CONNECTED]: isConnected ?? false,
  };
  if (type === 'wifi' && typeof wifiStrength === 'number') {
    tags[SentryNetworkTag.WIFI_STRENGTH] = `${wifiStrength}/${SENTRY_TAG_MAX_NETWORK_STRENGTH}`;
  }
  if (type === 'cellular') {
    tags[SentryNetworkTag.CELLULAR_GENERATION] = cellularGeneration ?? 'not determined';
  }
  if (!isConnected) {
    tags[SentryNetworkTag.IS_INTERNET_REACHABLE] = false;
    reachability.set(SentryNetworkTag.IS_INTERNET_REACHABLE, false);
  }
  setCrashReportTags(tags);
};

export const useAttachedNetworkInfoToSentry = () => {
  useEffect(() => subscribeToNetworkState(setNetworkCommonSentryTags), []);
};
