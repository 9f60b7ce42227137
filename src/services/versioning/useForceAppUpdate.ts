import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { Routes } from '@/config/routes';
import { useDispatch } from '@/store/hooks';
import { isUpdateDue } from './useAppVersioning';
import { useFeatureAndVersioning } from './useFeatureAndVersioning';

/** For a screen: asks each time it is opened, and covers it while an update is due. */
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
};
