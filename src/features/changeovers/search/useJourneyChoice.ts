import { useState } from 'react';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { StationRecord } from '@/model/Station';

type End = 'origin' | 'destination';

const otherEnd: Readonly<Record<End, End>> = { origin: 'destination', destination: 'origin' };

const isSame = (one?: StationRecord, other?: StationRecord) => one?.nlc === other?.nlc;

const takeStations = (ticket?: QorbRecord): Partial<Record<End, StationRecord>> => ({
  origin: ticket?.origin,
  destination: ticket?.destination,
});

/** The stations of the new journey, at first those of the ticket, and which of them cannot stay. */
export const useJourneyChoice = (ticket?: QorbRecord) => {
  const [shownTicket, setShownTicket] = useState(ticket);
  const [stations, setStations] = useState(() => takeStations(ticket));
  const [invalid, setInvalid] = useState({ origin: false, destination: false });
  if (ticket !== shownTicket) {
    setShownTicket(ticket);
    setStations(takeStations(ticket));
  }

  return {
    stations,
    invalid,
    choose: (end: End) => (station: StationRecord) => {
      const other = otherEnd[end];
      const isOtherChosen = stations[other] !== undefined;
      const areSame = isOtherChosen && isSame(station, stations[other]);
      setStations({ ...stations, [end]: station });
      setInvalid({ ...invalid, [end]: areSame, ...(isOtherChosen && { [other]: areSame }) });
    },
    /** Marks what is missing or wrong. Returns whether the journey can be searched for. */
    check: () => {
      const { origin, destination } = stations;
      const areSame = isSame(origin, destination);
      if (origin && destination && !areSame) {
        return true;
      }
      setInvalid({ origin: !origin || areSame, destination: !destination || areSame });
      return false;
    },
  };
};
