import { construct, fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { type GatewayError, holdsErrors, isRefusedForGood } from '@/services/gateway/gatewayError';
import { type ChangedAlert, getChangedAlertBody, getNewAlertBody } from './alertBodies';
import type {
  AlertMute,
  CustomerServiceChangeLeg,
  DisruptionAlert,
  NewJourneyAlert,
  NewTimetableAlert,
  NotificationPreference,
  ReceivedAlert,
  TimetableAlert,
} from './records';

type CustomerId = number | null | undefined;

const getPath = (customerId: CustomerId, path: string) =>
  `/ddm-alerts/customer/${encodeURIComponent(`${customerId}`)}/${path}`;

const readList = async <Item extends object>(
  customerId: CustomerId,
  path: string,
  field: string,
  read: (record: Item) => Item,
): Promise<readonly Item[]> => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(getPath(customerId, path));
  return fields.records<Item>(data[field]).map(read);
};

const readMutes = (mutes: unknown) =>
  fields
    .records<AlertMute>(mutes)
    .map((mute) => construct<AlertMute>({ ...mute }, mute, { muteId: fields.number }));

const readLegs = (legs: unknown) =>
  fields
    .records<CustomerServiceChangeLeg>(legs)
    .map((leg) => construct<CustomerServiceChangeLeg>({ ...leg }, leg, { groupId: fields.number }));

export const getJourneyAlerts = (customerId: CustomerId) =>
  readList<DisruptionAlert>(customerId, 'disruption-alerts', 'disruption-alerts', (alert) =>
    construct<DisruptionAlert>({ ...alert, daysOfWeek: [], legs: [], mutes: [] }, alert, {
      disruptionAlertId: fields.number,
      daysOfWeek: fields.identity,
      legs: readLegs,
      mutes: readMutes,
      orderId: fields.string,
      tripId: fields.string,
    }),
  );

export const getTimetableAlerts = (customerId: CustomerId) =>
  readList<TimetableAlert>(customerId, 'service-change', 'service-changes', (alert) =>
    construct<TimetableAlert>({ ...alert, legs: [], mutes: [] }, alert, {
      serviceChangeAlertId: fields.number,
      legs: fields.records,
      mutes: readMutes,
    }),
  );

export const getReceivedJourneyAlerts = (customerId: CustomerId) =>
  readList<ReceivedAlert>(customerId, 'alerts-sent', 'alerts', (alert) =>
    construct<ReceivedAlert>({ ...alert }, alert, {
      id: fields.number,
      disruptionAlertId: fields.number,
      trainServiceId: fields.id,
    }),
  );

export const getNotificationPreference = async (
  customerId: number,
): Promise<NotificationPreference> => {
  const { data } = await apiGateway.get(getPath(customerId, 'preference'));
  return data;
};

/** The same, but empty if the channels were never set: the back end refuses to show such. */
export const getChosenChannels = async (customerId: number): Promise<NotificationPreference> => {
  try {
    return await getNotificationPreference(customerId);
  } catch (failure) {
    const { status, response } = failure as GatewayError;
    // A gateway that restarts answers 404 by itself, without the back end's errors.
    const isPassing = status === 401 || (status === 404 && !holdsErrors(response?.data));
    if (isRefusedForGood(failure) && !isPassing) {
      return {};
    }
    throw failure;
  }
};

export const putNotificationPreference = async (
  customerId: number,
  preference: NotificationPreference,
): Promise<NotificationPreference> => {
  const { data } = await apiGateway.put(getPath(customerId, 'preference'), preference);
  return data;
};

export const postJourneyAlert = (alert: NewJourneyAlert) =>
  apiGateway.post(getPath(alert.cocsCustomerId, 'disruption-alerts'), getNewAlertBody(alert));

/** The alert may have another id afterwards. */
export const putJourneyAlert = async (
  alert: ChangedAlert,
): Promise<Partial<Pick<DisruptionAlert, 'disruptionAlertId'>>> => {
  const { data } = await apiGateway.put(
    getPath(alert.cocsCustomerId, `disruption-alerts/${alert.disruptionAlertId}`),
    getChangedAlertBody(alert),
  );
  return construct({}, data, { disruptionAlertId: fields.number });
};

export const deleteJourneyAlert = async (customerId: number, alertId: number) => {
  const { data } = await apiGateway.delete(getPath(customerId, `disruption-alert/${alertId}`));
  return data.result;
};

export const postJourneyAlertMute = (
  customerId: number,
  alertId: number,
  { muteFrom, muteUntil }: Omit<AlertMute, 'muteId'>,
) =>
  apiGateway.post(getPath(customerId, `disruption-alert/${alertId}/alert-mute`), {
    muteFrom,
    muteUntil,
  });

export const deleteJourneyAlertMute = (customerId: number, alertId: number, muteId: number) =>
  apiGateway.delete(getPath(customerId, `disruption-alert/${alertId}/alert-mute/${muteId}`));

export const postTimetableAlert = (alert: NewTimetableAlert) =>
  apiGateway.post('/ddm-alerts/service-change', alert);

export const deleteTimetableAlert = async (customerId: number, alertId: number) => {
  const { data } = await apiGateway.delete(getPath(customerId, `service-change/${alertId}`));
  return data.result;
};
