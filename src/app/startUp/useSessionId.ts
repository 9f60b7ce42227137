import { useEffect, useEffectEvent, useState } from 'react';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { StoredItem } from '@/config/storageKeys';
import { SESSION_EXPIRY_TIME } from '@/config/timeouts';
import { onAppStateChange } from '@/platform/appState';
import { getDeviceUniqueId } from '@/platform/installation';
import { deleteItem, getItem, setItem } from '@/services/storage';
import { getLastActivity, setLastActivity } from '@/services/telemetry/analyticsSlice';
import { mixpanelRegisterSuperProperty } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';

const CHECK_INTERVAL_MS = 60_000;

/** Product analytics counts what a customer does as one session, until nothing happens for a while. */
export const useSessionId = () => {
  const dispatch = useDispatch();
  const lastActivity = useSelector(getLastActivity);
  const [sessionId, setSessionId] = useState('');

  const begin = async () => {
    const id = `${await getDeviceUniqueId()}-${Date.now()}`;
    setSessionId(id);
    dispatch(setLastActivity(Date.now()));
    await setItem(StoredItem.SESSION_ID, id);
  };

  const resume = useEffectEvent(async () => {
    const stored = await getItem(StoredItem.SESSION_ID);
    if (stored && lastActivity && Date.now() - lastActivity < SESSION_EXPIRY_TIME) {
      setSessionId(stored);
      dispatch(setLastActivity(Date.now()));
    } else {
      await begin();
    }
  });

  const renewIfExpired = useEffectEvent(async () => {
    if (lastActivity && Date.now() - lastActivity >= SESSION_EXPIRY_TIME) {
      await deleteItem(StoredItem.SESSION_ID);
      await begin();
    }
  });

  useEffect(() => {
    resume().catch(() => {});
    return onAppStateChange((state) => {
      if (state === 'active') {
        renewIfExpired().catch(() => {});
      }
    });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each activity begins the wait anew
  useEffect(() => {
    const timer = setInterval(() => renewIfExpired().catch(() => {}), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [lastActivity]);

  useEffect(() => {
    if (sessionId) {
      mixpanelRegisterSuperProperty(MIXPANEL_PROPERTY.SESSION_ID, sessionId);
    }
  }, [sessionId]);

  return sessionId;
};
