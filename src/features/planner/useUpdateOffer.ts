import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { Routes } from '@/config/routes';
import { updates } from '@/platform/updates';
import { getEASUpdate } from '@/services/updates/easUpdateSlice';
import { useSelector } from '@/store/hooks';

const MOST_ATTEMPTS_BEFORE = 2;
const PAUSE_MS = 2 * 60 * 1000;

/** Leads from a screen that opens to the update of the app, while there is one, and back to it. */
export const useUpdateOffer = (targetRoute: string) => {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { attemptEASUpdateCount, timeStamp } = useSelector(getEASUpdate);

  useFocusEffect(
    useCallback(() => {
      const isTooSoon = timeStamp !== 0 && Date.now() - timeStamp < PAUSE_MS;
      if (attemptEASUpdateCount > MOST_ATTEMPTS_BEFORE || isTooSoon) {
        return;
      }
      let isFocused = true;
      updates
        .checkForUpdate()
        .then((isAvailable) => {
          if (isAvailable && isFocused) {
            navigation.navigate(Routes.EAS_UPDATE, { targetRoute });
          }
        })
        // Without an answer the app stays as it is.
        .catch(() => {});
      return () => {
        isFocused = false;
      };
    }, [attemptEASUpdateCount, timeStamp, navigation, targetRoute]),
  );
};
