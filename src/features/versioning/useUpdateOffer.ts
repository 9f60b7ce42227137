import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { Routes } from '@/config/routes';
import { updates } from '@/platform/updates';
import { useSelector } from '@/store/hooks';
import { getEASUpdate } from './easUpdateSlice';

const MOST_ATTEMPTS_BEFORE = 2;
const PAUSE_MS = 2 * 60 * 1000;

/** When an update of the app is available, opens its screen first and then returns to this one. */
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
        // Without a response, there is nothing to offer.
        .catch(() => {});
      return () => {
        isFocused = false;
      };
    }, [attemptEASUpdateCount, timeStamp, navigation, targetRoute]),
  );
};
