import { useEffect } from 'react';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import type { AppDispatch } from '@/store/state';
import { type AppVersioningOptions, unanswered, useAppVersioning } from './useAppVersioning';

/**
 * Like `useAppVersioning`, but also applies the feature flags and the configuration in the
 * response. Until there is one, those in force stay.
 */
export const useFeatureAndVersioning = ({
  dispatch,
  ...options
}: AppVersioningOptions & { readonly dispatch: AppDispatch }) => {
  const versioning = useAppVersioning(options);
  const { isLoading, extraInfo } = versioning.appValidationInfo;

  useEffect(() => {
    if (!isLoading && extraInfo !== unanswered) {
      dispatch(setFeatureFlags({ features: extraInfo.features, config: extraInfo.config }));
    }
  }, [isLoading, extraInfo, dispatch]);

  return versioning;
};
