/*
 * Puts together what a screen reader says for one train. The tab and the status of the customer's
 * journey choose the message, and the times, station, platform, seating and travel time are handed
 * to it as values.
 */
import { ServiceMode } from '@/config/journeys';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import type { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTsa } from '@/model/live/facilities';
import { getStationName } from '@/model/stations/stationList';
import type { RowView } from './describeRow';
import { writeTime } from './describeTime';
import type { LiveBoardService } from './liveBoard';

/**
 * The endings are part of message ids, so each needs a message for both tabs. A cancelled
 * departure uses liveTab.results.departures.itemCollapsed.cancelled.sr.
 */
const endings = {
  [JourneyLiveStatus.NORMAL]: 'onTime',
  [JourneyLiveStatus.DEPARTED]: 'departed',
  [JourneyLiveStatus.CANCELLED]: 'cancelled',
  [JourneyLiveStatus.DELAYED]: 'delay',
  [JourneyLiveStatus.DELAYED_KNOWN_TIME]: 'delayKnownTime',
} as const;

interface ShownTrain {
  readonly departure: LiveBoardService;
  readonly stationToCRS?: string;
}

/** What a screen reader says for a train; `stationNames` tells where it goes or comes from. */
export const getSpokenRow = (
  { departure: service, stationToCRS }: ShownTrain,
  { status, journeyStatus, isBus, duration }: RowView,
  stationNames: string,
  tab: LiveTabs,
  formatMessage: ReturnType<typeof useFormatMessage>,
) => {
  const { platform } = service;
  const { tsaInfoKey } = getTsa(service.avgLoading);
  // The two boards tell a bus in different ways. An arrival goes by isBus, which rests on the
  // category alone, so a bus listed with platform 3 is not announced at a platform. A departure
  // goes by the platform text itself.
  const isAtPlatform = tab === LiveTabs.ARRIVALS ? !isBus : platform !== ServiceMode.BUS;
  // The train may run, but not to where the customer wants to go.
  const station =
    (status !== journeyStatus && stationToCRS && getStationName(stationToCRS)?.name) ||
    stationNames;
  // Destination and origin get the same name, so a message can use whichever fits its tab.
  return formatMessage(`liveTab.results.${tab}.itemCollapsed.${endings[journeyStatus]}.sr`, {
    std: writeTime(service.std),
    etd: writeTime(service.etd),
    atd: writeTime(service.atd),
    sta: writeTime(service.sta),
    eta: writeTime(service.eta),
    ata: writeTime(service.ata),
    destination: station,
    origin: station,
    isPlatformAvailable: Boolean(platform) && isAtPlatform,
    platformNumber: platform,
    seatingAvailability: formatMessage(`zareDeveze.${tsaInfoKey || 'empty'}.label`),
    isBusReplacement: isBus,
    hasHours: Boolean(duration?.hours),
    hours: duration?.hours,
    hasMinutes: Boolean(duration?.minutes),
    minutes: duration?.minutes,
  });
};
