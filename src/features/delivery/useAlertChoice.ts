import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NotificationPreference } from '@/features/journeyAlerts/records';
import { useSession } from '@/services/session/useSession';
import { isChannel, withChannels } from './alertChannels';
import type { AlertChoice, AlertPreference } from './deliveryParameters';

const kinds: readonly AlertPreference[] = ['delays', 'timetable', 'station'];

/** The journey alerts that the customer wants with the tickets. */
export const useAlertChoice = (
  channels: NotificationPreference | undefined,
  isAllToday: boolean,
) => {
  const { isAuthenticated } = useSession();
  const isFocused = useIsFocused();
  const [choice, setChoice] = useState<AlertChoice>({ enabled: false, preferences: [] });

  const getDueKinds = useEffectEvent((): readonly AlertPreference[] =>
    isAllToday ? ['delays'] : ['delays', 'timetable'],
  );
  useEffect(() => {
    if (!isAuthenticated) {
      return;
    }
    const due = getDueKinds();
    // Whoever signs in with alerts switched on also gets those that guests cannot have.
    setChoice((before) => {
      const { enabled, preferences } = before;
      const wanted = kinds.filter((one) => due.includes(one) || preferences.includes(one));
      const own = [...(enabled ? wanted : []), ...preferences.filter(isChannel)];
      return withChannels({ ...before, preferences: own }, channels);
    });
  }, [isAuthenticated, channels]);

  useEffect(() => {
    if (isAuthenticated || !isFocused) {
      return;
    }
    setChoice(({ enabled }) =>
      isAllToday
        ? { enabled: false, preferences: [] }
        : { enabled, preferences: ['email', 'timetable'] },
    );
  }, [isAuthenticated, isFocused, isAllToday]);

  return {
    choice,
    setChoice,
    /** The checkout has stored what was ticked: what is read from now on may be newer. */
    noteStored: () =>
      setChoice(({ channelSource, ...stored }) => ({
        ...stored,
        channelSource: channelSource && 'read',
      })),
  };
};
