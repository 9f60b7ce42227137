import { useEffect } from 'react';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import type { AppDispatch } from '@/store/state';
import { type AppVersioningOptions, useAppVersioning } from './useAppVersioning';

/**
 * `useAppVersioning` whose answers also set the feature flags and the app configuration; until the
 * first answer, and without one, the tenant's defaults hold.
 */
export const useFeatureAndVersioning = ({
  dispatch,
  ...options
}: AppVersioningOptions & { readonly dispatch: AppDispatch }) => {
  const versioning = useAppVersioning(options);
  const { isLoading, extraInfo } = versioning.appValidationInfo;

  useEffect(() => {
    if (!isLoading) {
      dispatch(setFeatureFlags({ features: extraInfo.features, config: extraInfo.config }));
    }
  }, [isLoading, extraInfo, dispatch]);

  return versioning;
};
