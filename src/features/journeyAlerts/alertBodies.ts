import { TransitModes } from '@/config/journeys';
import { getChannels } from './alertChannels';
import type {
  AlertJourney,
  CustomerServiceChangeLeg,
  DisruptionAlert,
  NewJourneyAlert,
} from './records';

const getClockTime = (time?: string) => time?.split('T')[1];

const getTrains = (
  journeys: readonly AlertJourney[],
  isTrain: (mode?: TransitModes) => boolean,
): CustomerServiceChangeLeg[] =>
  journeys.flatMap(({ legs }, journey) =>
    legs
      .filter(({ serviceDetails }) => isTrain(serviceDetails?.mode))
      .map(({ origin, destination, serviceDetails }, train) => ({
        trainUid: serviceDetails?.trainUid,
        departureTime: getClockTime(origin[0]?.time?.scheduledTime),
        arrivalTime: getClockTime(destination[0]?.time?.scheduledTime),
        origin: origin[0]?.station?.crs,
        destination: destination[0]?.station?.crs,
        groupId: journey + 1,
        legOrder: train + 1,
      })),
  );

export const getNewAlertBody = ({
  preference,
  disruptionsOnly,
  legs = [],
  journeys,
  ...alert
}: NewJourneyAlert) => ({
  alertForever: alert.alertForever === undefined ? true : alert.alertForever,
  alertFrom: alert.alertFrom,
  alertTo: alert.alertTo,
  cocsCustomerId: alert.cocsCustomerId,
  daysOfWeek: alert.daysOfWeek,
  departureTime: alert.departureTime,
  departureDate: alert.departureDate,
  destination: alert.destination,
  origin: alert.origin,
  orderId: alert.orderId,
  tripId: alert.tripId,
  isStationAlert: !disruptionsOnly,
  isCloudMessageNotification: alert.isCloudMessageNotification,
  isEmailNotification: alert.isEmailNotification,
  ...(preference && getChannels(preference)),
  legs: [...legs, ...getTrains(journeys, (mode) => mode === TransitModes.TRAIN)],
  mutes: [],
});

export type ChangedAlert = DisruptionAlert & Partial<Pick<NewJourneyAlert, 'journeys'>>;

export const getChangedAlertBody = (alert: ChangedAlert) => ({
  ...alert,
  legs:
    alert.legs ??
    getTrains(alert.journeys ?? [], (mode = TransitModes.TRAIN) => mode === TransitModes.TRAIN),
});
