import { useCallback } from 'react';
import { lazyLayer } from '@/components/lazyLayer';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { isUpdateDue } from '@/services/versioning/useAppVersioning';
import { useFeatureAndVersioning } from '@/services/versioning/useFeatureAndVersioning';
import { useDispatch } from '@/store/hooks';
import { startUpFlags } from './startUpFlags';

const ForceUpdate = lazyLayer(
  async () => (await import('@/features/versioning/ForceUpdate')).ForceUpdate,
);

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
