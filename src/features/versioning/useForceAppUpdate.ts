import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { Routes } from '@/config/routes';
import { useDispatch } from '@/store/hooks';
import { isUpdateDue } from './useAppVersioning';
import { useFeatureAndVersioning } from './useFeatureAndVersioning';

/**
 * Checks for a required update each time the screen opens, and covers the screen if there is one.
 * Returns whether the check is still running.
 */
export const useForceAppUpdate = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { validate, appValidationInfo, isSkipped } = useFeatureAndVersioning({
    manualTrigger: true,
    dispatch,
  });

  useFocusEffect(
    useCallback(() => {
      validate();
    }, [validate]),
  );

  useEffect(() => {
    if (isUpdateDue({ appValidationInfo, isSkipped })) {
      navigation.navigate(Routes.FORCE_UPDATE, { appValidationInfo });
    }
  }, [appValidationInfo, isSkipped, navigation]);

  return appValidationInfo.isLoading;
};
