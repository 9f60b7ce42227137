import { useCallback } from 'react';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { startUpFlags } from '@/services/settings/startUpFlags';
import { useDispatch } from '@/store/hooks';
import { ForceUpdate } from './ForceUpdate';
import { isUpdateDue } from './useAppVersioning';
import { useFeatureAndVersioning } from './useFeatureAndVersioning';

export const useInitialAppVersionValidation = () => {
  const dispatch = useDispatch();
  const { validate, appValidationInfo, isSkipped, skip } = useFeatureAndVersioning({
    isLoadingByDefault: true,
    manualTrigger: true,
    dispatch,
  });

  const setDefaultFeatureFlags = useCallback(() => {
    dispatch(setFeatureFlags({ features: startUpFlags, config: {} }));
  }, [dispatch]);

  return {
    validateAppVersion: validate,
    setDefaultFeatureFlags,
    appForceUpdateNode: isUpdateDue({ appValidationInfo, isSkipped }) ? (
      <ForceUpdate appValidationInfo={appValidationInfo} skip={skip} />
    ) : null,
  };
};
