import { useEffect } from 'react';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useMixpanel } from './useMixpanel';

/** Reports a failed read for as long as the failure lasts, not only once. */
export const useFailureEvent = (error: { readonly message?: string } | undefined) => {
  const { mixpanelTrackEvent } = useMixpanel();
  useEffect(() => {
    if (error) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.ERROR, { error_msg: error.message });
    }
  });
};
