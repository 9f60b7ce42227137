import { useEffect } from 'react';
import { restoreFeatureFlags, setFeatureFlags } from '@/services/settings/settingsSlice';
import type { AppDispatch } from '@/store/state';
import { type AppVersioningOptions, unanswered, useAppVersioning } from './useAppVersioning';

/**
 * Like `useAppVersioning`, but also applies the feature flags and the configuration in the
 * response. Until there is one, those in force stay; after a failure, what the back end said last is
 * in force again.
 */
export const useFeatureAndVersioning = ({
  dispatch,
  ...options
}: AppVersioningOptions & { readonly dispatch: AppDispatch }) => {
  const versioning = useAppVersioning(options);
  const { isLoading, hasFailed, extraInfo } = versioning.appValidationInfo;

  useEffect(() => {
    if (isLoading) {
      return;
    }
    if (hasFailed) {
      dispatch(restoreFeatureFlags());
    } else if (extraInfo !== unanswered) {
      dispatch(setFeatureFlags({ features: extraInfo.features, config: extraInfo.config }));
    }
  }, [isLoading, hasFailed, extraInfo, dispatch]);

  return versioning;
};
