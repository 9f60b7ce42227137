import { useEffect, useEffectEvent } from 'react';
import { Config } from '@/config/Config';
import { HVL_USER_CENTRICS_VALUES } from '@/config/consent';
import { getNetworkState } from '@/platform/networkState';
import { attribution } from '@/platform/vendors/attribution';
import { consentManagement } from '@/platform/vendors/consent';
import { withTimeout } from '@/platform/withTimeout';
import { setIsConcentReady } from '@/services/settings/settingsSlice';
import { useDispatch } from '@/store/hooks';
import { enableSDKs } from './enableSDKs';

const followCustomer = async (settingsId: string, sessionId: string) => {
  try {
    consentManagement.configure(settingsId);
    if ((await getNetworkState()).isConnected === false) {
      attribution.setTrackingEnabled(false);
      return;
    }
    // Nothing is on screen meanwhile: a network that does not answer must not keep it so.
    const { shouldCollectConsent, consents } = await withTimeout(
      consentManagement.getStatus(),
      Config.appInitialLoadTimeout,
    );
    await enableSDKs(
      shouldCollectConsent ? (await consentManagement.showFirstLayer()).consents : consents,
      sessionId,
    );
  } catch {
    attribution.setTrackingEnabled(false);
  }
};

/** Once the app is ready: switches on what the customer allows, and asks for it the first time. */
export const useConsentStep = (isAppReady: boolean, sessionId: string) => {
  const dispatch = useDispatch();

  const settle = useEffectEvent(async () => {
    const settingsId = Config.userCentricsSettingsId;
    try {
      await (settingsId
        ? followCustomer(settingsId, sessionId)
        : enableSDKs(HVL_USER_CENTRICS_VALUES, sessionId));
    } catch {
      // What could not be switched on stays off.
    }
    dispatch(setIsConcentReady(true));
  });

  useEffect(() => {
    if (isAppReady) {
      settle();
    }
  }, [isAppReady]);
};
