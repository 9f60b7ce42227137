import { shallowEqual, useSelector } from '@/store/hooks';
import { getFeatureFlags } from './settingsSlice';

export const useFeatureFlags = () => useSelector(getFeatureFlags, shallowEqual);
