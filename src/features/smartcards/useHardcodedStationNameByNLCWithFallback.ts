import { useEffect, useMemo } from 'react';
import { getStationNameByNLC } from '@/model/stations/stationList';
import { useStation } from '@/services/stations';
import { captureMessage } from '@/services/telemetry/crashReporting';

/** The name of a ticket's station; the back end is asked for those that the app does not know. */
export const useHardcodedStationNameByNLCWithFallback = (nlc = '') => {
  const known = useMemo(() => (nlc ? getStationNameByNLC(nlc)?.name : undefined), [nlc]);
  const isMissing = nlc !== '' && !known;
  const { data, loading, error } = useStation(nlc, isMissing, false);

  useEffect(() => {
    if (isMissing) {
      captureMessage(
        `useHardcodedStationNameByNLCWithFallback Warning: The station with NLC (${nlc}) is missing in the stations.json (Fallback was used)`,
        { level: 'warning', extra: { nlc } },
      );
    }
  }, [nlc, isMissing]);

  return { name: known ?? data?.name, loading: isMissing && loading, error };
};
