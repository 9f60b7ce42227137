/*
 * Offers the version check to the start of the app, together with the prompt to render if an
 * update is due. Nothing is checked until the caller runs `validateAppVersion`; until then the
 * state counts as loading, so no flags are applied. Skipping turns the prompt back into null.
 */
import { useCallback } from 'react';
import { setStartUpFlags } from '@/services/settings/settingsSlice';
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
    dispatch(setStartUpFlags());
  }, [dispatch]);

  return {
    validateAppVersion: validate,
    setDefaultFeatureFlags,
    appForceUpdateNode: isUpdateDue({ appValidationInfo, isSkipped }) ? (
      <ForceUpdate appValidationInfo={appValidationInfo} skip={skip} />
    ) : null,
  };
};
