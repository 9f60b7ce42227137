/*
 * Fills the channels into an alert choice and remembers where they came from, so that a later read
 * may replace a guess but not a tick.
 */
import type { NotificationPreference } from '@/features/journeyAlerts/records';
import type { AlertChoice, AlertPreference } from './deliveryParameters';

export const isChannel = (preference: AlertPreference) =>
  preference === 'app' || preference === 'email';

/**
 * App stands in when no channel is on: undefined or both false gives app, email alone gives email.
 */
const getChannels = ({
  isCloudMessageNotification: isApp = false,
  isEmailNotification: isEmail = false,
}: NotificationPreference = {}): AlertPreference[] => [
  ...(isApp || !isEmail ? (['app'] as const) : []),
  ...(isEmail ? (['email'] as const) : []),
];

/** The choice with the customer's own channels, or a guess until they are read. What was ticked stays. */
export const withChannels = (
  choice: AlertChoice,
  channels: NotificationPreference | undefined,
): AlertChoice =>
  choice.channelSource === 'ticked'
    ? choice
    : {
        ...choice,
        preferences: [
          ...choice.preferences.filter((preference) => !isChannel(preference)),
          ...getChannels(channels),
        ],
        channelSource: channels && 'read',
      };
