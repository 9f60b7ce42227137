import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { brightness } from '@/platform/brightness';
import { isIOS } from '@/platform/system';
import { createQueue } from '@/services/tasks/createQueue';

/** What ticket gates can read a code at. */
const READABLE_LEVEL = 0.7;

/** The level to return to. */
let replaced: number | undefined;

/** One after another, or a screen that opens would read the level that the one below has yet to restore. */
const inTurn = createQueue();

const setScreenBrightnessMax = () =>
  inTurn(async () => {
    const level = await brightness.getLevel();
    if (replaced === undefined && level < READABLE_LEVEL) {
      replaced = level;
      await brightness.setLevel(READABLE_LEVEL);
    }
  }).catch(() => {});

const setBrightnessBack = () =>
  inTurn(async () => {
    if (replaced !== undefined) {
      const level = replaced;
      replaced = undefined;
      await brightness.setLevel(level);
    }
  }).catch(() => {});

/**
 * Brightens the screen while a ticket is in front, on iOS only: there the app changes the level of the whole
 * phone, so that it also has to be restored when the customer leaves the app.
 */
export const useTicketBrightness = () => {
  useFocusEffect(
    useCallback(() => {
      if (!isIOS()) {
        return undefined;
      }
      setScreenBrightnessMax();
      const stop = onAppStateChange((state) =>
        state === 'active' ? setScreenBrightnessMax() : setBrightnessBack(),
      );
      return () => {
        stop();
        setBrightnessBack();
      };
    }, []),
  );
};
