import { useEffect } from 'react';
import { useGeoLocation } from '@/services/position/useGeoLocation';
import { useSession } from '@/services/session/useSession';
import { setCrashReportTags, setCrashReportUser } from '@/services/telemetry/crashReporting';
import { checkTokens } from './checkTokens';

/** At the start and after every sign-in and sign-out. Crash reports then tell whose phone this is. */
export const useTokenCheck = () => {
  const { authenticationState, customerId, isAuthenticated } = useSession();
  const { getLocation } = useGeoLocation();
  const customer = isAuthenticated ? customerId : null;

  useEffect(() => {
    let isLatest = true;
    const check = async () => {
      await checkTokens();
      if (!isLatest) {
        return;
      }
      setCrashReportUser(customer);
      setCrashReportTags({ username: customer ? `${customer}` : authenticationState });
      const { isGranted, latitude, longitude } = await getLocation();
      if (isGranted) {
        setCrashReportTags({ lat: latitude, long: longitude });
      }
    };
    check().catch(() => {});
    return () => {
      isLatest = false;
    };
  }, [authenticationState, customer, getLocation]);
};
