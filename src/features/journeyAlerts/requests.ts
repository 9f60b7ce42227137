import { isRecord } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { type GatewayError, isRefusedForGood } from '@/services/gateway/gatewayError';
import { type ChangedAlert, getChangedAlertBody, getNewAlertBody } from './alertBodies';
import type {
  AlertMute,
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

const readList = async <Item>(
  customerId: CustomerId,
  path: string,
  field: string,
): Promise<readonly Item[]> => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(getPath(customerId, path));
  const list = isRecord(data) ? (data[field] ?? []) : undefined;
  if (!Array.isArray(list)) {
    throw new Error('The answer holds no list.');
  }
  return list;
};

export const getJourneyAlerts = (customerId: CustomerId) =>
  readList<DisruptionAlert>(customerId, 'disruption-alerts', 'disruption-alerts');

export const getTimetableAlerts = (customerId: CustomerId) =>
  readList<TimetableAlert>(customerId, 'service-change', 'service-changes');

export const getReceivedJourneyAlerts = (customerId: CustomerId) =>
  readList<ReceivedAlert>(customerId, 'alerts-sent', 'alerts');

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
    if (isRefusedForGood(failure) && (failure as GatewayError).status !== 401) {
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
): Promise<Pick<DisruptionAlert, 'disruptionAlertId'>> => {
  const { data } = await apiGateway.put(
    getPath(alert.cocsCustomerId, `disruption-alerts/${alert.disruptionAlertId}`),
    getChangedAlertBody(alert),
  );
  return data;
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
