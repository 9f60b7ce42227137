import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { Routes } from '@/config/routes';
import { screenCapture } from '@/platform/screenCapture';

/** No screenshots of the screen while it is in front. */
export const useBlockedScreenshots = (screen: Routes) =>
  useFocusEffect(
    useCallback(() => {
      screenCapture.block(screen).catch(() => {});
      return () => {
        screenCapture.allow(screen).catch(() => {});
      };
    }, [screen]),
  );
