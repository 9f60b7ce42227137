import { useEffect } from 'react';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import type { AppDispatch } from '@/store/state';
import { type AppVersioningOptions, useAppVersioning } from './useAppVersioning';

/**
 * Like `useAppVersioning`, but also applies the feature flags and the configuration in the
 * response. Until there is one, the tenant's defaults apply.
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
