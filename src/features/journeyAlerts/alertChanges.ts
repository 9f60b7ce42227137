import { APIErrorMessage } from '@/config/apiErrors';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { type ChangedAlert, getNewAlertBody } from './alertBodies';
import type {
  AlertMute,
  DisruptionAlert,
  NewJourneyAlert,
  NewTimetableAlert,
  TimetableAlert,
} from './records';
import {
  deleteJourneyAlert,
  deleteJourneyAlertMute,
  deleteTimetableAlert,
  getJourneyAlerts,
  getTimetableAlerts,
  postJourneyAlert,
  postJourneyAlertMute,
  postTimetableAlert,
  putJourneyAlert,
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

/** A change whose answer was lost may have been made: the list read afterwards tells. */
const confirm = async <Item>(
  change: Promise<unknown>,
  readList: () => Promise<readonly Item[]>,
  isMade: (list: readonly Item[]) => boolean,
) => {
  try {
    await change;
  } catch (failure) {
    const { response } = failure as GatewayError;
    const list = response ? undefined : await readList().catch(() => undefined);
    if (!list || !isMade(list)) {
      throw failure;
    }
  }
};

type Watching = Pick<
  DisruptionAlert,
  'daysOfWeek' | 'alertTo' | 'isStationAlert' | 'isEmailNotification' | 'isCloudMessageNotification'
> & { readonly legs?: readonly { readonly trainUid?: string }[] };

/** The same text for two alerts that tell of the same trains in the same way. */
const describe = ({ daysOfWeek = [], alertTo = null, legs = [], ...alert }: Watching) =>
  JSON.stringify([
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
  return confirm(
    postJourneyAlert(alert),
    () => getJourneyAlerts(cocsCustomerId),
    (alerts) => alerts.some((one) => describe(one) === wanted),
  );
});

/** Can be sent again without harm. */
export const changeAlert = forCustomer((cocsCustomerId, alert: ChangedAlert) =>
  putJourneyAlert({ ...alert, cocsCustomerId }),
);

export const deleteAlert = forCustomer((customerId, alertId: number) =>
  confirm(
    deleteJourneyAlert(customerId, alertId),
    () => getJourneyAlerts(customerId),
    (alerts) => alerts.every(({ disruptionAlertId }) => disruptionAlertId !== alertId),
  ),
);

const getMutes = (alerts: readonly DisruptionAlert[], alertId: number) =>
  alerts.find(({ disruptionAlertId }) => disruptionAlertId === alertId)?.mutes ?? [];

export const createMute = forCustomer(
  (customerId, alertId: number, pause: Omit<AlertMute, 'muteId'>) =>
    confirm(
      postJourneyAlertMute(customerId, alertId, pause),
      () => getJourneyAlerts(customerId),
      (alerts) => getMutes(alerts, alertId).some(({ muteUntil }) => muteUntil === pause.muteUntil),
    ),
);

export const deleteMute = forCustomer((customerId, alertId: number, muteId: number) =>
  confirm(
    deleteJourneyAlertMute(customerId, alertId, muteId),
    () => getJourneyAlerts(customerId),
    (alerts) => getMutes(alerts, alertId).every((mute) => mute.muteId !== muteId),
  ),
);

export const deleteTimetable = forCustomer((customerId, alertId: number) =>
  confirm<TimetableAlert>(
    deleteTimetableAlert(customerId, alertId),
    () => getTimetableAlerts(customerId),
    (alerts) => alerts.every(({ serviceChangeAlertId }) => serviceChangeAlertId !== alertId),
  ),
);

/** Guests get them as well. */
export const createTimetable = (_customerId: number | null, alert: NewTimetableAlert) =>
  postTimetableAlert(alert);
