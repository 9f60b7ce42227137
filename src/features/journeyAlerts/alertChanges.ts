import { APIErrorMessage } from '@/config/apiErrors';
import { confirmChange } from '@/services/gateway/confirmChange';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import { hasFields } from '@/services/gateway/hasFields';
import { proveNewRecord } from '@/services/gateway/newRecord';
import { VandroError } from '@/services/gateway/VandroError';
import { type ChangedAlert, getChangedAlertBody, getNewAlertBody } from './alertBodies';
import type {
  AlertMute,
  DisruptionAlert,
  NewJourneyAlert,
  NewTimetableAlert,
  NotificationPreference,
} from './records';
import {
  deleteJourneyAlert,
  deleteJourneyAlertMute,
  deleteTimetableAlert,
  getChosenChannels,
  getJourneyAlerts,
  getTimetableAlerts,
  postJourneyAlert,
  postJourneyAlertMute,
  postTimetableAlert,
  putJourneyAlert,
  putNotificationPreference,
} from './requests';

/** Asks for a customer before anything is sent. */
const forCustomer =
  <Input extends readonly unknown[], Answer>(
    send: (customerId: number, ...input: Input) => Promise<Answer>,
  ) =>
  async (customerId: number | null, ...input: Input) => {
    if (!customerId) {
      throw new VandroError(APIErrorMessage.UNKNOWN);
    }
    return send(customerId, ...input);
  };

type Watching = Pick<
  DisruptionAlert,
  | 'origin'
  | 'destination'
  | 'daysOfWeek'
  | 'alertTo'
  | 'isStationAlert'
  | 'isEmailNotification'
  | 'isCloudMessageNotification'
> & { readonly legs?: readonly { readonly trainUid?: string }[] };

/** The same text for two alerts that tell of the same trains in the same way. */
const describe = ({ daysOfWeek = [], alertTo = null, legs = [], ...alert }: Watching) =>
  JSON.stringify([
    alert.origin,
    alert.destination,
    [...daysOfWeek].sort(),
    alertTo,
    legs.map(({ trainUid }) => trainUid),
    alert.isStationAlert,
    alert.isEmailNotification,
    alert.isCloudMessageNotification,
  ]);

export const createAlert = forCustomer((cocsCustomerId, form: NewJourneyAlert) => {
  const alert = { ...form, cocsCustomerId };
  const wanted = describe(getNewAlertBody(alert));
  return confirmChange(() => postJourneyAlert(alert), {
    read: () => getJourneyAlerts(cocsCustomerId),
    ...proveNewRecord<DisruptionAlert>({
      isWanted: (one) => describe(one) === wanted,
      getId: ({ disruptionAlertId }) => disruptionAlertId,
      remove: ({ disruptionAlertId }) => deleteAlert(cocsCustomerId, disruptionAlertId),
    }),
    key: ['createAlert', cocsCustomerId, wanted],
  });
});

/** Creates the alert unless the customer has an equal one, for forms that store more than the alert. */
export const createMissingAlert = forCustomer(async (cocsCustomerId, form: NewJourneyAlert) => {
  const wanted = describe(getNewAlertBody(form));
  const alerts = await getJourneyAlerts(cocsCustomerId).catch((failure) =>
    // Where there never was one, there may be no list.
    isRefusedForGood(failure) ? [] : Promise.reject(failure),
  );
  if (!alerts.some((alert) => describe(alert) === wanted)) {
    await createAlert(cocsCustomerId, form);
  }
});

/** Resolves with the alert's id, which may be another one afterwards. */
export const changeAlert = forCustomer(async (cocsCustomerId, alert: ChangedAlert) => {
  const { disruptionAlertId } = alert;
  const wanted = describe(getChangedAlertBody(alert));
  const findChanged = (alerts: readonly DisruptionAlert[]) => {
    const own = alerts.find((one) => one.disruptionAlertId === disruptionAlertId);
    return (own ? [own] : alerts).find((one) => describe(one) === wanted);
  };
  const changed = await confirmChange(() => putJourneyAlert({ ...alert, cocsCustomerId }), {
    read: async () => findChanged(await getJourneyAlerts(cocsCustomerId)),
    isDone: (found) => found !== undefined,
    doubtsRefusal: true,
    key: ['changeAlert', cocsCustomerId, disruptionAlertId, wanted],
  });
  return { disruptionAlertId: changed?.disruptionAlertId };
});

/** A missing channel stays as it is. */
export const changeChannels = forCustomer((customerId, channels: NotificationPreference) =>
  confirmChange(() => putNotificationPreference(customerId, channels), {
    read: () => getChosenChannels(customerId),
    isDone: hasFields(channels),
    key: ['changeChannels', customerId, channels],
  }),
);

export const deleteAlert = forCustomer((customerId, alertId: number) =>
  confirmChange(() => deleteJourneyAlert(customerId, alertId), {
    read: () => getJourneyAlerts(customerId),
    isDone: (alerts) => alerts.every(({ disruptionAlertId }) => disruptionAlertId !== alertId),
    doubtsRefusal: true,
    key: ['deleteAlert', customerId, alertId],
  }),
);

const readMutes = async (customerId: number, alertId: number) => {
  const alerts = await getJourneyAlerts(customerId);
  return alerts.find(({ disruptionAlertId }) => disruptionAlertId === alertId)?.mutes ?? [];
};

export const createMute = forCustomer(
  (customerId, alertId: number, pause: Omit<AlertMute, 'muteId'>) =>
    confirmChange(() => postJourneyAlertMute(customerId, alertId, pause), {
      read: () => readMutes(customerId, alertId),
      isDone: (mutes) => mutes.some(({ muteUntil }) => muteUntil === pause.muteUntil),
      // The customer would have to end each copy by itself.
      removeCopies: (mutes) => {
        const [, ...copies] = mutes.filter(
          ({ muteFrom, muteUntil }) => muteFrom === pause.muteFrom && muteUntil === pause.muteUntil,
        );
        return Promise.all(copies.map(({ muteId }) => deleteMute(customerId, alertId, muteId)));
      },
      key: ['createMute', customerId, alertId, pause],
    }),
);

export const deleteMute = forCustomer((customerId, alertId: number, muteId: number) =>
  confirmChange(() => deleteJourneyAlertMute(customerId, alertId, muteId), {
    read: () => readMutes(customerId, alertId),
    isDone: (mutes) => mutes.every((mute) => mute.muteId !== muteId),
    doubtsRefusal: true,
    key: ['deleteMute', customerId, alertId, muteId],
  }),
);

export const deleteTimetable = forCustomer((customerId, alertId: number) =>
  confirmChange(() => deleteTimetableAlert(customerId, alertId), {
    read: () => getTimetableAlerts(customerId),
    isDone: (alerts) =>
      alerts.every(({ serviceChangeAlertId }) => serviceChangeAlertId !== alertId),
    doubtsRefusal: true,
    key: ['deleteTimetable', customerId, alertId],
  }),
);

/** Guests get them as well. */
export const createTimetable = (_customerId: number | null, alert: NewTimetableAlert) =>
  postTimetableAlert(alert);
