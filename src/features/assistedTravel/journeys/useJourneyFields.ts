import { useEffect, useEffectEvent, useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { showSystemAlert } from '@/platform/systemAlert';
import { getStation } from '@/services/stations';

export interface JourneyStart {
  /** The stations are used only if both are known. */
  readonly departingStationNlc?: string;
  readonly arrivalStationNlc?: string;
  /** "yyyy-MM-dd"; the form does not ask for it. */
  readonly departureDate?: string;
  /** "HH:mm" */
  readonly departureTime?: string;
}

interface Stations {
  readonly from?: StationRecord;
  readonly to?: StationRecord;
}

/** Between which stations, and from what time, the customer looks for a train. */
export const useJourneyFields = (start: JourneyStart, onChanged: () => void) => {
  const formatMessage = useFormatMessage();
  const { departingStationNlc, arrivalStationNlc, departureDate } = start;
  const [stations, setStations] = useState<Stations>({});
  const [time, setTime] = useState(start.departureTime);
  const [isInitialising, setIsInitialising] = useState(
    Boolean(departingStationNlc && arrivalStationNlc),
  );

  const findStations = useEffectEvent(async () => {
    try {
      const from = await getStation(departingStationNlc);
      setStations({ from });
      const to = await getStation(arrivalStationNlc);
      setStations({ from, to });
    } catch {
      showSystemAlert(
        formatMessage('journeyForm.alert.heading'),
        formatMessage('journeyForm.alert.initMessage'),
        [{ text: formatMessage('journeyForm.alert.okButton') }],
      );
    } finally {
      setIsInitialising(false);
    }
  });
  useEffect(() => {
    if (isInitialising) {
      findStations();
    }
  }, [isInitialising]);

  const choose = (end: keyof Stations) => (station: StationRecord) => {
    setStations({ ...stations, [end]: station });
    onChanged();
  };
  return {
    ...stations,
    date: departureDate,
    time,
    isInitialising,
    areStationsSame: Boolean(stations.from?.name) && stations.from?.name === stations.to?.name,
    chooseFrom: choose('from'),
    chooseTo: choose('to'),
    chooseTime: (clock: string) => {
      setTime(clock);
      onChanged();
    },
  };
};
