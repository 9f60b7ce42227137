import { getJourneyStatus, getSeverity } from '@/components/journeys/journeyStatus';
import { type DelaySeverity, ServiceMode } from '@/config/journeys';
import { JourneyLiveStatus, LiveTabs, PlatformCategory } from '@/config/liveBoards';
import type { TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { describeTime, type TimeView } from './describeTime';
import type { LiveBoardService } from './liveBoard';

const { CANCELLED, DEPARTED } = JourneyLiveStatus;

export interface Duration {
  readonly hours: number;
  readonly minutes: number;
}

/** What the row of a train shows. */
export interface RowView {
  /** When it is at the board's station and, if asked for, when it arrives at the second one. */
  readonly times: readonly TimeView[];
  /** Undefined where a platform is of no use. */
  readonly platform?: string;
  /** Where it goes or, on an arrivals board, where it comes from. */
  readonly station: string;
  readonly additionalStation?: string;
  /** Of the train at the board's station. */
  readonly status: JourneyLiveStatus;
  /** Of the customer's journey, which is cancelled too when the train leaves out their stop. */
  readonly journeyStatus: JourneyLiveStatus;
  readonly severity: DelaySeverity;
  readonly isBus: boolean;
  readonly coaches: number;
  readonly duration?: Duration;
}

const readTime = (...times: readonly TimeText[]) => new ServiceTime(times.find(Boolean) || '');

/** Until the train leaves or arrives. Undefined from then on, and while it is still an hour away. */
export const getMinutesToGo = (service: LiveBoardService, tab: LiveTabs) => {
  const time =
    tab === LiveTabs.DEPARTURES
      ? readTime(service.atd, service.etd, service.std)
      : readTime(service.ata, service.eta, service.sta);
  const { minutes } = time.diff(ServiceTime.now(), 'minutes');
  return minutes > 0 && minutes < 60 ? Math.ceil(minutes) : undefined;
};

const getDuration = (service: LiveBoardService): Duration | undefined => {
  const departure = readTime(service.atd, service.etd, service.std);
  const arrival = readTime(service.ata, service.eta, service.sta);
  if (!departure.isValid || !arrival.isValid) {
    return undefined;
  }
  const { hours, minutes } = ServiceTime.getDuration(arrival, departure);
  return hours > 0 || minutes > 0 ? { hours, minutes } : undefined;
};

const isBusCategory = ({ category }: LiveBoardService) =>
  category === PlatformCategory.BUS || category === PlatformCategory.BUS_R;

const describeTrain = (service: LiveBoardService, tab: LiveTabs, isBus: boolean) => {
  const status = getJourneyStatus(service, tab);
  return {
    status,
    severity: getSeverity(service, tab).severity,
    isBus,
    coaches: service.length ?? 0,
    platform: status === CANCELLED || isBus ? undefined : service.platform || '-',
  };
};

/** When the train arrives where the customer wants to go. */
const describeArrivalThere = (service: LiveBoardService, severity: DelaySeverity): TimeView => {
  const status = service.to?.isCancelled ? CANCELLED : getJourneyStatus(service, LiveTabs.ARRIVALS);
  const { sta: scheduled, eta: expected, ata: actual } = service;
  const view = describeTime({ scheduled, expected, actual }, status, severity);
  return { ...view, isStruck: view.isStruck && status !== DEPARTED };
};

export const describeDeparture = (service: LiveBoardService, hasArrival: boolean): RowView => {
  const { std: scheduled, etd: expected, atd: actual, destination } = service;
  const isBus = service.platform === ServiceMode.BUS && isBusCategory(service);
  const train = describeTrain(service, LiveTabs.DEPARTURES, isBus);
  const departure = describeTime({ scheduled, expected, actual }, train.status, train.severity);
  return {
    ...train,
    journeyStatus: service.to?.isCancelled ? CANCELLED : train.status,
    times: hasArrival ? [departure, describeArrivalThere(service, train.severity)] : [departure],
    station: [destination.locationName, destination.via].filter(Boolean).join(' '),
    additionalStation: service.destinationAdditional?.locationName,
    duration: getDuration(service),
  };
};

export const describeArrival = (service: LiveBoardService): RowView => {
  const { sta: scheduled, eta: expected, ata: actual, origin } = service;
  const train = describeTrain(service, LiveTabs.ARRIVALS, isBusCategory(service));
  return {
    ...train,
    journeyStatus: train.status,
    times: [describeTime({ scheduled, expected, actual }, train.status, train.severity)],
    station: origin.locationName ?? '',
    additionalStation: service.originAdditional?.locationName,
  };
};
