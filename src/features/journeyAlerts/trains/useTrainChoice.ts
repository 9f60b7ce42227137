import { useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';
import { showSystemAlert } from '@/platform/systemAlert';
import type { FoundJourney } from './getPassengerAssistServices';
import { getClock, getDeparture } from './journeyTimes';
import { getEarlierPage, getLaterPage, type TrainQuery } from './trainPages';
import { useServices } from './useServices';

const MAX_TRAINS = 5;

interface TrainChoiceOptions {
  readonly origin?: StationRecord;
  readonly destination?: StationRecord;
  /** "yyyy-MM-dd" */
  readonly date?: string;
  /** "HH:mm" */
  readonly time?: string;
  /** Whether the train that leaves at `time` is chosen from the start. */
  readonly isTimeOfTrain?: boolean;
  /** The date to search when the customer picks a time. */
  readonly getDate: () => string;
  /** Whether trains of no other date will do. */
  readonly isForOneDate?: boolean;
  /** For a journey whose delays are claimed for automatically, by as many trains as the customer likes. */
  readonly isForClaims?: boolean;
}

const isOnDay = (date: string) => {
  const weekLater = new ServiceTime(date).plus({ weeks: 1 }).formatDate();
  return (journey: FoundJourney) => [date, weekLater].includes(getDeparture(journey).slice(0, 10));
};

/** The stations, the time and the trains that a customer chooses for an alert. */
export const useTrainChoice = ({
  getDate,
  isTimeOfTrain = false,
  isForOneDate = false,
  isForClaims = false,
  ...start
}: TrainChoiceOptions) => {
  const formatMessage = useFormatMessage();
  const [stations, setStations] = useState({ from: start.origin, to: start.destination });
  const [date, setDate] = useState(start.date);
  const [time, setTime] = useState(start.time);
  const [query, setQuery] = useState<TrainQuery | undefined>(
    date && time ? { time: `${date}T${time}:00`, isDepart: true } : undefined,
  );
  const [selected, setSelected] = useState<readonly FoundJourney[]>([]);
  const [awaitedTime, setAwaitedTime] = useState(isTimeOfTrain ? time : undefined);
  const [ended, setEnded] = useState({ earlier: false, later: false });

  const { from, to } = stations;
  const { services, isLoading, error } = useServices(
    query && from?.nlc && to?.nlc
      ? {
          ...query,
          origin: from.nlc,
          destination: to.nlc,
          ...(isForClaims && { delayRepayFiltering: true }),
        }
      : undefined,
    isForOneDate,
  );
  const listed = date ? services?.filter(isOnDay(date)) : undefined;
  const listedDate = listed?.[0] ? getDeparture(listed[0]).slice(0, 10) : undefined;
  const isPaged = services && query && listedDate;
  const earlier = isPaged ? getEarlierPage(services, listedDate, query.time) : undefined;
  const later = isPaged ? getLaterPage(services, listedDate) : undefined;

  if (awaitedTime && services) {
    setAwaitedTime(undefined);
    const train = services.find((service) => getClock(getDeparture(service)) === awaitedTime);
    setSelected(train ? [train] : []);
  }
  // A control that led to the end comes back once there is a page beyond again.
  if ((ended.earlier && earlier?.isLast === false) || (ended.later && later?.isLast === false)) {
    setEnded({
      earlier: ended.earlier && earlier?.isLast !== false,
      later: ended.later && later?.isLast !== false,
    });
  }

  const turnTo = (page: typeof earlier, end: keyof typeof ended) => {
    if (page) {
      setQuery({ time: page.time, isDepart: page.isDepart });
      setEnded({ ...ended, [end]: page.isLast });
    }
  };
  const chooseStation =
    (end: keyof typeof stations) =>
    ({ nlc, crs, name }: StationRecord) => {
      if (nlc === stations[end]?.nlc) {
        return;
      }
      setStations({ ...stations, [end]: { nlc, crs, name } });
      setSelected([]);
      setAwaitedTime(undefined);
    };

  return {
    ...stations,
    chooseFrom: chooseStation('from'),
    chooseTo: chooseStation('to'),
    /** The day that is searched, "yyyy-MM-dd". */
    date,
    time,
    chooseTime: (clock: string) => {
      const searched = getDate();
      setDate(searched);
      setTime(clock);
      setQuery({ time: `${searched}T${clock}:00`, isDepart: true });
      setAwaitedTime(undefined);
    },
    services: listed,
    isLoading,
    hasFailed: Boolean(error),
    selected,
    toggle: (service: FoundJourney) => {
      const others = selected.filter(({ id }) => id !== service.id);
      if (others.length === MAX_TRAINS && !isForClaims) {
        showSystemAlert(
          formatMessage('api.error.title'),
          formatMessage('createAlert.journeyScreen.error.max'),
        );
      } else {
        setSelected(others.length < selected.length ? others : [...selected, service]);
      }
    },
    isEarlierOver: ended.earlier || !earlier,
    isLaterOver: ended.later || !later,
    showEarlier: () => turnTo(earlier, 'earlier'),
    showLater: () => turnTo(later, 'later'),
  };
};

export type TrainChoice = ReturnType<typeof useTrainChoice>;
